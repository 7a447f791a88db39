/*
 * Fills one pooled row of the result board from a Data value. initialize writes what all rows
 * share and then goes by the race mode: a normal race shows the cap, a league race the player's
 * avatar and country, both with the gold of the place. Any other mode leaves those parts as they
 * were. The result window takes the player's own gold from getGold too, so that row and reward
 * chip agree.
 */
using System.Globalization;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A runner in the result: place, name, time, and what the place earned.</summary>
public partial class UIRaceResultHorse : PoolObject
{
    private const int GoldOfForgottenPlace = 10;

    private Label m_ranking = null!;
    private Label m_horseName = null!;
    private Label m_raceTime = null!;
    private SceneObject m_myIcon = null!;
    private Image m_iconCap = null!;
    private Label m_horseNumber = null!;
    private Label m_reward = null!;
    private Image m_iconCurrency = null!;
    private Image? m_iconAvartar;
    private Image? m_iconCountry;
    private SceneObject? m_cap;
    private SceneObject? m_user;

    public Data data { get; private set; }

    public void initialize(Data row)
    {
        data = row;
        m_ranking.Text = StringHelper.getRanks(row.ranking);
        m_horseName.Text = row.horseName;
        m_raceTime.Text = StringHelper.getRaceTime(row.raceTime);
        m_myIcon.SetActive(row.isMyHorse);
        m_iconCap.Sprite = GameResourceHelper.getInstance().getCapSprite(row.horseNumber);
        m_horseNumber.Text = row.horseNumber.ToString(CultureInfo.InvariantCulture);
        switch (RaceCourse.data?.raceMode)
        {
            case eRaceMode.Normal:
                setReward(row);
                setUser(isUser: false);
                break;
            case eRaceMode.League:
                setReward(row);
                setUser(isUser: true);
                setPlayer(row);
                break;
        }
    }

    /// <summary>What the result tells of a place's gold. A race of honour has no purse; a place that the table forgot shows a little.</summary>
    public static int getGold(RaceRow race, int ranking) =>
        RaceCourse.isLeagueCheer ? 0 : race.findReward(ranking)?.parseGold(race.rewardGold) ?? GoldOfForgottenPlace;

    /// <summary>
    /// Sets the visibility both ways, because a pooled row may have served a race of the other kind
    /// before. Without a row in the race table the old text stays.
    /// </summary>
    private void setReward(Data row)
    {
        m_reward.Owner.SetActive(!RaceCourse.isLeagueCheer);
        m_iconCurrency.Owner.SetActive(!RaceCourse.isLeagueCheer);
        if (GameTableHelper.instance.getRow<RaceRow>(eTable.Race, row.raceId) is { } race)
            m_reward.Text = StringHelper.getCommaInt(getGold(race, row.ranking));
    }

    /// <summary>
    /// The two groups share one place in the row, so one must go when the other comes.
    /// </summary>
    private void setUser(bool isUser)
    {
        m_cap?.SetActive(!isUser);
        m_user?.SetActive(isUser);
    }

    private void setPlayer(Data row)
    {
        if (m_iconCountry is not null)
            m_iconCountry.Sprite = GameResourceHelper.getInstance().getSpriteInAtlas(row.country);
        // The picture may come after the row is gone, hence the look at IsAlive. If there is none,
        // the sprite stays as it is.
        PlayFabHelper.Instance.getOtherAvatar(row.avatarUrl, sprite =>
        {
            if (sprite is not null && m_iconAvartar.IsAlive())
                m_iconAvartar.Sprite = sprite;
        });
    }

    public record struct Data
    {
        public float raceTime;
        public bool isMyHorse;

        /// <summary>From 1.</summary>
        public int ranking;
        public string horseName;
        public int iconId;
        public int horseNumber;
        /// <summary>
        /// Key of the RaceRow from which setReward reads the gold.
        /// </summary>
        public int raceId;

        /// <summary>Of the player whose horse ran in a league.</summary>
        public string avatarUrl;
        /// <summary>
        /// Name of a sprite in the atlas. Like avatarUrl, it is used only in a league race.
        /// </summary>
        public string country;
    }
}
