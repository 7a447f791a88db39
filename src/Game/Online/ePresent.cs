namespace Fernhoof.Online;

/// <summary>Presents that come from outside; the member's name is the present's.</summary>
public enum ePresent
{
    PresentGem,
}
