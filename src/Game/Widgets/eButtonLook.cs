namespace Fernhoof.Widgets;

/// <summary>What a button's colour tells.</summary>
public enum eButtonLook
{
    /// <summary>The next step. One on a screen, or one for each thing that can be bought.</summary>
    Go,
    Warm,
    Calm,

    /// <summary>Sells, gives up, deletes.</summary>
    Bad,

    /// <summary>Rare things and gems.</summary>
    Magic,

    /// <summary>Everything else, such as cancelling.</summary>
    Quiet,
}
