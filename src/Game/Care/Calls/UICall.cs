/*
 * Lets the player call the horse for stroking, with the counts taken from the server's answers.
 * Enabling the component fetches them, and setCallCount stores them and redraws label and button.
 * A click spends a free call at once or, when those are used up, offers an ad first. A successful
 * call hides m_menu, begins FarmPause and has the horse moved before openCallWindow runs; resume
 * undoes the hiding and the pause.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>Calls the horse to be stroked: a few times a day, and a few times more after a short break.</summary>
public class UICall : Component
{
    /// <summary>Hidden while the horse is with the player.</summary>
    public SceneObject m_menu = null!;

    public Label m_text = null!;
    public UIInteractableButton m_button = null!;

    private int m_dailyCallCount;
    private int m_onceMoreAdCallCount;

    private static CallRow? row => GameTableHelper.instance.getRow<CallRow>(eTable.Call, 1);

    public void initialize() => requestGetCall();

    public void requestGetCall()
    {
        if (GameServer.getInstance().request<S2C_GetCall>(new C2S_GetCall()) is { isSuccess: true } answer)
            setCallCount(answer.dailyCallCount, answer.onceMoreAdCallCount);
    }

    public void setCallCount(int daily, int adCount)
    {
        (m_dailyCallCount, m_onceMoreAdCallCount) = (daily, adCount);
        if (row is not { } limit)
            return;

        bool isFree = daily < limit.dailyCount;
        // The text gets the calls already used, not those left: with a limit of 3 and 1 used it
        // receives 1 and 3.
        m_text.Text = isFree ? StringHelper.get("call_left", daily, limit.dailyCount) : StringHelper.get(eString.Call);
        m_button.setInteractable(FarmEntityHelper.isAnyHome && (isFree || adCount < limit.onceMoreAdCount));
    }

    public void onClick()
    {
        if (row is not { } limit)
            return;

        if (m_dailyCallCount < limit.dailyCount)
            requestCall(isShowAd: false);
        else if (m_onceMoreAdCallCount < limit.onceMoreAdCount)
            GameUIHelper.getInstance().openOkCancelMsgBox(eString.Information, eString.OnceMoreAdShow, showAd);
    }

    public void requestCall(bool isShowAd)
    {
        if (GameServer.getInstance().request<S2C_Call>(new C2S_Call { isShowAd = isShowAd }) is not { isSuccess: true } answer)
            return;

        setCallCount(answer.dailyCallCount, answer.onceMoreAdCallCount);
        m_menu.SetActive(false);
        FarmPause.begin();
        GameMsgHelper.post(new MoveHorseToFeedPositionMsg(openCallWindow));
    }

    public void openCallWindow()
    {
        // A window that did not open has no destroyCallback to run, so resume is called here;
        // otherwise the farm would stay paused and the menu hidden.
        if (GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData { resourceId = eResource.UICallWindow, destroyCallback = resume }) is null)
            resume();
    }

    protected override void OnEnabled() => initialize();

    private void showAd() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        // The ad may end after this component is gone, and then no call is requested.
        if (isSuccess && this.IsAlive())
            requestCall(isShowAd: true);
    });

    private void resume()
    {
        FarmPause.end();
        if (m_menu.IsAlive())
            m_menu.SetActive(true);
    }
}
