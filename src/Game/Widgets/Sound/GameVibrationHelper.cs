namespace Fernhoof.Widgets;

/// <summary>The game's haptics.</summary>
public class GameVibrationHelper : VibrationHelper;
