/*
 * Opens the windows that lead to a race and checks what they let the player enter. The career
 * record decides which continents and races are open, so it is handed to the farm controller
 * before each test and filled with wins where one needs them. The duel depends on an online login
 * instead.
 */
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Unused;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class WorldMapTests : HorseFixture
{
    private static GameUIHelper windows => GameUIHelper.getInstance();

    private static RaceRecord Career => GameServer.getInstance().getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord.curRaceRecord;

    /// <summary>
    /// Tests write wins into this record through the server's database, and the windows read it
    /// from the controller, so both must refer to the same one.
    /// </summary>
    [SetUp]
    public void readCareer() => FarmHorseController.getInstance().raceRecord = Career;

    [Test]
    public void continentsOpenOneAfterTheOther()
    {
        // Wins the normal races with ids up to 400, which finishes North America and leaves South
        // America as the newest open continent.
        winAllBelow(401);
        open(new UIRaceWorldMapWindowData(), eResource.UIRaceWorldMapWindow);

        Assert.That(marks("Past"), Is.EqualTo(new[] { "NorthAmerica" }));
        Assert.That(marks("Last"), Is.EqualTo(new[] { "SouthAmerica" }));
        Assert.That(marks("Lock"), Is.EqualTo(new[] { "Europe", "Asia", "Oseania", "Africa" }));

        // The closed continent is tried first: once the country map is open, its absence could no
        // longer be shown.
        Host.Click("Europe");
        Host.Run(1f);
        Assert.That(windows.isExistWindow(eResource.UIRaceCountryMapWindow), Is.False, "closed");
        Host.Click("SouthAmerica");
        Host.Run(1f);
        Assert.That(windows.isExistWindow(eResource.UIRaceCountryMapWindow), Is.True);
    }

    [Test]
    public void aClosedRaceCannotBeEnteredFromTheList()
    {
        open(new UIGameWindowData(), eResource.UIRaceTournamentWindow);
        Host.Click("Country");
        Host.Run(1f);
        SceneObject[] races = [.. windows.getWindow<UIRaceTrackLengthWindow>(nameof(eResource.UIRaceTrackLengthWindow))!.Owner
            .GetComponentsInChildren<UIRaceTrackLengthScrollItem>().Select(static race => race.Owner)];
        Assert.That(races, Has.Length.EqualTo(5));

        // Again the closed race comes before the open one, whose start window would hide a wrong
        // opening. Without any win only the first of the five can be entered.
        races[1].GetComponent<UIRaceTrackLengthScrollItem>()!.onClick();
        Assert.That(windows.isExistWindow(eResource.UIRaceStartWindow), Is.False, "the race before was not won");
        races[0].GetComponent<UIRaceTrackLengthScrollItem>()!.onClick();
        Assert.That(windows.isExistWindow(eResource.UIRaceStartWindow), Is.True);
    }

    /// <summary>Nobody is there at first; the window waits, and shows who comes.</summary>
    [Test]
    public void aDuelFindsAnotherPlayer()
    {
        // Comes before the window, which looks for opponents online.
        PlayFabHelper.Instance.LoginWithGoogle("code", _ => { });
        Host.Run(1f);
        open(new UIGameWindowData(), eResource.UIRaceTournamentPvpWindow);
        SceneObject wait = windows.getWindow<UIRaceTournamentPvpWindow>(nameof(eResource.UIRaceTournamentPvpWindow))!.Owner.Tree().First(static part => part.Name == "Wait");
        Assert.That(wait.ActiveSelf, Is.True);

        // The sign for waiting goes away when somebody is found, within 20 seconds at most.
        Assert.That(Host.RunUntil(() => !wait.ActiveSelf, 20f), Is.True);
    }

    /// <summary>
    /// Writes one first place for each normal race below the id, with its reward already taken, and
    /// marks it as passed. The entry for North America is added whatever the id is.
    /// </summary>
    private static void winAllBelow(int raceId)
    {
        foreach (RaceRow row in GameTableHelper.instance.getTable<RaceTable>(eTable.Race).rows.Where(row => row.raceType == (int)eRaceMode.Normal && row.id < raceId))
        {
            var won = new Race(row.id) { isReceive = true };
            won.findRankingAndCreate(1).incCount();
            Career.raceList.Add(won);
            Career.setPassed(row.id);
        }

        Career.worldList.Add(new RaceRecord.World { worIdId = (int)eContinental.NorthAmerica });
    }

    /// <summary>
    /// Gives the window a second to build itself, since callers look for its parts right away.
    /// </summary>
    private void open(UIGameWindowData data, eResource window)
    {
        data.resourceId = window;
        windows.openGameWindow<UIWindow>(data);
        Host.Run(1f);
    }

    /// <summary>The continents that wear a mark.</summary>
    private string[] marks(string name) => [.. windows.getWindow<UIRaceWorldMapWindow>(nameof(eResource.UIRaceWorldMapWindow))!.Owner
        .GetComponentsInChildren<UIRaceWorldScrollItem>().Select(static item => item.Owner)
        .Where(item => item.Tree().Any(part => part.Name == name && part.ActiveInHierarchy)).Select(static item => item.Name)];
}
