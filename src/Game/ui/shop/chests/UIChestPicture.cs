/*
 * Sets up a small studio with a chest model and a camera, and puts the camera's picture on the
 * RawImage of the same object. Both open and show go through load, which first clears away the
 * previous chest, so they can be called repeatedly. The renderer owns the picture; clear, which
 * also runs on destruction, takes it off the image and destroys the renderer.
 */
using System.Numerics;
using Engine.Rendering;

namespace Fernhoof;

/// <summary>Shows a chest, as a model, on the raw image beside it.</summary>
public class UIChestPicture : Component
{
    // Far from the farm and from portraits of horses, where no other camera looks.
    private static readonly Vector3 s_studio = new(0f, -600f, 0f);

    private ObjectTextureRenderer? m_renderer;
    private ChestModel? m_chest;

    public ChestModel? chest => m_chest.OrNull();

    /// <summary>The chest drops in, rattles and opens.</summary>
    public void open(int boxId, Action endOpenAnimationCallback)
    {
        load(boxId, endOpenAnimationCallback);
        chest?.open();
        // If no chest could be loaded, no animation will report its end, so the caller is told at
        // once and does not wait forever.
        if (chest is null)
            endOpenAnimationCallback();
    }

    /// <summary>The chest drops in and waits.</summary>
    public void show(int boxId)
    {
        load(boxId, null);
        chest?.appear();
    }

    public void clear()
    {
        if (GetComponent<RawImage>() is { } image)
            (image.Texture, image.Enabled) = (null, false);
        // The renderer disposes its picture when it is destroyed, which is why the image lets go
        // of the texture before this.
        m_renderer.OrNull()?.Owner.Destroy();
        (m_chest, m_renderer) = (null, null);
    }

    protected override void OnDestroyed() => clear();

    private void load(int boxId, Action? endOpenAnimationCallback)
    {
        clear();
        if (GameResourceHelper.isNullInstance() || GetComponent<RawImage>() is not { } image)
            return;

        m_renderer = GameResourceHelper.spawn<ObjectTextureRenderer>(eResource.ObjectTextureRenderer);
        m_chest = GameResourceHelper.spawn<ChestModel>(eResource.ChestModel);
        if (m_renderer is null || m_chest is null)
            return;

        m_chest.initialize(boxId, endOpenAnimationCallback);
        FarmHorseController.ChangeLayersRecursively(m_chest.Owner, nameof(eLayer.HorseTexture));
        // Drawn at one and a half times the size of the image: 200 by 100 gives 300 by 150. The
        // lower limit of 64 keeps the texture valid while the rectangle still has no size.
        Vector2 size = this.Rect().Size * 1.5f;
        var picture = new RenderTexture(Math.Max(64, (int)size.X), Math.Max(64, (int)size.Y)) { Name = "Chest" };
        m_renderer.setRenderTexture(picture);
        m_renderer.setObject(m_chest.Owner, true, true, false);
        m_renderer.setCullingMask(1 << (int)eLayer.HorseTexture);
        m_renderer.Transform.Position = s_studio;
        m_renderer.m_objectPosition.Transform.LocalEuler = new(0f, 158f, 0f);
        Camera camera = m_renderer.getCamera();
        camera.OnlyWhenShown = true;
        // Has to follow setRenderTexture, which sets the field of view itself and would overwrite
        // this one.
        camera.FieldOfView = 22f;
        camera.Transform.LocalPosition = new(0f, 1.7f, -4.4f);
        // The point is given relative to s_studio, so the renderer must already have been moved
        // there.
        camera.Transform.LookAt(s_studio + new Vector3(0f, 0.62f, 0f));
        image.Texture = picture;
        image.Enabled = true;
    }
}
