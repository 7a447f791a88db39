using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Widgets;

/// <summary>
/// Draws one model into a picture, for screens that show it among their texts. Put the model on it, and give it the
/// picture; from then on the picture belongs to it.
/// </summary>
public partial class ObjectTextureRenderer : Component
{
    public Camera m_camera = null!;
    public SceneObject m_objectPosition = null!;

    private RenderTexture? m_renderTexture;

    /// <summary>
    /// Who shows the picture, and puts all this away when he goes. Of his own end he is not told if he was never seen, as a card
    /// that nobody has scrolled to: then this goes by itself.
    /// </summary>
    public Component? viewer { get; set; }

    public Camera getCamera() => m_camera;

    public void setObject(SceneObject shown, bool isResetPosition, bool isResetRotation, bool isResetScale) =>
        GraphicHelper.setParent(m_objectPosition, shown, isResetPosition, isResetRotation, isResetScale);

    public void setRenderTexture(RenderTexture renderTexture)
    {
        m_renderTexture = renderTexture;
        m_camera.Target = renderTexture;
    }

    /// <summary>One bit for each layer.</summary>
    public void setCullingMask(int mask) => m_camera.CullingMask = (uint)mask;

    public void setCameraLocalPosition(Vector3 position) => m_camera.Transform.LocalPosition = position;

    /// <param name="rotation">Degrees.</param>
    public void setCameraLocalRotation(Vector3 rotation) => m_camera.Transform.LocalEuler = rotation;

    protected override void OnUpdate()
    {
        if (viewer is not null && !viewer.IsAlive())
            Owner.Destroy();
    }

    protected override void OnDestroyed()
    {
        m_renderTexture?.Dispose();
        m_renderTexture = null;
    }
}
