/*
 * Opens game windows on a simulated farm and compares the ability numbers on their labels with
 * numbers worked out here. prepareHorses writes known stats and one talent into the horses and
 * returns the strings that a screen may tell; read turns the labels below a scene object into
 * strings of the same form. For that, findWhat takes the ability from a label's place in the tree:
 * in a radar, the last digit of the corner's name counts from 1 into RaceHorseStat.Abilities.
 * Horses are prepared before a window is opened, and the host runs before it is read.
 */
using System.Text.RegularExpressions;
using Engine.Canvas.Graphics;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Leagues;
using Fernhoof.Races;
using Fernhoof.Shop;
using Fernhoof.Training;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>How good a horse is, its talents included: the same on every screen at the same moment.</summary>
[SetCulture("")]
public partial class AbilitiesToldTests
{
    /// <summary>
    /// Each ability starts at 40 and ends at 50, so 10 points can be learnt; a talent comes on top
    /// of both.
    /// </summary>
    private const int Born = 40;
    private const int Most = 50;

    private FarmVisit m_farm = null!;

    [SetUp]
    public void visit() => m_farm = new FarmVisit();

    [TearDown]
    public void leave() => m_farm.Dispose();

    /// <summary>Other windows may lie over it in which the horse learns, or draws a talent anew.</summary>
    [TestCaseSource(nameof(screens))]
    public void everyScreenTellsTheSame(UIGameWindowData data, bool canChange)
    {
        // With these numbers Speed is 40 + 3 + 7 = 50 of 57, the other abilities are 43 of 50, and
        // the total is 5 * 43 + 7 = 222 of 257.
        HashSet<string> expected = prepareHorses(learnt: 3, talent: 7);
        string horse = ItemHelper.instance.getMyHorseAll()[0].uuid;
        // The cases are built before set-up has made a farm, so the uuid of a horse can only be
        // filled in here.
        if (data is UIHorseProfileWindowData page)
            page.horse_uuid = horse;
        if (data is UIHorseCreateWindowData introduction)
            introduction.horseUuid = horse;
        GameUIHelper windows = GameUIHelper.getInstance();
        UIWindow window = windows.openGameWindow<UIWindow>(data)!;
        m_farm.host.Run(0.5f);
        // A screen may tell fewer abilities than there are, or leave out the maximum, but no other
        // number. Without the check for emptiness, a screen on which read finds nothing would
        // pass, as an empty set is a subset of any set.
        Assert.That(read(window.Owner), Is.Not.Empty.And.SubsetOf(expected));
        if (!canChange)
            return;

        Templates.Register(typeof(SampleWindow).Assembly);
        windows.openWindow<SampleWindow>(new UIWindowData { name = "Cover", resPath = SampleWindow.Path });
        // The horses change while the cover is open. With 10 learnt each ability is at its most,
        // so the total is 259/259, and "Total 259" alone is accepted too. The window is not told
        // of the change here: it must show the new numbers once the cover is closed.
        expected = prepareHorses(learnt: Most - Born, talent: 9);
        windows.closeWindow("Cover");
        m_farm.host.Run(0.5f);
        Assert.That(read(window.Owner), Is.Not.Empty.And.SubsetOf(expected));
    }

    /// <summary>What is missing to the most can be given to it, talents or not.</summary>
    [Test]
    public void theTrainerOffersAllThatCanBeLearnt([Values(0, 7, 10)] int learnt)
    {
        // Having learnt 0, 7 or 10 leaves 10, 3 or 0 points to train, so the last case checks that
        // nothing more is offered at the top.
        prepareHorses(learnt, talent: 7);
        LocalMyHorse horse = ItemHelper.instance.getMyHorseAll()[0];
        var window = GameUIHelper.getInstance().openGameWindow<UITrainingStartWindow>(new UITrainingStartWindowData { resourceId = eResource.UITrainingStartWindow })!;
        foreach (UITrainingStartType type in window.Owner.GetComponentsInChildren<UITrainingStartType>())
        {
            // Asks for far more than is left, so that trainingStat comes back as the limit. Half
            // of the int range leaves room for adding to it without overflow.
            type.setTrainingStat(int.MaxValue / 2);
            Assert.That(type.trainingStat, Is.EqualTo(horse.countUntrained(type.m_trainingType)).And.EqualTo(Most - Born - learnt));
        }
    }

    /// <summary>Tired, in its gear, with the weight of an earlier win, and on the ground that it likes.</summary>
    [Test]
    public void theResultOfARaceTellsWhatItsEntryDid()
    {
        const int race = 203;
        prepareHorses(learnt: 3, talent: 7);
        // The request to enter names no horse, so each of the player's horses gets the penalty for
        // this race, and gets it before the race is entered.
        foreach (LocalMyHorse horse in ItemHelper.instance.getMyHorseAll())
            m_farm.server.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).addPenaltyPoint(horse.uuid, race, 6f);
        FarmHorseController.getInstance().requestRaceEnter(race, eRaceMode.Normal, eLeague.League1);
        m_farm.host.Run(1f);
        // What the start window tells is the measure for the result, so it is read before "Go"
        // leads on to the race.
        string[] before = read(GameUIHelper.getInstance().getWindow<UIRaceStartWindow>(nameof(eResource.UIRaceStartWindow))!.Owner);
        m_farm.click("Go");
        m_farm.click("Manual");
        Assert.That(m_farm.host.RunUntil(() => m_farm.host.CanTouch("Return"), 200f), "the race never ends");
        m_farm.host.Run(1f);
        m_farm.click("Return");

        SceneObject result = GameUIHelper.getInstance().getWindow<UIRaceResult2Window>(nameof(eResource.UIRaceResult2Window))!.Owner;
        // Only the part named "Mine" is read. The arrays must agree in order and form, and the
        // length of five keeps two empty readings from passing as equal.
        Assert.That(read(result.Tree().First(static part => part.Name == "Mine")), Is.EqualTo(before).And.Length.EqualTo(5));
    }

    /// <summary>
    /// Pairs the data of a window with whether its horses may change while it is covered; with
    /// false, the test ends after the first reading. The resource names the case, since two cases
    /// share UIHorseProfileWindowData.
    /// </summary>
    private static IEnumerable<TestCaseData> screens() => new (UIGameWindowData data, bool canChange)[]
    {
        (new UIHorseProfileWindowData { resourceId = eResource.UIHorseProfileWindow }, true),
        (new UIHorseProfileWindowData { resourceId = eResource.UITrainEndProfileWindow, profileMode = eProfileMode.TrainDone }, true),
        (new UIHorseRoomWindowData { resourceId = eResource.UIHorseRoomWindow, eTab = eHorseHouseTab.HorseHouse }, true),
        (new UIHorseProfileScrollWindowData { resourceId = eResource.UIHorseProfileScrollWindow, eProfileMode = eProfileMode.Race }, true),
        (new UITrainSelectWindowData { resourceId = eResource.UITrainingSelectWindow }, true),
        (new UITrainingStartWindowData { resourceId = eResource.UITrainingStartWindow }, true),
        (new UIRaceLeagueStartWindowData { resourceId = eResource.UIRaceLeagueStartWindow, raceId = 2001 }, true),
        (new UIHorseCreateWindowData { resourceId = eResource.UIHorseCreateWindow, isNamed = true }, false),
        (new UIShopWindowData { resourceId = eResource.UIShopWindow, eCategory = eShopCategory.Horse }, false),
    }.Select(static screen => new TestCaseData(screen.data, screen.canChange).SetArgDisplayNames($"{screen.data.resourceId}"));

    /// <summary>Makes all horses alike, and answers what may be told of them.</summary>
    private static HashSet<string> prepareHorses(int learnt, int talent)
    {
        // Goes through all known horses and not just the player's own, as horses on offer in the
        // shop are known without being owned. statMaxSave gets the room above the start, 50 - 40 =
        // 10, and not the maximum itself.
        foreach (LocalMyHorse horse in ItemHelper.instance.all.OfType<LocalMyHorse>())
        {
            (horse.stat, horse.statSave, horse.statMaxSave) = (all(Born + learnt), all(Born), all(Most - Born));
            (horse.condition, horse.preferTrack) = (60f, ePreferenceTrack.Road);
            (horse.potenSlot[0].buffType, horse.potenSlot[0].stat) = (eBuff.PotentialSpeed, talent);
            // A horse that is busy with something else keeps its event.
            if (horse.isIdle)
                horse.itemEvent = eItemEvent.Condition;
        }

        // The talent lies on Speed alone, so it counts once in the sum and once in the maximum.
        // The total may stand without its maximum only when both are equal; otherwise an empty
        // string fills the place, which read never yields.
        int sum = (5 * (Born + learnt)) + talent, most = (5 * Most) + talent;
        HashSet<string> told = [$"Total {sum}/{most}", sum == most ? $"Total {sum}" : ""];
        foreach (eTraining ability in RaceHorseStat.Abilities)
        {
            // The talent raises the value of Speed and its maximum alike, so the distance between
            // them stays what can still be learnt.
            int gift = ability == eTraining.Speed ? talent : 0;
            told.UnionWith([$"{ability} {Born + learnt + gift}", $"{ability} {Born + learnt + gift}/{Most + gift}"]);
        }

        return told;

        static RaceHorseStat all(float ability) => new(ability, ability, ability, ability, ability, 0f, ePreferencePosition.One);
    }

    /// <summary>What a screen tells about abilities, such as "Speed 50/57".</summary>
    private static string[] read(SceneObject screen) =>
    [
        .. screen.GetComponentsInChildren<Label>()
            .Select(static label => (what: findWhat(label.Owner), text: markup().Replace(label.Text ?? "", "")))
            .Where(static each => each.what is not null)
            .Select(static each => $"{each.what} {number().Match(each.text)}")
            .Distinct(),
    ];

    /// <summary>The ability that a number belongs to, in bars and around a radar; or that it is about all of them.</summary>
    private static string? findWhat(SceneObject label) => label switch
    {
        { Name: "Total" or "Standing" } => "Total",
        { Name: "Value", Parent: { Name: { Length: 5 } corner, Parent.Name: "Radar" } } => $"{RaceHorseStat.Abilities[corner[^1] - '1']}",
        { Name: "Value", Parent.Parent.Name: { } bar } when Enum.TryParse<eTraining>(bar, out _) => bar,
        _ => null,
    };

    /// <summary>
    /// Takes out tags and white space, so that "50 / 57" becomes "50/57" before the number is
    /// looked for.
    /// </summary>
    [GeneratedRegex("<[^>]*>|\\s")]
    private static partial Regex markup();

    /// <summary>
    /// Takes the number at the end of the text, with its maximum if there is one. Without a match
    /// the reading is the ability and a blank, which prepareHorses does not allow, so the test
    /// fails.
    /// </summary>
    [GeneratedRegex("[0-9]+(/[0-9]+)?$")]
    private static partial Regex number();
}
