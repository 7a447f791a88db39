/*
 * Offers ways to shorten a wait and runs the callback of the one the player takes. initialize
 * copies callbacks and texts from the data and decides which buttons show; a click on a way then
 * ends in choose, which closes the window and calls back. The break goes through GameAdHelper
 * first, so its answer can come when the window is already gone.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Ways to skip a wait: one of today's free skips or a short break, or a price. The opener knows what each does.</summary>
public partial class UITimeReduceWindow : UIGameWindow
{
    private readonly Free m_free = new();

    private Label m_title = null!;
    private Label m_body = null!;
    private SceneObject m_adsObject = null!;
    private Image m_currencyType = null!;
    private Label m_curencyValue = null!;
    private Label m_currencyText = null!;
    private UIInteractableButton m_currencyButton = null!;
    private Action? m_adCallback;
    private Action? m_freeCallback;
    private Action? m_currencyCallback;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var offer = (UITimeReduceWindowData)data;
        m_adCallback = offer.adCallback;
        m_freeCallback = offer.freeCallback;
        m_currencyCallback = offer.currencyCallback;
        m_title.Text = offer.title;
        m_body.Text = offer.body;
        m_currencyText.Text = offer.currencyText;
        m_free.title.Text = offer.freeTitleText;
        m_free.count.Text = StringHelper.get("system_free_count", offer.freeCount);
        // These two buttons lie in the same place, so the two tests must stay opposites: with 2
        // skips left the free one shows, with 0 the break does.
        m_free.gameObject.SetActive(offer.freeCount > 0);
        m_adsObject.SetActive(offer.freeCount <= 0);
        setCurrency(offer.currencyType, offer.currencyValue);
    }

    public void setCurrency(eCurrency currencyType, int currencyValue)
    {
        m_currencyType.Sprite = GameResourceHelper.getInstance().getSprite(currencyType);
        m_curencyValue.Text = StringHelper.getCommaInt(currencyValue);
        checkEnoughCurrency(currencyType, currencyValue);
    }

    public void checkEnoughCurrency(eCurrency currencyType, int currencyValue)
    {
        // With no answer from the server the button stays as it was.
        if (UIPriceCheck.hasEnough(currencyType, currencyValue) is { } isEnough)
            m_currencyButton.setInteractable(isEnough);
    }

    public void onShowAd()
    {
        // A break that failed still closes the window, but with null, so the opener isn't called.
        if (!isClosing)
            GameAdHelper.getInstance().showReward(isSuccess => choose(isSuccess ? m_adCallback : null));
    }

    public void onFree() => choose(m_freeCallback);

    public void onCurrency() => choose(m_currencyCallback);

    /// <summary>Only the first choice counts.</summary>
    private void choose(Action? callback)
    {
        // The answer of a break may come after the window was closed or destroyed, and is then
        // dropped.
        if (!this.IsAlive() || isClosing)
            return;

        // Closing goes first, so the callback runs when the window has already been told to go.
        onClose();
        callback?.Invoke();
    }

    /// <summary>The button of the free skips.</summary>
    private sealed class Free
    {
        public SceneObject gameObject = null!;
        public Label count = null!;
        public Label title = null!;
    }
}

public class UITimeReduceWindowData : UIGameWindowData
{
    public string title = "";
    public string body = "";
    public eCurrency currencyType;

    /// <summary>The price.</summary>
    public int currencyValue;

    /// <summary>Free skips that are left today. While there are any, no break is on offer.</summary>
    public int freeCount;

    // Captions.
    public string freeTitleText = "";
    public string currencyText = "";

    public Action? adCallback;
    public Action? freeCallback;
    public Action? currencyCallback;
}
