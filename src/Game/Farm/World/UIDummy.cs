namespace Fernhoof.Farm;

/// <summary>Where a screen puts the models that it shows in the world.</summary>
public class UIDummy : Component
{
    /// <summary>For one horse, or the mare of a pair.</summary>
    public SceneObject horse = null!;

    /// <summary>For the stallion of a pair.</summary>
    public SceneObject horseMate = null!;

    public SceneObject house = null!;
}
