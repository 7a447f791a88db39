/*
 * Brings a headless game to the farm with the part-time job list open, and offers the steps of one
 * job, to be called in the order start, work, takeReward. The constructor passes the narrative,
 * marks lessons and gifts as done, sets the current horse's level and loads the farm again with
 * the list. takeReward ends on the farm, so another job can be started in the same day.
 * WorkingHand does the actual moving.
 */
using Engine.Hosting;
using Engine.Input;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Jobs;
using Fernhoof.Missions;
using Fernhoof.Rewards;
using Fernhoof.Scenery;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>A player on the farm who works with nothing but the pointer.</summary>
public sealed class WorkingDay : IDisposable
{
    private readonly StartedGame m_game = new(new MemoryPreferenceStore());

    public WorkingDay(int horseLevel)
    {
        m_game.reach(nameof(eScene.Narrative));
        // An old hand needs no lessons.
        server.getDB<UserDB>(nameof(eDB.User)).addTutorialStatus((eTutorialType)(-1));
        UIScene.instance<UINarrativeScene>()!.onSkip();
        Assert.That(m_game.reach("Farm_UI", 20f));
        host.Run(2f);
        server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!.levelExp.level = horseLevel;

        // As if today's gifts had been taken: else their windows lie over the list.
        server.request<S2C_GetQuestStatus>(new C2S_GetQuestStatus()).dailyRewards.setNextIndex();
        // A reward with status Possible has to exist here, since the result of the search is used
        // without a check.
        server.requestGetLoginRewardStatus(static s2c => s2c.loginRewards.findRewardByStatus(eReceiveStatus.Possible)!.receiveStatus = eReceiveStatus.Complete);
        server.requestGetPlayFarmAndLoadFarmScene(eResource.UIPartTimeJobWindow);
        Assert.That(host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIPartTimeJobWindow), 20f));
    }

    public HeadlessHost host => m_game.host;

    public GameServer server => GameServer.getInstance();

    public string[] scenes => m_game.scenes;

    /// <summary>
    /// Looked up again at each use, so it follows a change of scene; it has a value only while a
    /// job's scene is the current one.
    /// </summary>
    public IJobPlace place => WorldScene.instance<IJobPlace>()!;

    /// <summary>Begins a job from the list on the farm.</summary>
    public void start(ePartTimeJobId job, eScene scene)
    {
        string button = $"Job{(int)job}/Start";
        Assert.That(host.RunUntil(() => host.CanTouch(button), 20f), Is.True, $"{job} can't be started");
        host.Click(button);
        Assert.That(m_game.reach(scene.ToString(), 20f), $"{scene} is never reached");
        // The scene's name shows up before the scene can be used, so this also waits for the
        // loader to finish and the tool to exist.
        Assert.That(host.RunUntil(() => !UISceneLoader.IsLoading && place.tool is not null, 10f));
        host.Run(1.5f);
    }

    /// <summary>Until the job is done.</summary>
    public void work(float stroke, float atMostSeconds = 90f)
    {
        // Time sets the phase of the swing and advances by one frame per move. A move that takes
        // the tool plays three frames, so the limit is slightly looser than real game time.
        for (float time = 0f; !isDone && time < atMostSeconds; time += HeadlessHost.FrameSeconds)
            WorkingHand.move(host, stroke, time);

        InputState.Current.Release();
        Assert.That(isDone, Is.True, $"the job hangs in step {WorldScene.instance()!.getCurState()} at {place.stepProgress:P0}");
    }

    /// <summary>Takes the reward and waits for the farm.</summary>
    public void takeReward(bool isByKey)
    {
        Assert.That(host.RunUntil(() => host.CanTouch("Receive")), Is.True);
        host.Run(0.5f);
        if (isByKey)
            host.Key(Key.Escape);
        else
            host.Click("Receive");
        Assert.That(m_game.reach("Farm_UI", 20f), Is.True);
    }

    public void Dispose() => m_game.Dispose();

    private bool isDone => GameUIHelper.getInstance().isExistWindow(eResource.UIPartTimeJobRewardWindow);
}
