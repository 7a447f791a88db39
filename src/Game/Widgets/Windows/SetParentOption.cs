/*
 * Bundles the four switches that UIHelper.setParent reads, with factories for common mixes.
 */
namespace Fernhoof.Widgets;

/// <summary>How an interface object is placed under a new parent.</summary>
public readonly record struct SetParentOption(bool isFullScreen, bool resetLocalPosition, bool resetLocalScale, bool resetLocalRotation)
{
    public static SetParentOption create(bool isFullScreen, bool resetLocalPosition, bool resetLocalScale, bool resetLocalRotation) =>
        new(isFullScreen, resetLocalPosition, resetLocalScale, resetLocalRotation);

    /// <summary>
    /// The default struct has all four flags false.
    /// </summary>
    public static SetParentOption notFullAndNotReset() => default;

    public static SetParentOption notFullAndReset() => new(false, true, true, true);

    /// <summary>
    /// setParent skips the position reset for full screen, where anchors and offsets place the
    /// object.
    /// </summary>
    public static SetParentOption fullAndReset() => new(true, true, true, true);
}
