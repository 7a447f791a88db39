namespace Fernhoof;

/// <summary>The game's usual box. Asking for more room, it knows when a house can't grow any more.</summary>
public partial class UIGameMsgBox : UIMsgBox
{
    private UIInteractableButton m_btnOk = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIMsgBoxData box)
            return;

        if (box.left.Length > 0)
            setCancelText(box.left);
        if (box.center.Length > 0)
            setCenterText(box.center);
        if (box.right.Length > 0)
            setOkText(box.right);
        if (isFull(ItemHelper.instance.findBuildingWithId(box.uuid)))
            m_btnOk.setInteractable(false);
    }

    /// <summary>Every place is taken, and there can be no more.</summary>
    private static bool isFull(LocalBuilding? building) => (eFarmHouse?)building?.childType switch
    {
        eFarmHouse.HorseHouse => !ItemHelper.instance.checkHorseHouseMax(),
        eFarmHouse.FoalHouse => !ItemHelper.instance.checkFoalHouseMax(),
        _ => false,
    };
}
