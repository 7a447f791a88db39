using System.Globalization;
using Fernhoof.Horses;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A runner in the list of a race's field.</summary>
public partial class UIRaceStartHorse : Component
{
    public Label m_name = null!;
    public Label? m_odds;

    /// <summary>Shown for the player's runner.</summary>
    public SceneObject? m_myBg;

    /// <summary>Frames the runner that is looked at.</summary>
    public SceneObject? m_myHorseNumber;

    public SceneObject? m_objHat;
    public Image? m_imgHat;
    public Label? m_txtHat;

    /// <summary>Marks the horse of the bet.</summary>
    public SceneObject? m_objTrumpet;

    public Image? userPictureImage;
    public Image? userFlagImage;
    public Label? m_txtRank;

    public void set(Data data)
    {
        m_name.Text = data.name;
        m_myBg?.SetActive(data.isMyHorse);
        if (m_odds is null)
            return;

        // Nothing is certain before the finish.
        string odds = data.odds < 1f ? "<1" : data.odds > 99f ? ">99" : data.odds.ToString("0", CultureInfo.CurrentCulture);
        m_odds.Text = data.isConditionPenalty ? $"▼ {odds}" : odds;
        m_odds.Color = data.isConditionPenalty ? Theme.Bad : Theme.Ink;
    }

    /// <summary>A runner to bet on, with the cap that its jockey will wear.</summary>
    public void setSpin(Data data)
    {
        set(data);
        m_objHat?.SetActive(true);
        m_objTrumpet?.SetActive(data.isMyHorse);
        setText(m_txtHat, data.horseNumber);
        if (m_imgHat is not null)
            m_imgHat.Sprite = GameResourceHelper.getInstance().getCapSprite(data.horseNumber);
    }

    /// <summary>Another player of the league.</summary>
    public void setLeagueCheer(Data data)
    {
        m_name.Text = data.name;
        m_myBg?.SetActive(data.isMyHorse);
        m_objTrumpet?.SetActive(data.isMyHorse);
        setText(m_txtRank, data.userRank);
        SetUserPictureSprite(data.userAvatarUrl);
        setUserFlag(data.userCountry);
    }

    public void setSelectHorseNumber(bool isSelected) => m_myHorseNumber?.SetActive(isSelected);

    /// <summary>The picture may arrive later; without one the old stays.</summary>
    public void SetUserPictureSprite(string avatarUrl) => PlayFabHelper.Instance.getOtherAvatar(avatarUrl, sprite =>
    {
        if (sprite is not null && userPictureImage.IsAlive())
            userPictureImage.Sprite = sprite;
    });

    public void setUserFlag(string countryCode)
    {
        if (userFlagImage is not null)
            userFlagImage.Sprite = GameResourceHelper.getInstance().getSpriteInAtlas(countryCode);
    }

    private static void setText(Label? label, int number)
    {
        if (label is not null)
            label.Text = number.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>A runner as the bets see it.</summary>
    public sealed class Data
    {
        /// <summary>The player's runner, or the one that he bets on.</summary>
        public bool isMyHorse;

        public RaceHorseStat stat = new();

        /// <summary>Percent; those of a whole field make 100.</summary>
        public float odds;

        public string name = "";

        /// <summary>It is out of form.</summary>
        public bool isConditionPenalty;

        /// <summary>Its place in the field, from 1; 0 for the player's own horse.</summary>
        public int horseNumber;

        // Whose horse it is, in a league.
        public string userAvatarUrl = "";
        public string userCountry = "";
        public int userRank;
    }
}
