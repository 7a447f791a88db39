/*
 * Builds the window with one icon for each of RaceHorseStat.Abilities. They are all made here and
 * paired with their stat in m_icons; initialize later shows just the trained ones.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public partial class UITrainingActionWindow
{
    [Template("UI/Prefab/UITrainingActionWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UITrainingActionWindow();
        SceneObject row = Ui.row("Stats", RectTransform.BottomBar(92f, 20f, 20f, 22f), 18f, Anchor.Center);
        foreach (eTraining stat in RaceHorseStat.Abilities)
        {
            SceneObject icon = Ui.icon(stat.ToString(), new RectTransform { SizeDelta = new(84f) }, Ui.statLook(stat).icon).Owner;
            // With keepWorld false an icon takes its place from the row, not from where it stood
            // before.
            icon.SetParent(row, keepWorld: false);
            window.m_icons.Add((stat, icon));
        }

        return Ui.asWindow(window, Ui.window("UITrainingActionWindow", 620f, 220f, "", null,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 24f, 520f, 88f), StringHelper.get("training_goes"), out _), row));
    }
}
