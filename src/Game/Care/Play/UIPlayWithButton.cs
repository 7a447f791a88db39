using System.Collections;
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>Asks the horse for one trick. After it the horse rests for a while, which can be cut short.</summary>
public class UIPlayWithButton : Component
{
    // The player sees the trick before its reward.
    private const float TrickTime = 2.5f;

    public ePlayWithId m_playWithId = ePlayWithId.Acceleration;
    public UIInteractableButton m_runButton = null!;
    public Label m_playWithName = null!;
    public UICoolTime m_coolTimeText = null!;

    private int m_showAdCount;
    private long m_coolTime;

    public ePlayWithId playWithId => m_playWithId;

    public void initialize(LocalPlayWith? playWith)
    {
        m_playWithName.Text = StringHelper.get(m_playWithId);
        if (playWith is not null)
            set(playWith);
    }

    public void set(LocalPlayWith playWith)
    {
        m_showAdCount = playWith.showAdCount;
        m_coolTime = playWith.coolTime;
        bool isRunning = TimeHelper.isCoolTime(m_coolTime);
        m_coolTimeText.Owner.SetActive(isRunning);
        m_runButton.setInteractable(true);
        if (isRunning)
            m_coolTimeText.start(m_coolTime, endCoolTime, formatter: static (_, minutes, seconds) => string.Format(CultureInfo.InvariantCulture, "{0:00}:{1:00}", minutes, seconds));
    }

    public void endCoolTime() => m_coolTimeText.Owner.SetActive(false);

    public void onRun()
    {
        if (TimeHelper.isCoolTime(m_coolTime))
            openResetCoolTimeWindow();
        else
            requestRunPlayWith();
    }

    private void openResetCoolTimeWindow() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIPlayWithResetCoolTimeWindowData
    {
        resourceId = eResource.UIPlayWithResetCoolTimeWindow,
        playWithId = m_playWithId,
        showAdCount = m_showAdCount,
        coolTime = m_coolTime,
        callback = set,
    });

    private void requestRunPlayWith()
    {
        if (GameServer.getInstance().request<S2C_RunPlayWith>(new C2S_RunPlayWith { playWithId = m_playWithId }) is not { isSuccess: true } answer)
            return;

        if (GameTableHelper.instance.getRow<PlayWithRow>(eTable.PlayWith, (int)m_playWithId) is { } row)
        {
            if (answer.isRefuse)
                refuse(answer, row);
            else
                play(row, answer);
        }

        set(answer.playWith);
    }

    private static void refuse(S2C_RunPlayWith answer, PlayWithRow row)
    {
        FarmEntityHelper farm = FarmEntityHelper.instance;
        farm.crossFade(eHorseAnimation.HeadShake, eHorseAnimation.Idle, isFoal: false);
        // Another one has come while the chosen horse is away.
        string name = ItemHelper.instance.findSelectHorseByUuid(farm.findCurrentHorse()?.horseUuid)?.name ?? answer.horseName;
        string text = StringHelper.get("play_refuse", name, answer.playWith.refuseCount, row.maxTryCount);
        GameMsgHelper.post(new SetInstanceNoticeMsg(text));
    }

    private void play(PlayWithRow row, S2C_RunPlayWith answer)
    {
        FarmEntityHelper farm = FarmEntityHelper.instance;
        if (m_playWithId == ePlayWithId.Acceleration)
            farm.accelerationMove(row.animationId, 1f, isFoal: false, () => farm.crossFade(eHorseAnimation.Idle, isFoal: false));
        else
            farm.crossFade(row.animationId, eHorseAnimation.Idle, isFoal: false);
        // Not on this button: who has seen enough closes the window before the trick is over.
        if (!HorseEventHandler.isNullInstance())
            HorseEventHandler.instance.StartRoutine(coThank(answer.horseUuid));
    }

    private static IEnumerator coThank(string horseUuid)
    {
        yield return Wait.Seconds(TrickTime);
        // A horse that was called meanwhile is on its way. The window that waits for it would hide this box, and not the farm below.
        yield return Wait.While(static () => UIScene.instance() is { isBlocked: true });
        HorseEventHandler.instance.fulfil(eItemEvent.Play, horseUuid);
    }
}
