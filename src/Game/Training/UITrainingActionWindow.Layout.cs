namespace Fernhoof;

public partial class UITrainingActionWindow
{
    [Template("UI/Prefab/UITrainingActionWindow")]
    private static SceneObject build()
    {
        var window = new UITrainingActionWindow();
        string[] icons = ["Stat_Speed", "Stat_Accel", "Stat_Gallop", "Stat_Endurance", "Stat_Balance"];
        SceneObject row = Ui.row("Stats", RectTransform.BottomBar(92f, 20f, 20f, 22f), 18f, Anchor.Center);
        for (int i = 0; i < icons.Length; i++)
        {
            SceneObject icon = Ui.icon(HorseStats.All[i].ToString(), new RectTransform { SizeDelta = new(84f) }, icons[i]).Owner;
            icon.SetParent(row, keepWorld: false);
            window.m_icons.Add((HorseStats.All[i], icon));
        }

        return Ui.asWindow(window, Ui.window("UITrainingActionWindow", 620f, 220f, "", null,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 24f, 520f, 88f), StringHelper.get("training_goes"), out _), row));
    }
}
