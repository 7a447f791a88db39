/*
 * Shows starting numbers in the race's opening. OnStart picks by race mode: setMyNumber writes
 * number, name and cap once, while beginSearch lays out the league board and starts one of two
 * routines. Those reveal the runners, one by one or all together, and both end in coStart, which
 * counts down and then posts the message that enables skipping.
 */
using System.Collections;
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// The player's starting number. Before a league race it is a board on which the rivals introduce themselves, one after the other;
/// then the race begins.
/// </summary>
public partial class UITournamentSelectNumber : Component
{
    private const int CountFrom = 3;
    private const float EntryPause = 0.25f;

    /// <summary>
    /// The layout fills either the board's fields or the card's, never both, so each is checked for
    /// null before use.
    /// </summary>
    private SceneObject? m_objSearch;
    private SceneObject? m_objFound;
    private SceneObject? m_objTime;
    private Label? m_startTimer;
    private Label? m_horseNumber;
    private Label? m_horseName;
    private Image? m_cap;
    private List<UISelectNumberLeague> m_leagueList = [];

    protected override void OnStart()
    {
        if (RaceCourse.data is not { } data)
            return;

        switch (data.raceMode)
        {
            case eRaceMode.Normal or eRaceMode.Spin:
                setMyNumber(data);
                break;
            case eRaceMode.League:
                beginSearch(data);
                break;
        }
    }

    private void setMyNumber(RaceSceneData data)
    {
        if (m_horseNumber is not null)
            m_horseNumber.Text = data.myHorseNumber.ToString(CultureInfo.InvariantCulture);
        // Numbers count from 1 and the list from 0: number 3 reads entry 2, which takes the list
        // to be in order of number. A number outside the list gives null instead of an exception.
        if (m_horseName is not null)
            m_horseName.Text = data.horseDatas.ElementAtOrDefault(data.myHorseNumber - 1)?.horseName;
        if (m_cap is not null)
            m_cap.Sprite = GameResourceHelper.getInstance().getCapSprite(data.myHorseNumber);
    }

    private void beginSearch(RaceSceneData data)
    {
        // The board has entries for the largest field. Those beyond the real runners are hidden
        // and get no data.
        for (int i = 0; i < m_leagueList.Count; i++)
        {
            m_leagueList[i].Owner.SetActive(i < data.horseDatas.Count);
            if (i < data.horseDatas.Count)
                m_leagueList[i].setUserInit(data.horseDatas[i], data.myHorseNumber);
        }

        // Measured anew for the real count, since the layout sized the panel for the largest
        // field.
        this.Rect().SizeDelta = UISelectNumberLeague.arrange(m_leagueList, data.horseDatas.Count);
        m_objSearch?.SetActive(true);
        m_objFound?.SetActive(false);
        m_objTime?.SetActive(false);
        // On this board itself: a race that was left or skipped needs no count-down any more.
        if (data.leagueCheerMode == eRaceMode.League)
            StartRoutine(GetUserInfo(data.horseDatas.Count));
        else if (data.leagueCheerMode == eRaceMode.LeagueCheer)
            StartRoutine(GetUserInfoForLeagueCheer());
    }

    private IEnumerator GetUserInfo(int count)
    {
        yield return Wait.Seconds(0.5f);
        // Take keeps hidden entries from costing a pause. Eight runners need 0.5 + 8 x 0.25 = 2.5
        // seconds before the count-down.
        foreach (UISelectNumberLeague entry in m_leagueList.Take(count))
        {
            entry.setEnableUser(true);
            yield return Wait.Seconds(EntryPause);
        }

        yield return coStart();
    }

    private IEnumerator GetUserInfoForLeagueCheer()
    {
        yield return Wait.Seconds(1f);
        // All at once, so the count-down starts after one second however many runners there are.
        m_leagueList.ForEach(static entry => entry.setEnableUser(true));
        yield return coStart();
    }

    private IEnumerator coStart()
    {
        m_objSearch?.SetActive(false);
        m_objFound?.SetActive(true);
        m_objTime?.SetActive(true);
        // Shows 3, 2 and 1 for a second each, so the message below goes out three seconds after
        // the rivals were found.
        for (int count = CountFrom; count > 0; count--)
        {
            if (m_startTimer is not null)
                m_startTimer.Text = count.ToString(CultureInfo.InvariantCulture);
            yield return Wait.Seconds(1f);
        }

        GameMsgHelper.post(new setEnableSkip(true));
    }
}
