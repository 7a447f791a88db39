using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>A living horse in a frame. It stands beside the image that shows it.</summary>
public class UIHorsePortrait : Component
{
    /// <summary>The horse fits into a picture that is this much wider than high.</summary>
    public const float FullAspect = 1.05f;

    // Far from the farm, where no other camera looks.
    private static readonly System.Numerics.Vector3 s_studio = new(0f, -500f, 0f);

    private ObjectTextureRenderer? m_renderer;
    private Entity? m_model;
    private (string uuid, int id, eHorseBio bio, eProfileMode mode) m_shown;

    /// <summary>Texture pixels for a unit of the frame.</summary>
    public float m_sharpness = 1.5f;

    public Entity? model => m_model.OrNull();

    /// <summary>Shows a horse; an unknown one leaves the frame empty. One that stands there already goes on as it is.</summary>
    public void show(string horseUuid, eProfileMode mode)
    {
        LocalMyHorse? horse = ItemHelper.instance.findSelectHorseByUuid(horseUuid);
        if (horse is not null && model is not null && m_shown == (horseUuid, horse.id, horse.horseBio, mode))
            return;

        clear();
        if (horse is null)
            return;

        m_shown = (horseUuid, horse.id, horse.horseBio, mode);

        take((resources, picture) =>
        {
            if (horse.horseBio != eHorseBio.Baby)
            {
                resources.instantaeHorseTextureRenderer(picture, horseUuid, mode == eProfileMode.Box ? eProfileMode.Race : mode, keep);
                return;
            }

            resources.instantaeHorseTextureRenderer2(picture, keep);
            (m_model as IHorseFigure)?.wearCoat(horse.id);
        });
    }

    /// <summary>Shows a horse that can still be won: a row of the item table.</summary>
    public void show(int horseId)
    {
        clear();
        take((resources, picture) => resources.instantaeHorseTextureRenderer(picture, horseId, keep));
    }

    /// <summary>Shows a runner of the present field.</summary>
    public void showRunner(string horseUuid)
    {
        clear();
        take((resources, picture) => resources.instantaeAiHorseTextureRenderer(picture, horseUuid, keep));
    }

    private void take(Action<GameResourceHelper, RenderTexture> photograph)
    {
        if (GameResourceHelper.isNullInstance() || GetComponent<RawImage>() is not { } image)
            return;

        RenderTexture picture = ObjectTextureRenderer.createPicture(image, m_sharpness);
        photograph(GameResourceHelper.getInstance(), picture);
        if (m_renderer is null)
        {
            picture.Dispose();
            return;
        }

        m_renderer.Transform.Position = s_studio;
        m_renderer.getCamera().OnlyWhenShown = true;
        m_renderer.showIn(image, m_sharpness, FullAspect);
    }

    public void clear()
    {
        if (GetComponent<RawImage>() is { } image)
            (image.Texture, image.Enabled) = (null, false);
        m_model.OrNull()?.Dispose();
        m_renderer.OrNull()?.Owner.Destroy();
        (m_model, m_renderer, m_shown) = (null, null, default);
    }

    protected override void OnDestroyed() => clear();

    private void keep(Entity? horse, ObjectTextureRenderer renderer)
    {
        (m_model, m_renderer) = (horse, renderer);
        renderer.viewer = this;
    }
}
