using Engine.Rendering;

namespace Fernhoof.Widgets;

/// <summary>A window that floats over a thing of the world.</summary>
public abstract class UIHud : UIGameWindow
{
    private SceneObject? m_positionDummy;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_positionDummy = ((UIHudData)data).positionDummy;
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (m_positionDummy.IsAlive() && Camera.Main is { } camera && UIHelper.instance.mainCanvas is { } canvas)
            UIHelper.worldToCanvasPosition(camera, canvas.Rect(), m_positionDummy.Transform.Position, Owner);
    }
}

public class UIHudData : UIGameWindowData
{
    /// <summary>What the window floats over.</summary>
    public SceneObject? positionDummy;
}
