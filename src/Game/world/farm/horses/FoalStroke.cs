using Engine.Physics;

namespace Fernhoof;

public class FoalStroke : Stroke
{
    /// <summary>In the stall the strokes go to its screen.</summary>
    public override void initialize(Collider collider)
    {
        base.initialize(collider);
        if (UIScene.instance<IStrokeScreen>() is { } stall)
            m_strokeCallback = stall.stroke;
    }
}

/// <summary>A screen that counts strokes.</summary>
public interface IStrokeScreen
{
    void stroke(float amount);
}
