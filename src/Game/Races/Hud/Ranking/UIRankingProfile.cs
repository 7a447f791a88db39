/*
 * Fills one row of the ranking board with a runner's number, name, flag and picture, and switches
 * the marks beside it. The widgets come from the templates in the layout half of the class, which
 * leave avatar and flag null outside league rows.
 */
using System.Globalization;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A runner in the ranking board.</summary>
public partial class UIRankingProfile : Component
{
    private Image m_icon = null!;
    private Label m_numberText = null!;
    private Label m_name = null!;
    private SceneObject? m_speed;
    private UIDicision? m_decision;
    private Image? m_avatar;
    private Image? m_country;
    private Image? m_injury;
    private Image? m_stamina;
    private int m_number;

    public bool isMyHorse { get; set; }

    public string horseName
    {
        get => m_name.Text ?? "";
        set => m_name.Text = value;
    }

    public int number
    {
        get => m_number;
        // Number and cap change together, so the cap always fits the number shown.
        set
        {
            m_number = value;
            m_numberText.Text = value.ToString(CultureInfo.InvariantCulture);
            m_icon.Sprite = GameResourceHelper.getInstance().getCapSprite(value);
        }
    }

    public void setCountry(string code)
    {
        // A code without a sprite leaves the flag as it was.
        if (m_country is not null && GameResourceHelper.getInstance().getSpriteInAtlas(code) is { } flag)
            m_country.Sprite = flag;
    }

    public void SetUserPictureSprite(string avatarUrl) => PlayFabHelper.Instance.getOtherAvatar(avatarUrl, sprite =>
    {
        // The picture comes through a callback, by which time the row may be gone, so the avatar
        // is checked here and not at the request.
        if (sprite is not null && m_avatar.IsAlive())
            m_avatar.Sprite = sprite;
    });

    public void setActiveSpeed(bool isActive) => m_speed?.SetActive(isActive);

    public void setActiveInjury(bool isActive) => m_injury?.Owner.SetActive(isActive);

    public void setActiveStamina(bool isActive) => m_stamina?.Owner.SetActive(isActive);

    /// <summary>
    /// The mark starts hidden, so a decision also has to show it.
    /// </summary>
    public void setDecision(eRaceTabRegion region)
    {
        if (m_decision is null)
            return;

        m_decision.Owner.SetActive(true);
        m_decision.setDecision(region);
    }

    protected override void OnStart() => setActiveSpeed(false);
}
