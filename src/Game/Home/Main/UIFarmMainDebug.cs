using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>Helps to try things out on the farm. Players never see it.</summary>
public class UIFarmMainDebug : Component
{
    private const long Exp = 1000;
    private const int Supplies = 10;
    private const int ChestId = 8001;

    public void onAddExp()
    {
        if (GameServer.getInstance().request<S2C_AddHorseExp>(new C2S_AddHorseExp { exp = Exp }) is { isSuccess: true } s2c)
            GameMsgHelper.post(new SetHorseLevelExp(s2c.level));
    }

    /// <summary>A chest in the next free place.</summary>
    public void onAddBox()
    {
        if (GameServer.getInstance().request<S2C_DebugAddBox>(new C2S_DebugAddBox { boxId = ChestId }) is { isSuccess: true })
            reload();
    }

    /// <summary>Feed and horseshoes of all kinds.</summary>
    public void onAddItems()
    {
        List<int> ids = [.. GameTableHelper.instance.getTable<ItemTable>(eTable.Item).rows
            .Where(static row => row.parentsType == (int)eItem.Feed || (row.parentsType == (int)eItem.Equip && row.childType == (int)eEquip.Shoes)).Select(static row => row.id)];
        if (GameServer.getInstance().request<S2C_DebugAddItems>(new C2S_DebugAddItems { itemIds = ids, itemCount = Supplies }) is { isSuccess: true })
            reload();
    }

    public void onRaceInjuryEvent() => HorseEventHandler.instance.checkRaceInjuryEvent();

    public void onSelfPlayInjuryEvent() => HorseEventHandler.instance.checkSelfPlayInjuryEvent();

    /// <summary>The farm hears of everything when it is entered.</summary>
    private static void reload() => GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();

    protected override void OnWake()
    {
        base.OnWake();
        Owner.SetActive(Debugx.isActive);
    }

    internal static SceneObject build()
    {
        var debug = new UIFarmMainDebug();
        SceneObject panel = DebugButtons.build(("+1000 exp", debug.onAddExp), ("Chest", debug.onAddBox), ("Supplies", debug.onAddItems), ("Race injury", debug.onRaceInjuryEvent), ("Play injury", debug.onSelfPlayInjuryEvent));
        RectTransform rect = panel.Rect();
        rect.AnchoredPosition = new(24f, -296f);
        panel.Add(debug);

        // The farm's buttons come and go together; this stays away by itself.
        return Ui.group("DebugPlace", RectTransform.Fill(), panel);
    }
}
