namespace Fernhoof.Jobs;

/// <summary>Something that is rubbed, scraped or raked with a tool.</summary>
public class ScratchObject : Component
{
    /// <param name="scratchValue">Metres that the tool has moved over it.</param>
    public virtual void scratch(float scratchValue)
    {
    }
}
