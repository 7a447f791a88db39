namespace Fernhoof.Base;

/// <summary>Written into every saved farm. A game refuses farms with a higher number, and leaves them as they are.</summary>
public static class SaveVersion
{
    /// <summary>Raise it when an older game would misread or lose what this one saves. New fields alone are no reason.</summary>
    public const int Current = 1;
}
