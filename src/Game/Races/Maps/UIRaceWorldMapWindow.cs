/*
 * Runs the world map: it opens or closes the continents, leads on to a country, and shows the
 * rider panels one after another. The turns form a loop: coShowRank waits and starts the panel at
 * m_worldRankCount, the panel calls cbNext when it is done, and checkWorldRank moves the count on
 * and starts coShowRank again. OnEnabled starts the loop, and initialize gives each panel its
 * cbNext, without which the loop would stop after one turn.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The continents of the race road, and in turn the best riders of each.</summary>
public partial class UIRaceWorldMapWindow : UIGameWindow
{
    private const float TurnDelay = 0.1f;

    private UIRaceWorldScrollItem[] m_world = [];
    private UIRaceWorldRank[] m_worldRank = [];
    private SceneObject m_noRiders = null!;

    /// <summary>Whose turn it is.</summary>
    private int m_worldRankCount;

    /// <summary>
    /// Read by back; 0 when the window was opened with other data.
    /// </summary>
    private int m_backRaceId;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        GameMsgHelper.post(new setEnableBottomUI(false));
        m_backRaceId = (data as UIRaceWorldMapWindowData)?.backRaceId ?? 0;
        refresh();
        if (data is UIRaceWorldMapWindowData { raceId: not 0 } map)
            StartRoutine(coSetWorldAuto(map));

        foreach (UIRaceWorldRank rank in m_worldRank)
            rank.cbNext = checkWorldRank;
    }

    public override void refresh()
    {
        base.refresh();
        int highest = GameHelper.findHighestOpenWorld();
        foreach (UIRaceWorldScrollItem world in m_world)
            world.initWorld(highest);
    }

    /// <summary>The turn of the next continent's riders.</summary>
    public void checkWorldRank()
    {
        // Wraps after the last panel: with six, 5 is followed by 0. Max avoids a division by zero
        // when there are none.
        m_worldRankCount = (m_worldRankCount + 1) % Math.Max(m_worldRank.Length, 1);
        // A panel may end its turn while the window is closing; the loop stops here then.
        if (this.IsAlive() && !isClosing)
            StartRoutine(coShowRank());
    }

    /// <summary>Goes on to a race by way of its country.</summary>
    public void setWorldAuto(int worldId, int tourId, int raceId) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceCountryMapWindowData
    {
        resourceId = eResource.UIRaceCountryMapWindow,
        eContinent = (eContinental)worldId,
        eCountrySelect = tourId,
        raceId = raceId,
        isAutoEntrance = true,
    });

    public void clickLobbyGo() => GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();

    /// <summary>Back to the country from which the player came, or else to the farm.</summary>
    public override void back()
    {
        // No row for the id, as when no race was given, means the way back leads to the farm.
        if (GameTableHelper.instance.getRow<RaceRow>(eTable.Race, m_backRaceId) is not { } race)
        {
            clickLobbyGo();
            return;
        }

        onClose();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceCountryMapWindowData
        {
            resourceId = eResource.UIRaceCountryMapWindow,
            eContinent = (eContinental)(GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, race.tournamentId)?.worldId ?? 0),
            raceId = race.id,
        });
    }

    /// <summary>The turns ended when another window hid this one.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Takes up the loop at the count where it stood.
        StartRoutine(coShowRank());
    }

    private IEnumerator coSetWorldAuto(UIRaceWorldMapWindowData map)
    {
        // Lets initialize return before the country window is opened.
        yield return null;
        setWorldAuto(map.worldId, map.tourId, map.raceId);
    }

    private IEnumerator coShowRank()
    {
        // A panel without riders calls cbNext at once. The wait keeps that from becoming endless
        // recursion when all are empty; the turns then just pass at this pace.
        yield return Wait.RealSeconds(TurnDelay);
        m_noRiders.SetActive(!m_worldRank.Any(static rank => rank.hasRiders));
        if (m_worldRankCount < m_worldRank.Length)
            m_worldRank[m_worldRankCount].setAniEnable(true);
    }
}
