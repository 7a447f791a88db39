using System.Numerics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Shows one of the player's houses, as it is now, on the raw image beside it.</summary>
public class UIHousePicture : Component
{
    // Far from the farm and from other portraits.
    private static readonly Vector3 s_studio = new(0f, -700f, 0f);

    private ObjectTextureRenderer? m_renderer;

    public void show(eFarmHouse kind)
    {
        clear();
        if (GameResourceHelper.isNullInstance() || GetComponent<RawImage>() is not { } image
            || ItemHelper.instance.findBuildingByType(kind) is not { } house
            || GameTableHelper.instance.getItemBuildingTable().findItemRow(house.childType, house.level) is not { } row
            || GameResourceHelper.spawn<Props>((eResource)row.resourceId) is not { } props)
            return;

        m_renderer = GameResourceHelper.spawn<ObjectTextureRenderer>(eResource.ObjectTextureRenderer);
        if (m_renderer is null)
        {
            props.Dispose();
            return;
        }

        Vector2 size = this.Rect().Size;
        var picture = new RenderTexture(Math.Max(64, (int)size.X), Math.Max(64, (int)size.Y)) { Name = "House" };
        m_renderer.setRenderTexture(picture);
        m_renderer.setObject(props.Owner);
        m_renderer.Transform.Position = s_studio;
        m_renderer.m_objectPosition.Transform.LocalEuler = new(0f, 158f, 0f);
        Camera camera = m_renderer.getCamera();
        (camera.OnlyWhenShown, camera.FieldOfView) = (true, 30f);
        camera.Transform.LocalPosition = new(0f, 4.2f, -16f);
        camera.Transform.LookAt(s_studio + new Vector3(0f, 2.2f, 0f));
        (image.Texture, image.Enabled) = (picture, true);
    }

    public void clear()
    {
        if (GetComponent<RawImage>() is { } image)
            (image.Texture, image.Enabled) = (null, false);
        m_renderer.OrNull()?.Owner.Destroy();
        m_renderer = null;
    }

    protected override void OnDestroyed() => clear();
}
