using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The badge of a horse's quality, D to S.</summary>
public partial class UIHorseQuality : Component
{
    public Image m_quality = null!;

    public static UIHorseQuality? create(SceneObject? parent, eHorseQuality quality)
    {
        if (!parent.IsAlive() || GameResourceHelper.spawn<UIHorseQuality>(eResource.UIHorseQuality) is not { } badge)
            return null;

        UIHelper.setParent(parent, badge, SetParentOption.notFullAndReset());
        badge.setQuality(quality);
        return badge;
    }

    public static UIHorseQuality? create(SceneObject? parent, string horseUuid) =>
        ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } horse ? create(parent, horse.quality) : null;

    public void setQuality(eHorseQuality quality) => m_quality.Sprite = GameResourceHelper.getInstance().getSprite(quality);

    public void setQuality(string horseUuid)
    {
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } horse)
            setQuality(horse.quality);
    }

    [Template("UI/Prefab/UIHorseQuality")]
    private static SceneObject build() => Ui.quality("UIHorseQuality", new RectTransform { SizeDelta = new(64f) });
}
