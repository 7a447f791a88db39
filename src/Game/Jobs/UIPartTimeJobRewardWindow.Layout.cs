/*
 * Builds the window at the end of a job: a ribbon with a text, the rewards in a row, and the
 * button that collects them. No close handler is given, so the player leaves by the button or by
 * back(), and both claim the reward. Amounts and text stay empty until initialize().
 */
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

public partial class UIPartTimeJobRewardWindow
{
    [Template("UI/Prefab/UIPartTimeJobRewardWindow")]
    private static SceneObject build()
    {
        // Not a target, so the confetti can spread over the whole window without taking the press
        // on the Receive button.
        var window = new UIPartTimeJobRewardWindow { m_confetti = new Confetti { IsTarget = false } };
        SceneObject tree = Ui.belowCurrencies(Ui.window("UIPartTimeJobRewardWindow", 680f, 480f, StringHelper.get("job_done"), null,
            Ui.box("Light", RectTransform.TopBar(130f, 36f, 36f, 62f), Theme.well(Theme.Warm),
                Ui.icon("Ribbon", RectTransform.At(Anchor.Left, 20f, 0f, 104f, 104f), "ribbon"),
                window.m_text = Ui.paragraph("Text", RectTransform.Fill(140f, 12f, 24f, 12f), "", 23f, align: Anchor.Left)),
            Ui.row("Rewards", RectTransform.TopBar(132f, 36f, 36f, 208f), 16f, Anchor.Center,
                reward("Exp", "IconExp", out window.m_exp), reward("Gold", "Gold", out window.m_gold), reward("Gem", "Cash", out window.m_gem)),
            Ui.button("Receive", RectTransform.At(Anchor.Bottom, 0f, 30f, 300f, 80f), StringHelper.get("label_collect"), window.onClick)));
        new SceneObject("Confetti", RectTransform.Fill()) { Components = [window.m_confetti] }.SetParent(tree, keepWorld: false);
        return Ui.asWindow(window, tree);
    }

    private static SceneObject reward(string name, string icon, out Reward reward)
    {
        SceneObject picture = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -10f, 70f, 70f), icon).Owner;
        Label value = Ui.label("Value", RectTransform.BottomBar(36f, 6f, 6f, 8f), "", 26f, weight: FontWeight.Black);
        // Picture and amount are kept as a pair: initialize() fills the amount, and the picture is
        // where the paid currency starts its flight.
        reward = new Reward(picture, value);
        return Ui.box(name, new RectTransform { SizeDelta = new(184f, 130f) }, Theme.Row, picture, value);
    }
}
