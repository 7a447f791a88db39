namespace Fernhoof.Base;

/// <summary>Whether the player rides or looks on.</summary>
public enum eGameWatchType
{
    Manual,
    Auto,
}
