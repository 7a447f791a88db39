using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Something that costs money, or a short break.</summary>
public partial class UIGameMsgBoxAds : UIMsgBox
{
    private Image m_currencyIcon = null!;
    private Label m_currencyValue = null!;
    private Action<bool>? m_callback;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var ads = (UIGameMsgBoxAdsData)data;
        m_callback = ads.callback;
        m_currencyIcon.Sprite = GameResourceHelper.getInstance().getSprite(ads.currencyType);
        m_currencyValue.Text = StringHelper.getCommaInt(ads.currencyValue);
    }

    /// <summary>The player pays.</summary>
    public override void onOk()
    {
        if (startClose())
            m_callback?.Invoke(false);
    }

    /// <summary>The player takes a break instead.</summary>
    public void onShowAds()
    {
        if (!isClosing)
            GameAdHelper.getInstance().showReward(endAds);
    }

    private void endAds(bool isSuccess)
    {
        if (this.IsAlive() && startClose() && isSuccess)
            m_callback?.Invoke(true);
    }
}

public class UIGameMsgBoxAdsData : UIMsgBoxData
{
    public eCurrency currencyType;

    /// <summary>The price.</summary>
    public int currencyValue;

    /// <summary>False: the player pays. True: he has taken the break.</summary>
    public Action<bool>? callback;
}
