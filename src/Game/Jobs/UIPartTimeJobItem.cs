/*
 * Shows one job on its card and starts it. initialize() takes the horse's level and the counts
 * from the server's answer, fills the texts and picks one of four states. A press on start, or an
 * ad watched to success, asks the server first; only when it agrees is the screen blocked and the
 * scene of the job loaded.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Farm;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>One kind of work: what it pays, and whether it can be done now.</summary>
public partial class UIPartTimeJobItem : Component
{
    public Label m_name = null!;
    public Label m_rewardExp = null!;
    public Label m_rewardGold = null!;
    public Label m_rewardGem = null!;

    // Each is seen in one state only.
    public SceneObject m_start = null!;
    public SceneObject m_showAd = null!;
    public SceneObject m_lock = null!;
    public SceneObject m_block = null!;

    public Label m_unlockLevel = null!;
    public Label m_playCount = null!;

    private ePartTimeJobId m_id = ePartTimeJobId.Washing;

    public void initialize(int horseLevel, LocalPartTimeJob job)
    {
        m_id = job.id;
        // m_id has already changed here; without a row in the table the texts and controls stay as
        // they were.
        if (GameTableHelper.instance.getRow<PartTimeJobRow>(eTable.PartTimeJob, (int)m_id) is not { } row)
            return;

        setName(row.nameId);
        setReward(row);
        checkStatus(horseLevel, job, row);
    }

    public void setName(int nameId) => m_name.Text = StringHelper.get(nameId);

    public void setReward(PartTimeJobRow row)
    {
        m_rewardExp.Text = StringHelper.get("job_plus", SystemHelper.toStr(row.rewardExp));
        m_rewardGold.Text = SystemHelper.toStr(row.rewardGold);
        m_rewardGem.Text = SystemHelper.toStr(row.rewardGem);
        // The label's parent is the group that reward() built, so icon and amount vanish together
        // when the job pays no gems.
        m_rewardGem.Owner.Parent!.SetActive(row.rewardGem > 0);
    }

    public void checkStatus(int horseLevel, LocalPartTimeJob job, PartTimeJobRow row)
    {
        // With needLevel 3 and dailyTimes 2, a horse of level 2 sees the lock. At level 3,
        // playCount 1 gives the start button, playCount 2 with showAdCount 0 gives the ad, and
        // showAdCount 1 gives the block.
        bool isLocked = horseLevel < row.needLevel, isLeft = job.playCount < row.dailyTimes, isAdLeft = job.showAdCount <= 0;
        m_lock.SetActive(isLocked);
        m_start.SetActive(!isLocked && isLeft);
        m_showAd.SetActive(!isLocked && !isLeft && isAdLeft);
        m_block.SetActive(!isLocked && !isLeft && !isAdLeft);
        m_unlockLevel.Text = StringHelper.get("label_need_horse_level", row.needLevel);
        setPlayCountText(job.playCount, row.dailyTimes);
    }

    public void setPlayCountText(int playCount, int dailyTimes) =>
        m_playCount.Text = StringHelper.get("job_start", playCount.ToString(CultureInfo.CurrentCulture), dailyTimes.ToString(CultureInfo.CurrentCulture));

    public void onStart() => requestStartPartTimeJob(isShowAd: false);

    /// <summary>Once more than usual, after a short break.</summary>
    public void onShowAd() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        // The ad may end after the card is gone; then nothing is requested.
        if (isSuccess && this.IsAlive())
            requestStartPartTimeJob(isShowAd: true);
    });

    public void requestStartPartTimeJob(bool isShowAd)
    {
        // A refusal leaves the card as it is, and the player can press again.
        if (GameServer.getInstance().request<S2C_StartPartTimeJob>(new C2S_StartPartTimeJob { id = m_id, isShowAd = isShowAd }) is not { isSuccess: true })
            return;

        // Laid before the load begins, so that a second press can't request the job again
        // meanwhile.
        GameMsgHelper.post(SetActiveSceneBlockMsg.lay(this));
        loadPartTimeJobScene();
    }

    public void loadPartTimeJobScene()
    {
        GameSceneHelper scenes = GameSceneHelper.getInstance();
        switch (m_id)
        {
            case ePartTimeJobId.HorseHoofChange:
                scenes.runLoader(eScene.Smithy);
                break;
            case ePartTimeJobId.HayChange:
                // The stall also serves newborn foals, so the case tells it to begin with the hay.
                scenes.loadStallScene("", eStallCase.HayReady);
                break;
            case ePartTimeJobId.Washing:
                scenes.runLoader(eScene.BathRoom);
                break;
        }
    }
}
