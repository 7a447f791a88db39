using System.Numerics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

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
        if (chest is null)
            endOpenAnimationCallback();
    }

    /// <summary>The chest drops in and waits.</summary>
    public void show(int boxId)
    {
        load(boxId, null);
        chest?.appear();
    }

    /// <summary>A chest that can be opened again and again. Null when nobody could see it.</summary>
    public BoxModel? showBox(int boxId)
    {
        clear();
        int kind = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, boxId)?.childType ?? 1;
        if (GameResourceHelper.isNullInstance() || GetComponent<RawImage>() is not { } image
            || GameResourceHelper.spawn<BoxModel>(eResource.Chest01 + (kind is >= 2 and <= 5 ? kind - 1 : 0)) is not { } box)
            return null;

        photograph(image, box.Owner);
        // Many of these may stand side by side.
        m_renderer!.getCamera().DrawsShadows = false;
        return box;
    }

    public void clear()
    {
        if (GetComponent<RawImage>() is { } image)
            (image.Texture, image.Enabled) = (null, false);
        m_renderer.OrNull()?.Owner.Destroy();
        (m_chest, m_renderer) = (null, null);
    }

    protected override void OnDestroyed() => clear();

    private void load(int boxId, Action? endOpenAnimationCallback)
    {
        clear();
        if (GameResourceHelper.isNullInstance() || GetComponent<RawImage>() is not { } image)
            return;

        m_chest = GameResourceHelper.spawn<ChestModel>(eResource.ChestModel);
        if (m_chest is null)
            return;

        m_chest.initialize(boxId, endOpenAnimationCallback);
        photograph(image, m_chest.Owner);
    }

    private void photograph(RawImage image, SceneObject model)
    {
        m_renderer = GameResourceHelper.spawn<ObjectTextureRenderer>(eResource.ObjectTextureRenderer);
        if (m_renderer is null)
            return;

        FarmHorseController.ChangeLayersRecursively(model, nameof(eLayer.HorseTexture));
        Vector2 size = this.Rect().Size * 1.5f;
        var picture = new RenderTexture(Math.Max(64, (int)size.X), Math.Max(64, (int)size.Y)) { Name = "Chest" };
        m_renderer.setRenderTexture(picture);
        m_renderer.setObject(model, true, true, false);
        m_renderer.setCullingMask(1 << (int)eLayer.HorseTexture);
        m_renderer.Transform.Position = s_studio;
        m_renderer.m_objectPosition.Transform.LocalEuler = new(0f, 158f, 0f);
        Camera camera = m_renderer.getCamera();
        camera.OnlyWhenShown = true;
        camera.FieldOfView = 22f;
        camera.Transform.LocalPosition = new(0f, 1.7f, -4.4f);
        camera.Transform.LookAt(s_studio + new Vector3(0f, 0.62f, 0f));
        image.Texture = picture;
        image.Enabled = true;
    }
}
