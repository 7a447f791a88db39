using Engine.Canvas;
using Engine.Hosting;
using Engine.Input;
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Jobs;
using Fernhoof.Scenery;
using MurvexHelper;

namespace Fernhoof.Tests;

[Category("Slow")]
public class PartTimeJobTests
{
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
        Assert.That(day.server.getDB<FarmDB>(nameof(eDB.Farm)).getPartTimeJob(ePartTimeJobId.HorseHoofChange).playCount, Is.Zero);
    }

    [Test]
    public void whoIsDoneBeforeHeAnswersIsPaid()
    {
        using var day = new WorkingDay(horseLevel: 1);
        day.start(ePartTimeJobId.HorseHoofChange, eScene.Smithy);
        for (float time = 0f; WorldScene.instance()!.getCurState() < (int)eSmithyCase.Hammering || day.place.stepProgress < 1f; time += HeadlessHost.FrameSeconds)
            WorkingHand.move(day.host, stroke: 1.2f, time);
        InputState.Current.Release();
        day.host.Key(Key.Escape);
        Assert.That(day.host.RunUntil(static () => WorldScene.instance()!.getCurState() == (int)eSmithyCase.Reward, 5f), Is.True);
        day.host.Click("Ok");

        day.takeReward(isByKey: false);
        Assert.That(day.server.getDB<FarmDB>(nameof(eDB.Farm)).getPartTimeJob(ePartTimeJobId.HorseHoofChange).playCount, Is.EqualTo(1));
    }
}
