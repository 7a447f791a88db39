/*
 * Keeps the ranking list of a race. initialize makes a hidden row for each possible runner, and
 * beginRunCase gives the rows their horses and starts a routine that sorts them at intervals until
 * endRunCase. That routine changes only the order of the scene children, from which RankingRows
 * works out the positions, while m_rankingProfiles stays in order of horse number. Other calls
 * find a row by that number to show zone, decision, injury or stamina.
 */
using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Who runs where, and what happens to each runner.</summary>
public partial class UIRaceRanking : UIRaceObject
{
    private const int RowCount = Define.MAX_RACE_HORSE_COUNT;
    private const float BlinkTime = 0.2f;

    /// <summary>Seconds between two looks at the order.</summary>
    public float m_updateTime = 0.5f;

    /// <summary>
    /// From initRankings on, index i holds horse number i + 1.
    /// </summary>
    private readonly List<UIRankingProfile> m_rankingProfiles = [];
    private SceneObject m_objRanking = null!;
    private Label m_txtMyPosition = null!;
    private SceneObject? m_speedUpObj;
    private SceneObject? m_speedUpArrow;
    private Routine? m_coUpdate;
    private Routine? m_coUpdateSpeed;

    /// <summary>By horse number, once the race has begun.</summary>
    public IReadOnlyList<UIRankingProfile> profiles => m_rankingProfiles;

    public override void initialize(UIRaceMediator mediator)
    {
        // The player's row is made first, at index 0, and moves to its real index once his number
        // is known.
        loadRankingProfile(isMyHorse: true);
        for (int i = 1; i < RowCount; i++)
            loadRankingProfile(isMyHorse: false);
        m_speedUpObj?.SetActive(false);
        Owner.SetActive(false);
    }

    public void loadRankingProfile(bool isMyHorse)
    {
        eResource resource = (isMyHorse, RaceCourse.isLeague) switch
        {
            (true, true) => eResource.UIMyRankingLeagueProfile,
            (true, false) => eResource.UIMyRankingProfile,
            (false, true) => eResource.UIOtherRankingLeagueProfile,
            _ => eResource.UIOtherRankingProfile,
        };
        // A row that cannot be made is left out, so the list may be shorter than RowCount.
        if (GameResourceHelper.getInstance().instantateNotPool<UIRankingProfile>((int)resource) is not { } profile)
            return;

        UIHelper.setParent(m_objRanking, profile, SetParentOption.notFullAndReset());
        profile.isMyHorse = isMyHorse;
        profile.Owner.SetActive(false);
        m_rankingProfiles.Add(profile);
    }

    /// <summary>The start was seen.</summary>
    public void beginRunCase(int horseCount)
    {
        Owner.SetActive(true);
        initRankings(horseCount);
        startUpdate();
        // Has to come after initRankings: RankingRows passes over rows that are not active, and
        // that call activates them.
        m_objRanking.GetComponent<RankingRows>()?.arrange();
    }

    public void endRunCase()
    {
        stopUpdate();
        Owner.SetActive(false);
    }

    public void startUpdate()
    {
        // Stops the former routine first, so that only one sorts the rows however often this is
        // called.
        stopUpdate();
        m_coUpdate = StartRoutine(coUpdate());
    }

    public void stopUpdate()
    {
        m_coUpdate?.Stop();
        m_coUpdate = null;
    }

    public void initRankings(int horseCount)
    {
        if (RaceCourse.data is not { } data)
            return;

        // Must come before the loop, which gives out numbers by index; otherwise the player's row
        // would get another horse.
        swapMyHorsePosition(RaceHorseHelper.instance.myHorseNumber);
        for (int i = 0; i < Math.Min(horseCount, m_rankingProfiles.Count); i++)
        {
            int number = i + 1;
            // A number without a horse leaves its row hidden.
            if (RaceHorseHelper.instance.getHorseByHorseNumber(number) is not { } horse)
                continue;

            if (horse.isMyHorse)
                setMyPreferencePosition(horse.preferencePosition);
            UIRankingProfile profile = m_rankingProfiles[i];
            profile.Owner.SetActive(true);
            profile.number = number;
            profile.horseName = horse.horseName;
            if (data.raceMode == eRaceMode.League && data.horseDatas.Find(entry => entry.horseNumber == number) is { } entry)
            {
                profile.setCountry(entry.country);
                profile.SetUserPictureSprite(entry.avatarUrl);
            }
        }
    }

    /// <summary>The player's row looks different: it goes where his number is.</summary>
    public void swapMyHorsePosition(int myHorseNumber)
    {
        // With number 4 the player's row goes from index 0 to 3 and the row from 3 to 0. A number
        // outside the list changes nothing.
        int index = m_rankingProfiles.FindIndex(static profile => profile.isMyHorse);
        int wanted = myHorseNumber - 1;
        if (index >= 0 && wanted >= 0 && wanted < m_rankingProfiles.Count)
            (m_rankingProfiles[index], m_rankingProfiles[wanted]) = (m_rankingProfiles[wanted], m_rankingProfiles[index]);
    }

    public void setMyPreferencePosition(ePreferencePosition position)
    {
        // Any other value leaves the text as it is.
        if (position is >= ePreferencePosition.One and <= ePreferencePosition.Four)
            m_txtMyPosition.Text = StringHelper.get($"horse_preference_0{(int)position}");
    }

    /// <summary>A runner comes to a part of the track that it likes.</summary>
    public void setMyZone(int horseNumber)
    {
        if (find(horseNumber) is not { } profile)
            return;

        if (profile.isMyHorse)
        {
            // Ends a blinking that still runs before the new one starts; two routines would both
            // toggle the same arrow.
            stopMyZone(horseNumber);
            m_coUpdateSpeed = StartRoutine(coUpdateSpeed());
        }

        // Off first, so that a mark that is already lit is switched on anew.
        profile.setActiveSpeed(false);
        profile.setActiveSpeed(true);
    }

    public void stopMyZone(int horseNumber)
    {
        if (find(horseNumber) is not { } profile)
            return;

        if (profile.isMyHorse)
        {
            // No routine means that no zone is being shown for the player, so there is nothing to
            // put out.
            if (m_coUpdateSpeed is null)
                return;

            m_coUpdateSpeed.Stop();
            m_coUpdateSpeed = null;
            m_speedUpObj?.SetActive(false);
        }

        profile.setActiveSpeed(false);
    }

    public void setDecision(int horseNumber, eRaceTabRegion region) => find(horseNumber)?.setDecision(region);

    public void setInjury(int horseNumber) => find(horseNumber)?.setActiveInjury(true);

    public void setStamina(int horseNumber) => find(horseNumber)?.setActiveStamina(true);

    /// <summary>
    /// Rows get their number in initRankings. A number that no row has gives null, and the callers
    /// then do nothing.
    /// </summary>
    private UIRankingProfile? find(int horseNumber) => m_rankingProfiles.Find(profile => profile.number == horseNumber);

    /// <summary>The leader ends up as the last row that is shown; rows nobody needs stay behind it.</summary>
    private IEnumerator coUpdate()
    {
        while (true)
        {
            // Each runner goes in front of the one before: the order 5, 2, 7 ends as children 7,
            // 2, 5. RankingRows reads from the end and so puts 5 on top.
            foreach (RaceRanking.RacingRanking entry in RaceHorseHelper.instance.getRacingRanking())
                find(entry.horseNumber)?.Owner.SetAsFirstSibling();
            yield return Wait.Seconds(m_updateTime);
        }
    }

    private IEnumerator coUpdateSpeed()
    {
        if (m_speedUpObj is null)
            yield break;

        m_speedUpObj.SetActive(true);
        while (true)
        {
            // Toggles every 0.2 seconds without an end of its own; stopMyZone stops it and hides
            // the sign.
            m_speedUpArrow?.SetActive(!m_speedUpArrow.ActiveSelf);
            yield return Wait.Seconds(BlinkTime);
        }
    }
}
