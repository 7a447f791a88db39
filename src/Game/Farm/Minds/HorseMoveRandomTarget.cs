namespace Fernhoof.Farm;

/// <summary>A walk for its own sake.</summary>
public sealed class HorseMoveRandomTarget : HorseWalkTask;
