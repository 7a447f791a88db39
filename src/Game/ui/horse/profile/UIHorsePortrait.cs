/*
 * Renders a horse model into a texture and shows it in the RawImage on the same object. show
 * clears the previous horse, picks the renderer for a baby or a grown horse, and gets model and
 * renderer back through keep. clear switches the image off and disposes both, and also runs when
 * the component is destroyed.
 */
using Engine.Rendering;

namespace Fernhoof;

/// <summary>A living horse in a frame. It stands beside the image that shows it.</summary>
public class UIHorsePortrait : Component
{
    private ObjectTextureRenderer? m_renderer;
    private HorseAnimation? m_model;

    /// <summary>Texture pixels for a unit of the frame.</summary>
    public float m_sharpness = 1.5f;

    public HorseAnimation? model => m_model.OrNull();

    /// <summary>Shows another horse; an unknown one leaves the frame empty.</summary>
    public void show(string horseUuid, eProfileMode mode)
    {
        clear();
        if (GameResourceHelper.isNullInstance() || GetComponent<RawImage>() is not { } image || ItemHelper.instance.findSelectHorseByUuid(horseUuid) is not { } horse)
            return;

        var size = this.Rect().Size * m_sharpness;
        // Neither side goes below 64 pixels: a frame of 200 by 30 at sharpness 1.5 gives 300 by
        // 64, not 300 by 45.
        var picture = new RenderTexture(Math.Max(64, (int)size.X), Math.Max(64, (int)size.Y)) { Name = "Portrait" };
        var resources = GameResourceHelper.getInstance();
        if (horse.horseBio == eHorseBio.Baby)
            resources.instantaeHorseTextureRenderer2(picture, horseUuid, mode, keep);
        else
            resources.instantaeHorseTextureRenderer(picture, horseUuid, mode, keep);
        // keep must have run before the call above returns; otherwise the attempt counts as failed
        // and the texture is released.
        if (m_renderer is null)
        {
            picture.Dispose();
            return;
        }

        image.Texture = picture;
        image.Enabled = true;
    }

    public void clear()
    {
        if (GetComponent<RawImage>() is { } image)
            (image.Texture, image.Enabled) = (null, false);
        m_model.OrNull()?.Dispose();
        m_renderer.OrNull()?.Dispose();
        (m_model, m_renderer) = (null, null);
    }

    protected override void OnDestroyed() => clear();

    private void keep(HorseAnimation horse, ObjectTextureRenderer renderer) => (m_model, m_renderer) = (horse, renderer);
}
