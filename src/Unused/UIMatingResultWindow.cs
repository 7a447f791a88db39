/*
 * Shows a mare in foal and leads on to the birth. initialize fills in kinds, prediction and
 * portrait, then picks the waiting or the ready state from the end time; coWait writes the time
 * left and switches to ready when it runs out. onBorn asks the server for the foal and loads the
 * stall scene where it is named. onImmediatelyBorn has the server end the wait first and then
 * takes the same way.
 */
using System.Collections;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Jobs;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A mare in foal: what the foal may be, and how long until it comes.</summary>
public partial class UIMatingResultWindow : UIGameWindow
{
    private SceneObject m_coolTime = null!;
    private Label m_lastTime = null!;

    /// <summary>Shown once the time has come.</summary>
    private SceneObject m_endCoolTime = null!;

    private Label m_kind = null!;
    private UIMatingPredictionGrade m_prediction = null!;
    private UIHorsePortrait m_portrait = null!;
    private string m_myHorseUuid = "";

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var result = (UIMatingResultWindowData)data;
        m_myHorseUuid = result.myHorseUuid;
        m_kind.Text = StringHelper.getHorseKindName(result.myHorseKindId);
        // Parents of one kind show its name once; a stud of another kind gets a second line.
        if (result.studHorseKindId != result.myHorseKindId)
            m_kind.Text += "\n" + StringHelper.getHorseKindName(result.studHorseKindId);
        m_prediction.setProbability(result.myHorseGrade, result.studHorseGrade);
        m_portrait.show(m_myHorseUuid, eProfileMode.Mate);
        bool isWaiting = TimeHelper.isCoolTime(result.coolTime);
        setWaiting(isWaiting);
        if (isWaiting)
            StartRoutine(coWait(result.coolTime));
    }

    public void onBorn()
    {
        if (GameServer.getInstance().request<S2C_SetMatingBornHorse>(new C2S_SetMatingBornHorse { horseUuid = m_myHorseUuid }) is { isSuccess: true })
            GameSceneHelper.getInstance().loadStallScene(m_myHorseUuid, eStallCase.FoalNaming);
    }

    /// <summary>
    /// The order matters: the birth is asked for only after the server has ended the wait. An
    /// answer without an item posts no change of currency.
    /// </summary>
    public void onImmediatelyBorn()
    {
        if (GameServer.getInstance().request<S2C_EndMatingCoolTime>(new C2S_EndMatingCoolTime()) is not { isSuccess: true } answer)
            return;

        if (answer.item is { } paid)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)paid.id), paid, null, true));
        onBorn();
    }

    private void setWaiting(bool isWaiting)
    {
        m_coolTime.SetActive(isWaiting);
        m_endCoolTime.SetActive(!isWaiting);
    }

    private IEnumerator coWait(long end)
    {
        // The time left is worked out from the end on each pass, so late frames do not add up to
        // an error. At 0 or below the loop ends.
        while (TimeHelper.getRemainSecond(end) is > 0 and var left)
        {
            TimeHelper.secondToTime((int)left, out int hours, out int minutes, out int seconds);
            m_lastTime.Text = StringHelper.toCoolTime(hours, minutes, seconds);
            yield return Wait.Seconds(1f);
        }

        setWaiting(false);
    }
}
