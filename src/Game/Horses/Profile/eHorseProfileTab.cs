namespace Fernhoof.Horses;

/// <summary>The pages of a horse's profile.</summary>
public enum eHorseProfileTab
{
    None,
    Info,
    Poten,
}
