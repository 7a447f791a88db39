using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>What all windows after a race share: the player's place, its crowns, and the way to the farm.</summary>
public abstract partial class UIRaceResultBaseWindow : UIGameWindow
{
    // A way out that leads nowhere lets the player try again after these seconds.
    private const float LeaveTime = 4f;

    protected StateAnimator m_gradeAnimator = null!;
    protected UITop m_top = null!;
    protected MyRanking m_myRanking = null!;
    protected int m_myHorseLevel;
    protected int m_myHorseRanking;
    protected string m_myHorseUuid = "";
    protected int m_raceId;
    protected UIRaceResultCrown? m_raceResultCrown;

    public enum eGradeMotion
    {
        ResultGrade123,
        ResultGradeothes,
    }

    /// <summary>What follows the window.</summary>
    public virtual void onResult2()
    {
    }

    public virtual void onNext()
    {
        GameResourceHelper.getInstance().ClearChildren();
        leave(setNext);
    }

    /// <summary>Whoever is not among the first three is sent home kindly.</summary>
    protected void playFanfare() => GameSoundHelper.post(m_myHorseRanking is > 0 and <= 3 ? eSfxId.Race_Result_sound : eSfxId.Race_Result_kind);

    public void setMyHorse(RaceRanking.FinalRanking entry, int ranking, string horseName)
    {
        m_myHorseRanking = ranking;
        m_myRanking.raceTime.Text = StringHelper.getRaceTime(entry.raceTime);
        m_myRanking.ranking.Text = StringHelper.getBigRanking(ranking);
        m_myRanking.horseName.Text = horseName;
        setGradeMotion(ranking);
    }

    public void setGradeMotion(int ranking) =>
        m_gradeAnimator.Play((ranking <= 3 ? eGradeMotion.ResultGrade123 : eGradeMotion.ResultGradeothes).ToString());

    /// <summary>Shows the crowns of this place; false when there is nothing to show, or it is shown already.</summary>
    public bool loadRaceResultCrown(int ranking)
    {
        if (RaceCourse.isSpin || m_raceResultCrown is not null || m_myRanking.raceResultCrownParent is not { } parent
            || GameResourceHelper.getInstance().instantateNotPool<UIRaceResultCrown>((int)eResource.UIRaceResultCrown) is not { } crown)
        {
            return false;
        }

        UIHelper.setParent(parent, crown, SetParentOption.notFullAndReset());
        crown.initialize(ranking);
        m_raceResultCrown = crown;
        return true;
    }

    protected static void setNext() =>
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();

    /// <summary>
    /// Goes on to another scene; a second press has no effect meanwhile. If nothing comes of it, the player can press again.
    /// </summary>
    protected void leave(Action goOn)
    {
        setActiveBlock(true);
        goOn();
        // On the shared host, which ends with this scene: the window itself may be closed already.
        CoroutineHelper.instance.After(LeaveTime, () =>
        {
            if (this.IsAlive())
                setActiveBlock(false);
        });
    }

    /// <summary>Lets a number run up to its value.</summary>
    protected static void countUp(Label label, long value, Func<long, string> write, float delay = 0f)
    {
        label.Text = write(0);
        label.Animate().Wait(delay).Then().Run(share => label.Text = write((long)(value * (double)share)), 0.9f, Ease.Out);
    }

    protected static string writeCount(long count) => StringHelper.toCount(count, isDigit: true);

    /// <summary>The line that praises the player's horse.</summary>
    public sealed class MyRanking
    {
        public Label horseName = null!;
        public Label ranking = null!;
        public Label raceTime = null!;
        public SceneObject? raceResultCrownParent;
    }
}
