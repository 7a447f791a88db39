/*
 * Shows one possible rider and lets the player choose him. The list calls initialize first, then
 * setNpc or setUser fills the row. A press on the button goes through the list, which cancels the
 * earlier choice and reports the jockey's id, before the row marks itself as hired. hire and
 * cancelHire change this row alone and tell nobody.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Somebody who could ride, with the chance that the horse has then, and the price.</summary>
public partial class UIRaceStartJockey : Component
{
    public Color m_selectBgColor = Color.White;

    private Image m_icon = null!;
    private Label m_name = null!;
    private SceneObject m_free = null!;
    private SceneObject m_ad = null!;
    private Image m_currencyIcon = null!;
    private Label m_currencyValue = null!;
    private Label m_odds = null!;
    private Graphic m_bg = null!;
    private UIInteractableButton m_hireButton = null!;
    private Label m_hireText = null!;
    private Color m_oriBgColor;
    private UIRaceStartJockeyList? m_parent;
    private bool m_isHire;
    private eHire m_hireType;
    /// <summary>
    /// setUser leaves it at 0, the id by which the list reports the player himself.
    /// </summary>
    private int m_jockeyId;

    /// <summary>How a jockey is paid.</summary>
    public enum eHire
    {
        Free,
        Currency,
        Ad,
    }

    public bool isHire => m_isHire;

    public eHire hireType => m_hireType;

    public void initialize(UIRaceStartJockeyList list)
    {
        m_parent = list;
        // cancelHire puts this colour back, so it must be read while the row is not hired.
        m_oriBgColor = m_bg.Color;
    }

    /// <summary>Shows a jockey for hire.</summary>
    public void setNpc(JockeyRow jockey, bool isUser, float odds)
    {
        m_jockeyId = jockey.id;
        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(jockey.iconId);
        // show hides the price parts, so it has to come before they are turned on.
        show(jockey.name, odds, isUser ? eHire.Free : eHire.Currency);
        m_currencyIcon.Owner.SetActive(true);
        m_currencyIcon.Sprite = GameResourceHelper.getInstance().getItemSprite((int)jockey.currencyType);
        m_currencyValue.Owner.SetActive(true);
        m_currencyValue.Text = StringHelper.toCount(jockey.currencyValue, true);
        checkEnoughCurrency(jockey.currencyType, jockey.currencyValue);
    }

    /// <summary>Shows the player, who rides for nothing and is chosen at first.</summary>
    public void setUser(Sprite? icon, string name, float odds)
    {
        // Without an icon the picture already in the row stays.
        m_icon.Sprite = icon ?? m_icon.Sprite;
        show(name, odds, eHire.Free);
        m_free.SetActive(true);
        // Taken through onHire and not hire, so that the list hears of the first choice too.
        onHire();
    }

    /// <summary>The hire button.</summary>
    public void onHire()
    {
        if (m_isHire)
            return;

        // The list comes first because it cancels the row that is marked as hired; were this one
        // marked already, it could be the one cancelled.
        m_parent?.hire(m_jockeyId);
        hire();
    }

    public void hire() => setHire(true);

    public void cancelHire() => setHire(false);

    private void setHire(bool isHired)
    {
        m_isHire = isHired;
        m_bg.Color = isHired ? m_selectBgColor : m_oriBgColor;
        m_hireText.Text = StringHelper.get(isHired ? "label_hired" : "label_hire");
    }

    private void show(string name, float odds, eHire type)
    {
        m_hireType = type;
        m_name.Text = name;
        // Two decimals in the player's number format: 12.5 reads 12.50 or 12,50.
        m_odds.Text = odds.ToString("0.00", CultureInfo.CurrentCulture);
        foreach (SceneObject price in (SceneObject[])[m_free, m_ad, m_currencyIcon.Owner, m_currencyValue.Owner])
            price.SetActive(false);
    }

    /// <summary>
    /// A currency of which the player has no entry counts as not enough.
    /// </summary>
    private void checkEnoughCurrency(eCurrency type, int value)
    {
        bool isEnough = ItemHelper.instance.getCurrencyItem(type) is { } money && money.enough(value);
        m_hireButton.setInteractable(isEnough);
        if (!isEnough)
            m_currencyValue.Color = Color.Red;
    }
}
