/*
 * Sets the badge's sprite from a quality, given directly or looked up by the horse's uuid.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The badge of a horse's quality, D to S.</summary>
public class UIHorseQuality : Component
{
    public Image m_quality = null!;

    public void setQuality(eHorseQuality quality) => m_quality.Sprite = GameResourceHelper.getInstance().getSprite(quality);

    public void setQuality(string horseUuid)
    {
        // An unknown horse leaves the badge as it was.
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } horse)
            setQuality(horse.quality);
    }
}
