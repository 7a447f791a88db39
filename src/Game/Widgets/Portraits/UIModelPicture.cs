using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Widgets;

/// <summary>Shows a model on the raw image beside it.</summary>
public abstract class UIModelPicture : Component
{
    // Far from the farm and from portraits of horses, where no other camera looks.
    private static readonly Vector3 s_studio = new(0f, -600f, 0f);

    private ObjectTextureRenderer? m_renderer;

    /// <summary>False where nobody could see a model, which then need not be made.</summary>
    protected bool isSeen => !GameResourceHelper.isNullInstance() && GetComponent<RawImage>() is not null;

    public virtual void clear()
    {
        if (GetComponent<RawImage>() is { } image)
            (image.Texture, image.Enabled) = (null, false);
        m_renderer.OrNull()?.Owner.Destroy();
        m_renderer = null;
    }

    protected override void OnDestroyed() => clear();

    /// <param name="eye">Where the camera stands, seen from the model's foot.</param>
    /// <param name="height">What it looks at, above that foot.</param>
    /// <param name="sharpness">Texture pixels for a unit of the image.</param>
    /// <param name="fullAspect">As in <see cref="ObjectTextureRenderer.showIn"/>.</param>
    protected Camera? photograph(SceneObject model, Vector3 eye, float height, float fieldOfView, float sharpness, float fullAspect = 0f)
    {
        m_renderer = GameResourceHelper.spawn<ObjectTextureRenderer>(eResource.ObjectTextureRenderer);
        if (m_renderer is null || GetComponent<RawImage>() is not { } image)
            return null;

        m_renderer.viewer = this;
        m_renderer.setRenderTexture(ObjectTextureRenderer.createPicture(image, sharpness));
        m_renderer.setObject(model, true, true, false);
        m_renderer.Transform.Position = s_studio;
        m_renderer.m_objectPosition.Transform.LocalEuler = new(0f, 158f, 0f);
        Camera camera = m_renderer.getCamera();
        (camera.OnlyWhenShown, camera.FieldOfView) = (true, fieldOfView);
        camera.Transform.LocalPosition = eye;
        camera.Transform.LookAt(s_studio + new Vector3(0f, height, 0f));
        m_renderer.showIn(image, sharpness, fullAspect);
        return camera;
    }
}
