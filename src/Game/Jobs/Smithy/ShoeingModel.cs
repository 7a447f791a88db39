namespace Fernhoof.Jobs;

/// <summary>What a shoe or a nail looks like.</summary>
public class ShoeingModel : Component;
