using System.Numerics;

namespace Fernhoof.Jobs;

/// <summary>A place where the player works by hand. Its screen learns here what to show.</summary>
public interface IJobPlace
{
    /// <summary>How much of the present step is done, 0 to 1.</summary>
    float stepProgress { get; }

    /// <summary>The tool for the present step; null when there is nothing to do.</summary>
    PickingObject? tool { get; }

    /// <summary>Where the tool is wanted next.</summary>
    Vector3? workPlace { get; }
}
