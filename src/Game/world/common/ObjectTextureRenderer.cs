using System.Numerics;
using Engine.Rendering;

namespace Fernhoof;

/// <summary>A camera with one model in front of it, whose picture a screen shows.</summary>
public partial class ObjectTextureRenderer : PoolObject
{
    public Camera m_camera = null!;
    public SceneObject m_objectPosition = null!;

    // The model fits into a picture that is this much wider than high; a narrower one is taken from further off.
    private const float FullAspect = 1.05f;

    private RenderTexture? m_renderTexture;
    private float m_fieldOfView;

    public Camera getCamera() => m_camera;

    public void setObject(Component shown) => setObject(shown, true, true, true);

    /// <summary>Puts a model in front of the camera. Only it is drawn.</summary>
    public void setObject(Component shown, bool resetPosition, bool resetRotation, bool resetScale) =>
        GraphicHelper.setParent(m_objectPosition, shown.Owner, resetPosition, resetRotation, resetScale);

    /// <summary>The picture is the renderer's from now on, and ends with it.</summary>
    public void setRenderTexture(RenderTexture renderTexture)
    {
        m_renderTexture = renderTexture;
        m_camera.Target = renderTexture;
        float narrow = MathF.Max(1f, FullAspect * renderTexture.Height / renderTexture.Width);
        m_camera.FieldOfView = 2f * MathF.Atan(MathF.Tan(m_fieldOfView * MathF.PI / 360f) * narrow) * 180f / MathF.PI;
    }

    public void setCullingMask(uint mask) => m_camera.CullingMask = mask;

    public void setCameraLocalPosition(Vector3 position) => m_camera.Transform.LocalPosition = position;

    /// <summary>Degrees.</summary>
    public void setCameraLocalRotation(Vector3 rotation) => m_camera.Transform.LocalEuler = rotation;

    protected override void OnWake() => m_fieldOfView = m_camera.FieldOfView;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_renderTexture?.Dispose();
        m_renderTexture = null;
    }
}
