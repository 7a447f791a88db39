/*
 * Runs the opening of one chest, from the request to the list of what was in it. When the window
 * has finished opening, it asks the server; messageGetBoxItems keeps the answer and starts the
 * state OpenChest. The end of the chest's animation starts coSplash, which goes on to TapCard, and
 * the card bundle's callback leads to Result. The three states come back here through the state
 * machine as loadChestModel, tapCard and result. m_boxItems has to be set before the first state,
 * as both the cards and the result read it.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A chest is opened: it drops in and bursts, its cards are turned one by one, and all of them are shown at the end.</summary>
public partial class UIOpenChestWindow : UIGameWindow
{
    private readonly UIOpenChestStateMachine m_stateMachine = new();
    private Graphic m_splash = null!;
    private UIOpenChestWindowCardBundle m_cardBundle = null!;
    private UIOpenChestWindowResult m_result = null!;
    private UIChestPicture m_chest = null!;
    private SceneObject m_rays = null!;
    private float m_splashSpeed = 3f;
    private int m_boxId;
    private eBoxOpenType m_openType;
    private List<ProtocolGetBoxItem.Data> m_boxItems = [];

    /// <summary>
    /// Null until the content of the chest has arrived. Other methods rely on this to tell a
    /// refused request, and to take in one answer and no more.
    /// </summary>
    public UIOpenChestStateMachine.eState? state =>
        m_stateMachine.getCurCase() is >= 0 and int key ? (UIOpenChestStateMachine.eState)key : null;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_stateMachine.initialize();
        m_cardBundle.initialize(allCardOpenCallback);
        m_result.initialize();
        if (data is UIOpenChestWindowData chest)
            (itemUuid, m_boxId, m_openType) = (chest.itemUuid, chest.boxId, chest.openType);
        // The horse is switched off while the window is there, and Dispose switches it on again.
        // The window may also be used without a farm, hence the check.
        if (!FarmEntityHelper.isNullInstance())
            FarmEntityHelper.instance.setEnableHorse(false);
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        if (state is not null)
            return;

        GameServer server = GameServer.getInstance();
        // The check of state below counts on the answer having gone through messageGetBoxItems by
        // the time this call returns.
        server.requestGetBoxItem(itemUuid, m_openType);
        // Refused: the player was told why, and there is nothing to see here.
        if (state is null)
            onClose();
        else
            server.requestProgressMission(eMission.OpenBox, 0, 0, isShowToast: true);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>Turns to the end at once, or leaves from there.</summary>
    public override void back()
    {
        if (state == UIOpenChestStateMachine.eState.Result)
            onClose();
        else if (state == UIOpenChestStateMachine.eState.TapCard)
            m_cardBundle.allCardOpen();
    }

    /// <summary>Whatever moved has stopped when another window hid this one: then the player sees at once what was in the chest.</summary>
    public override void resume(UIWindowData data)
    {
        // Has to be read before base.resume, which may show the window again.
        bool wasHidden = !Owner.ActiveSelf;
        base.resume(data);
        if (!wasHidden || state is null or UIOpenChestStateMachine.eState.Result)
            return;

        m_chest.clear();
        m_rays.SetActive(false);
        m_splash.Owner.SetActive(false);
        // Hidden directly and not through allCardOpen, which would set the state Result by its
        // callback as well. Once hidden, the bundle ignores any late call of allCardOpen.
        m_cardBundle.Owner.SetActive(false);
        setState(UIOpenChestStateMachine.eState.Result);
    }

    public void setState(UIOpenChestStateMachine.eState next) => m_stateMachine.setCase((int)next, this);

    public void loadChestModel()
    {
        // A chest that is already on view is not opened a second time.
        if (m_chest.chest is not null)
            return;

        m_chest.open(m_boxId, endChestModelOpenAnimation);
        // Set after open, since the chest has to exist to take the callback; if there is none, the
        // rays just stay as they are.
        m_chest.chest?.startOpenCallback = () =>
        {
            m_rays.Animate().Unscaled().ScaleTo(1.7f, 0.8f, Ease.Out);
            m_rays.Animate().Unscaled().ColorTo(Theme.Star.Lighter(0.5f), 0.5f);
        };
    }

    public void tapCard() => m_cardBundle.createCards(m_boxItems);

    public void result()
    {
        m_result.setData(m_boxId, m_boxItems);
        playSfx(eSfxId.SF_Box_result);
    }

    public override void Dispose(bool disposing)
    {
        if (disposing)
        {
            m_chest.clear();
            GameMsgHelper.post(new CheckFarmCoolTimeAlarmMsg());
            if (!FarmEntityHelper.isNullInstance())
                FarmEntityHelper.instance.setEnableHorse(true);
        }

        base.Dispose(disposing);
    }

    protected override void messageGetBoxItems(object? data)
    {
        // Another chest's content, while this one is on view.
        if (state is not null || data is not List<ProtocolGetBoxItem.Data> items)
            return;

        m_boxItems = items;
        setState(UIOpenChestStateMachine.eState.OpenChest);
    }

    protected override void OnUpdate() => m_stateMachine.update();

    private void endChestModelOpenAnimation() => StartRoutine(coSplash());

    private void allCardOpenCallback() => setState(UIOpenChestStateMachine.eState.Result);

    /// <summary>Light floods the screen; when it ebbs away, the cards lie there.</summary>
    private IEnumerator coSplash()
    {
        m_splash.Owner.SetActive(true);
        // The speed is in units a second, so 0 to 1 at 3 takes about a third of a second. Chest
        // and rays are exchanged for the cards at full white, where the change can't be seen.
        yield return CoroutineHelper.coChangeValue(0f, 1f, m_splashSpeed, setSplash, isScaledTime: false);
        m_chest.clear();
        m_rays.SetActive(false);
        setState(UIOpenChestStateMachine.eState.TapCard);
        yield return CoroutineHelper.coChangeValue(1f, 0f, m_splashSpeed, setSplash, isScaledTime: false);
        m_splash.Owner.SetActive(false);
    }

    private void setSplash(float alpha, bool isEnd) => m_splash.Color = Color.White.WithAlpha(alpha);
}
