namespace Fernhoof.Items;

/// <summary>Parts of the horse model that gear replaces.</summary>
public enum eHorseItemPart
{
    Body = 0,
    Fur = 1,
    Head = 2,
    Saddle = 3,
    Wrap = 4,
    Head1 = 5,
    Wrap1 = 6,
}
