/*
 * Plays part-time jobs with the pointer in a headless game and checks the gold and play count kept
 * by the server. WorkingDay starts a job from the farm's list and collects its reward, while
 * WorkingHand moves the tool frame by frame between the two. The tests cover two paid rounds in a
 * row, leaving halfway, copying the pointing hand, letting go of the tool outside the screen, and
 * asking to leave when the work is already done.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Hosting;
using Engine.Input;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Jobs;
using Fernhoof.Scenery;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

[Category("Slow")]
public class PartTimeJobTests
{
    /// <summary>
    /// The screen size is shared state, and the paid-job test changes it to 960 by 1160; without
    /// this reset later tests would inherit that size.
    /// </summary>
    [TearDown]
    public void restore() => Screen.Resize(1280, 720);

    /// <summary>
    /// The second time finds everything dirty again, and pays once more, also to who leaves by the back key. The window fills only
    /// the left half of the display then.
    /// </summary>
    [TestCase(ePartTimeJobId.HorseHoofChange, eScene.Smithy, 1.2f)]
    [TestCase(ePartTimeJobId.HayChange, eScene.Stall, 0.45f)]
    [TestCase(ePartTimeJobId.Washing, eScene.BathRoom, 0.25f)]
    public void aJobIsDoneByHandAndPaid(ePartTimeJobId job, eScene scene, float stroke)
    {
        using var day = new WorkingDay(horseLevel: 5);
        for (int round = 1; round <= 2; round++)
        {
            long gold = day.server.request<S2C_GetCurrency>(new C2S_GetCurrency()).gold;
            if (round == 2)
                Screen.Resize(960, 1160);
            day.start(job, scene);
            day.work(stroke);
            day.takeReward(isByKey: round == 2);

            int reward = GameTableHelper.instance.getRow<PartTimeJobRow>(eTable.PartTimeJob, (int)job)!.rewardGold;
            Assert.That(day.server.request<S2C_GetCurrency>(new C2S_GetCurrency()).gold, Is.EqualTo(gold + reward));
            Assert.That(day.server.getDB<FarmDB>(nameof(eDB.Farm)).getPartTimeJob(job).playCount, Is.EqualTo(round));
        }
    }

    [Test]
    public void whoLeavesInTheMiddleLosesNothing()
    {
        using var day = new WorkingDay(horseLevel: 1);
        day.start(ePartTimeJobId.HorseHoofChange, eScene.Smithy);
        day.host.Key(Key.Escape);
        Assert.That(day.host.RunUntil(() => day.host.CanTouch("Ok")), Is.True);
        day.host.Click("Ok");

        day.start(ePartTimeJobId.HorseHoofChange, eScene.Smithy);
        // A second start shows that the job is still on the list, and the count of zero that
        // leaving was not booked as a play.
        Assert.That(day.server.getDB<FarmDB>(nameof(eDB.Farm)).getPartTimeJob(ePartTimeJobId.HorseHoofChange).playCount, Is.Zero);
    }

    [Test]
    public void whoDoesWhatThePointingHandShowsPullsANail()
    {
        using var day = new WorkingDay(horseLevel: 1);
        day.start(ePartTimeJobId.HorseHoofChange, eScene.Smithy);
        Assert.That(day.host.RunUntil(() => day.host.World.FindComponent<UIClickHand>() is not null, 5f));
        SceneObject hand = day.host.World.FindComponent<UIClickHand>()!.Owner;
        var way = new List<Vector2>();
        // Its whole way once: it leaps back to begin again.
        for (int rounds = 0; rounds < 2; way.Add(TouchFinder.PointOn(hand)))
        {
            day.host.Frame();
            if (way.Count == 0 || Vector2.Distance(way[^1], TouchFinder.PointOn(hand)) < 100f)
                continue;
            if (++rounds == 1)
                way.Clear();
        }

        foreach (Vector2 place in way.SkipLast(1))
        {
            // The pointer is moved before it is pressed, so the press lands where the hand begins;
            // the later places are dragged through with the button held.
            InputState.Current.MoveTo(place);
            if (!InputState.Current.IsDown())
                InputState.Current.Press();
            day.host.Frame();
        }

        Assert.That(day.host.RunUntil(() => day.place.stepProgress > 0f, 2f), "the nail stays where it is");
    }

    [Test]
    public void aToolLetGoBesideTheWindowComesBack()
    {
        using var day = new WorkingDay(horseLevel: 1);
        day.start(ePartTimeJobId.HorseHoofChange, eScene.Smithy);
        while (!day.place.tool!.isPicking)
            WorkingHand.move(day.host, stroke: 1.2f, time: 0f);
        // This goes straight to the input, because WorkingHand keeps its own moves inside the
        // screen.
        InputState.Current.MoveTo(new(Screen.Width + 400f, Screen.Height / 2f));
        day.host.Frame();
        InputState.Current.Release();
        day.host.Frame();

        day.work(stroke: 1.2f);
    }

    [Test]
    public void whoIsDoneBeforeHeAnswersIsPaid()
    {
        using var day = new WorkingDay(horseLevel: 1);
        day.start(ePartTimeJobId.HorseHoofChange, eScene.Smithy);
        for (float time = 0f; WorldScene.instance()!.getCurState() < (int)eSmithyCase.Hammering || day.place.stepProgress < 1f; time += HeadlessHost.FrameSeconds)
            WorkingHand.move(day.host, stroke: 1.2f, time);
        InputState.Current.Release();
        // The work is complete but the scene has not yet reached Reward, so the question about
        // leaving is open while the state changes underneath it. Its late "Ok" must not cost the
        // player the reward.
        day.host.Key(Key.Escape);
        Assert.That(day.host.RunUntil(static () => WorldScene.instance()!.getCurState() == (int)eSmithyCase.Reward, 5f), Is.True);
        day.host.Click("Ok");

        day.takeReward(isByKey: false);
        Assert.That(day.server.getDB<FarmDB>(nameof(eDB.Farm)).getPartTimeJob(ePartTimeJobId.HorseHoofChange).playCount, Is.EqualTo(1));
    }
}
