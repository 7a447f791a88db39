using System.Numerics;
using Engine.Input;
using Engine.Rendering;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What a rider does beside tapping: steer, hold the gallop, and know the others.</summary>
public class RidingTests
{
    private static RaceHorse mine => RaceHorseHelper.instance.getMyHorse()!;

    /// <summary>Metres from the axis of the oval, on a straight.</summary>
    private static float lane => MathF.Abs(mine.position.Z);

    [Test]
    public void theArrowsLeadTheHorseAsideAndTheRailHoldsIt()
    {
        using var race = new RiddenRace(change: static data => ((RaceSceneData.AiHorseData)data.horseDatas[2]).aiHorse.stat.speed += 60f);
        race.reach(eRaceCase.Run, 12f);
        float start = lane;
        hold(race, Key.D, 1f);
        Assert.That(lane - start, Is.LessThan(0.5f), "nobody is pushed away");

        // By now there are gaps.
        race.host.Run(4.5f);
        float before = lane;
        hold(race, Key.D, 2f);
        Assert.That(lane - before, Is.InRange(1.5f, 7f), "outwards, as far as there is room");

        hold(race, Key.Left, 2.9f);
        Assert.That(lane, Is.InRange(99.3f, before + 0.5f), "at the rail, not through it");
    }

    [Test]
    public void aRaceWaitsWhileItsRiderIsAtAnotherProgram()
    {
        using var race = new RiddenRace();
        race.reach(eRaceCase.Run, 12f);
        race.host.World.Leave();
        race.host.Run(1f);
        Vector3 before = mine.position;
        race.host.Run(5f);
        Assert.That(mine.position, Is.EqualTo(before));

        race.host.World.Return();
        race.host.Run(2f);
        Assert.That(Vector3.Distance(mine.position, before), Is.GreaterThan(5f), "it never goes on");
    }

    /// <summary>A slow disk would stop the picture, just when the first rings are to be met. Their hints are remembered all the same.</summary>
    [Test]
    public void nothingIsSavedFromTheFirstRingToTheFinish()
    {
        List<eRaceCase> saves = [];
        using var race = new RiddenRace(change: _ =>
            PreferenceStore.Current.Flushing += () => saves.Add((eRaceCase)(WorldScene.instance<RaceScene>()?.getCurState() ?? 0)));
        LocalServer.instance.getDB<RaceDB>(nameof(eDB.Race));
        race.reach(eRaceCase.Run, 12f);
        LocalServer.instance.getDB<RaceDB>(nameof(eDB.Race));
        race.reach(eRaceCase.Result, 150f);
        Assert.That(saves, Is.Not.Empty.And.All.Matches<eRaceCase>(static phase => phase is < eRaceCase.CountDown or > eRaceCase.Finish));
        Assert.That(PreferenceStore.Current.HasKey(PlayerPrefsKey.RaceTargetStartClickHand) && !PreferenceStore.Current.IsChanged);
    }

    /// <summary>The key is down since before the button came. The gauge runs dry under it; what taps earn later is used as soon as it is worth it.</summary>
    [Test]
    public void aHeldGallopGoesOnWhenTheGaugeFills()
    {
        using var race = new RiddenRace();
        InputState.Current.Press(Key.Shift);
        race.reach(eRaceCase.Run, 12f);
        race.host.Run(4f);
        RaceHorseHelper.instance.setMyHorseGallop(30f);
        Assert.That(race.host.RunUntil(static () => mine.GallopStatus == eHorseStatus.Normal && mine.getMyHorseStat().gallopGauge < 2f, 5f), "never runs dry");

        RaceHorseHelper.instance.setMyHorseGallop(15f);
        race.host.Run(0.2f);
        Assert.That(mine.GallopStatus, Is.EqualTo(eHorseStatus.Normal), "many short gallops lose a race");

        RaceHorseHelper.instance.setMyHorseGallop(20f);
        race.host.Run(0.2f);
        Assert.That(mine.GallopStatus, Is.EqualTo(eHorseStatus.Accel));
    }

    /// <summary>The chances before the next race are the player's, whatever his jockey can do.</summary>
    [TestCase(eGameWatchType.Manual, true)]
    [TestCase(eGameWatchType.Auto, false)]
    public void whoRodeWellIsKnownInTheNextRace(eGameWatchType control, bool isRemembered)
    {
        using var race = new RiddenRace(control);
        float before = riding();
        race.reach(eRaceCase.Run, 12f);
        InputState.Current.Press(Key.Shift);
        RaceHorseHelper.instance.setMyHorseGallop(100f);
        race.reach(eRaceCase.Result, 150f);
        race.host.Run(4f);
        Assert.That(riding(), isRemembered ? Is.Positive.And.Not.EqualTo(before) : Is.EqualTo(before));

        static float riding() => LocalServer.instance.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).riding.share;
    }

    /// <summary>
    /// The board shows the cap of each, and who looks for it must not find another one's silks. Only the player's jockey, on
    /// number 3, rides in his own, here those of number 1, who takes what is free.
    /// </summary>
    [Test]
    public void everybodyRidesInTheColoursOfHisCapButThePlayer()
    {
        using var race = new RiddenRace(change: static data =>
        {
            ItemEquipRow jockey = GameTableHelper.instance.getTable<ItemEquipTable>(eTable.ItemEquip).rows.First(static row => row.parentsType == (int)eItem.Npc);
            data.horseDatas.ForEach(horse => ((RaceSceneData.AiHorseData)horse).aiHorse.equipItems.Add(new LocalBaseItem { id = jockey.id }));
        });

        Vector3[] caps = paint("Cap");
        Assert.That(caps, Is.Unique);
        (caps[0], caps[2]) = (caps[2], caps[0]);
        Assert.That(paint("Silks"), Is.EqualTo(caps));

        static Vector3[] paint(string name) => [.. RaceHorseHelper.instance.getHorses().Select(horse =>
        {
            ModelRenderer model = horse.horseModel!.GetComponent<ModelRenderer>()!;
            return model.Paint[model.Model.FindPaint(name)].AsVector3();
        })];
    }

    /// <summary>A front runner is at home at the head of the field, a closer is not.</summary>
    [TestCase(ePreferencePosition.One, true)]
    [TestCase(ePreferencePosition.Four, false)]
    public void aLeaderIsAtHomeOnlyIfItLikesToLead(ePreferencePosition style, bool isAtHome)
    {
        using var race = new RiddenRace(change: data =>
        {
            RaceHorseStat stat = ((RaceSceneData.AiHorseData)data.horseDatas[2]).aiHorse.stat;
            (stat.speed, stat.prefer) = (stat.speed + 60f, style);
        });
        race.reach(eRaceCase.Run, 12f);
        race.host.Run(30f);

        Assert.That(RaceHorseHelper.instance.isInMyPreferencePositionField(), Is.EqualTo(isAtHome));
    }

    private static void hold(RiddenRace race, Key key, float seconds)
    {
        InputState.Current.Press(key);
        race.host.Run(seconds);
        InputState.Current.Release(key);
        race.host.Run(0.5f);
    }
}
