namespace Fernhoof;

/// <summary>The game's haptics.</summary>
public class GameVibrationHelper : VibrationHelper;
