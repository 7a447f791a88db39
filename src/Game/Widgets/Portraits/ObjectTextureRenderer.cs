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
    private RawImage? m_frame;
    private float m_sharpness;
    private float m_fullAspect;
    private float m_lens;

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

    /// <param name="frame">The image that will show it.</param>
    /// <param name="sharpness">Texture pixels for a unit of the image.</param>
    public static RenderTexture createPicture(RawImage frame, float sharpness)
    {
        var (width, height) = findSize(frame, sharpness);
        return new RenderTexture(width, height) { Name = "Portrait" };
    }

    /// <summary>Shows the picture. When the window takes another shape, it is made anew: it would be stretched.</summary>
    /// <param name="frame">The image that shows it.</param>
    /// <param name="sharpness">As its picture was created with.</param>
    /// <param name="fullAspect">The model fits into a picture that is this much wider than high; a narrower one is taken with a wider lens.</param>
    public void showIn(RawImage frame, float sharpness, float fullAspect = 0f)
    {
        (m_frame, m_sharpness, m_fullAspect, m_lens) = (frame, sharpness, fullAspect, m_camera.FieldOfView);
        show(m_renderTexture!);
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
        else if (m_frame.IsAlive() && m_renderTexture is { } old && findSize(m_frame, m_sharpness) != (old.Width, old.Height))
        {
            show(createPicture(m_frame, m_sharpness));
            old.Dispose();
        }
    }

    protected override void OnDestroyed()
    {
        m_renderTexture?.Dispose();
        m_renderTexture = null;
    }

    private static (int Width, int Height) findSize(RawImage frame, float sharpness)
    {
        Vector2 size = frame.Rect().Size * sharpness;
        return (Math.Max(64, (int)size.X), Math.Max(64, (int)size.Y));
    }

    private void show(RenderTexture picture)
    {
        setRenderTexture(picture);
        m_camera.FieldOfView = Camera.Widen(m_lens, MathF.Max(1f, m_fullAspect * picture.Height / picture.Width));
        (m_frame!.Texture, m_frame.Enabled) = (picture, true);
    }
}
