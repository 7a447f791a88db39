/*
 * Offers two ways to cure the horse, both settled by the server. initialize keeps the event and
 * the place for the countdown and fills in time and price; requestStartCure begins the slow
 * treatment, while onUseItem asks for its end at once and hands over onClose as callback.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>The horse that the player goes about with is hurt or ill: a treatment costs time, a medicine money.</summary>
public partial class UICureWindow : UIGameWindow
{
    private Label m_showAdText = null!;
    private Label m_useItemText = null!;
    private Image m_useItemIcon = null!;
    private UIInteractableButton m_showAdButton = null!;
    private eItemEvent m_horseEvent;
    private SceneObject? m_hudPositionDummy;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var cure = (UICureWindowData)data;
        (m_horseEvent, m_hudPositionDummy) = (cure.horseEvent, cure.hudPositionDummy);
        m_showAdButton.setInteractable(cure.isEnableShowAd);
        // An event without an injury or disease row leaves time and price unset, though the
        // treatment button has already been switched on or off.
        if (GameTableHelper.instance.getHorseEventTypeRow(m_horseEvent) is not HorseEventInjuryDiseaseRow row)
            return;

        // A cureCoolTime of 5400 seconds becomes 1 hour, 30 minutes and 0 seconds.
        TimeHelper.secondToTime(row.cureCoolTime, out int hours, out int minutes, out int seconds);
        m_showAdText.Text = StringHelper.toCoolTime(hours, minutes, seconds);
        m_useItemText.Text = StringHelper.getCommaInt(row.cureCurrencyValue);
        m_useItemIcon.Sprite = GameResourceHelper.getInstance().getSprite(row.cureCurrencyType);
    }

    public void onShowAd() => requestStartCure();

    public void onUseItem() => GameServer.getInstance().requestEndCure(m_horseEvent, isUseItem: true, onClose);

    public void requestStartCure()
    {
        // Without a successful answer the window stays open and nothing else changes.
        if (GameServer.getInstance().request<S2C_StartCure>(new C2S_StartCure()) is not { isSuccess: true } answer)
            return;

        UIHelper.instance.closePanel(nameof(eResource.UIHorseEventIcon));
        // Counts down the time from the server's answer, not the one shown from the table.
        UIHorseCureCoolTime.open(m_horseEvent, answer.coolTime, m_hudPositionDummy);
        onClose();
    }
}
