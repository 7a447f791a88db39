namespace Fernhoof.Widgets;

/// <summary>Base of the game's badges.</summary>
public abstract class UIGameNotification : UINotification;
