using System.Collections;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Online;

namespace Fernhoof.Widgets;

/// <summary>
/// The game's usual box, with captions for its buttons. Asking for more room, it knows when a house can't grow any more.
/// With a present in it, taking it lets the gems fly to their counter.
/// </summary>
public partial class UIGameMsgBox : UIMsgBox
{
    private Label? m_txtLeftBtn;
    private Label? m_txtCenterBtn;
    private Label? m_txtRightBtn;
    private Label? m_txtLeftBtnDown;
    private Label? m_txtCenterBtnDown;
    private Label? m_txtRightBtnDown;

    /// <summary>The present.</summary>
    private Image? m_imgIcon;

    private UIInteractableButton? m_btnOk;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIMsgBoxData box)
            return;

        setLeftButton(box.left);
        setCenterButton(box.center);
        setRightButton(box.right);
        setLeftDownButton(box.leftDown);
        setCenterDownButton(box.centerDown);
        setRightDownButton(box.rightDown);
        if (!FarmHorseController.isNullInstance() && isFull(ItemHelper.instance.findBuildingWithId(box.uuid)))
            m_btnOk?.setInteractable(false);
    }

    // An empty caption leaves the usual one.
    public void setLeftButton(string caption) => setCaption(m_txtLeftBtn, caption);

    public void setCenterButton(string caption) => setCaption(m_txtCenterBtn, caption);

    public void setRightButton(string caption) => setCaption(m_txtRightBtn, caption);

    public void setLeftDownButton(string caption) => setCaption(m_txtLeftBtnDown, caption);

    public void setCenterDownButton(string caption) => setCaption(m_txtCenterBtnDown, caption);

    public void setRightDownButton(string caption) => setCaption(m_txtRightBtnDown, caption);

    /// <summary>Takes the present.</summary>
    public void onCoustomOk()
    {
        GameMsgHelper.post(new SetActiveSceneWaitMsg(true, ""));
        CoroutineHelper.start(requestGetPrssent());
    }

    private static void setCaption(Label? label, string caption)
    {
        if (label is not null && caption.Length > 0)
            label.Text = caption;
    }

    /// <summary>Every place is taken, and there can be no more.</summary>
    private static bool isFull(LocalBuilding? building) => (eFarmHouse?)building?.childType switch
    {
        eFarmHouse.HorseHouse => !ItemHelper.instance.checkHorseHouseMax(),
        eFarmHouse.FoalHouse => !ItemHelper.instance.checkFoalHouseMax(),
        _ => false,
    };

    private IEnumerator requestGetPrssent()
    {
        yield return null;
        GameServer.getInstance().requestCallback<S2C_GetPresent>(new C2S_GetPresent(), receive);
    }

    private void receive(S2C_GetPresent s2c)
    {
        GameMsgHelper.post(new SetActiveSceneWaitMsg(false, ""));
        if (!this.IsAlive())
            return;

        if (s2c.currencyItem is { } item)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)item.id), item, m_imgIcon?.Owner, true));
        onCenter();
    }
}
