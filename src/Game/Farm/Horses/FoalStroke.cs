using Engine.Physics;

namespace Fernhoof.Farm;

public class FoalStroke : Stroke
{
    // The stall counts seconds of care. Without this the foal would be stroked for days.
    private const float Care = 900f;

    /// <summary>In the stall the strokes go to its screen.</summary>
    public override void initialize(Collider collider)
    {
        base.initialize(collider);
        if (UIScene.instance<IStrokeScreen>() is { } stall)
            m_strokeCallback = amount => stall.stroke(amount * Care);
    }
}

/// <summary>A screen that counts strokes.</summary>
public interface IStrokeScreen
{
    void stroke(float speed);
}
