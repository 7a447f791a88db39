using System.Numerics;
using Engine.Input;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Jobs;

/// <summary>Milk for the foal; it drinks while the player holds the bottle.</summary>
public class FeedingBottle : Component
{
    public Collider m_bottleCollider = null!;
    public float m_feedingSpeed = 5f;

    /// <summary>Once a frame while the foal is fed.</summary>
    public void update()
    {
        if (InputState.Current.IsDown() && Camera.Main is { } camera && GraphicHelper.getPickingPoint(camera, m_bottleCollider, out _))
            UIScene.instance<UIStallScene>()?.feeding(m_feedingSpeed);
    }

    [Template("Model/FeedingBottle")]
    internal static SceneObject build()
    {
        // The teat is at the foal's mouth.
        var towards = Vector3.Normalize(new Vector3(0f, 0.45f, -1f));
        var look = new SceneObject("Look", new Transform { LocalPosition = towards * -0.29f, LocalRotation = Rotations.Look(towards) }) { Components = [new ModelRenderer("models/feeding-bottle")] };
        var bottle = new FeedingBottle { m_bottleCollider = look.Add(new BoxCollider { Center = new(0f, 0f, 0.14f), Size = new(0.24f, 0.24f, 0.42f) }) };
        return new SceneObject("FeedingBottle") { Components = [bottle], Children = [look] };
    }
}
