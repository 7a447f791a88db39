namespace Fernhoof.Jobs;

/// <summary>The hoof itself, clean and cut.</summary>
public class HorseHoof : Component;
