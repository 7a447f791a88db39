namespace Fernhoof;

/// <summary>How the race ended: the race, its runners in their order, and the photo of the finish.</summary>
public abstract partial class UIRaceResultWindow : UIGameWindow;
