using Engine.Rendering;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Small help that screens share.</summary>
public static class GameHelper
{
    // Devices up to this one can't draw effects over the picture. (Graphics that can't don't get a window at all.)
    private const int LastWeakApiLevel = 27;

    public static long getMatingCoolTimeId(long horseId) => horseId + Define.MATING_COOLTIME_PREFIX_ID;

    public static long getFoalCoolTimeId(long horseId) => horseId + Define.FOAL_COOLTIME_PREFIX_ID;

    /// <summary>The counter of a currency on the farm screen.</summary>
    public static eCurrencyValueId getMainCurrencyValueId(eCurrency currency) => currency switch
    {
        eCurrency.Gold => eCurrencyValueId.MainGold,
        eCurrency.Gem => eCurrencyValueId.MainGem,
        _ => eCurrencyValueId.None,
    };

    /// <summary>The counter of a currency in the shop.</summary>
    public static eCurrencyValueId getShopCurrencyValueId(eCurrency currency) => currency switch
    {
        eCurrency.Gold => eCurrencyValueId.ShopGold,
        eCurrency.Gem => eCurrencyValueId.ShopGem,
        _ => eCurrencyValueId.None,
    };

    public static bool isCurrencyItem(int parentsType) => parentsType == (int)eItem.Currency;

    /// <summary>How finely the world is drawn.</summary>
    public static void setQualitySettings(eGraphicQuality quality)
    {
        RenderQuality level = quality switch
        {
            eGraphicQuality.Low => RenderQuality.Low,
            eGraphicQuality.High => RenderQuality.High,
            _ => RenderQuality.Medium,
        };
        bool isNew = level != RenderSettings.Quality;
        if (Logx.isActive)
        {
            Logx.trace("setQualitySettings qualityLevel {0}, curQualityLevel {1}", level, RenderSettings.Quality);
            Logx.trace(isNew ? "SetQualityLevel {0}" : "Skip QualitySetting", level);
        }

        RenderSettings.Quality = level;
    }

    /// <summary>Effects over the picture, such as bloom, rest at low quality.</summary>
    public static void setVolumeGraphicQuality(PostVolume? volume)
    {
        if (volume is null)
            return;

        if (AndroidHelper.getApiLevel() > LastWeakApiLevel)
        {
            volume.Owner.SetActive(OptionHelper.instance.graphicQuality != eGraphicQuality.Low);
            return;
        }

        volume.Owner.SetActive(false);
        if (Camera.Main is { } camera)
            camera.DrawsShadows = false;
    }

    /// <summary>Purchases are restored by the store, see <see cref="InAppHelper.RestorePurchases"/>.</summary>
    public static void saveIosRestoreAllData()
    {
    }
}
