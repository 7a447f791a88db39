/*
 * Builds the tree of the result window with its row of reward chips, and hands their parts to a
 * Reward, through which the window fills and hides them later. The box and the notice about a full
 * house start hidden; the other chips are switched by Reward.set.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceNormalResultWindow
{
    [Template("UI/Prefab/UIRaceNormalResultWindow")]
    private static SceneObject build()
    {
        var window = new UIRaceNormalResultWindow();
        var reward = window.m_reward = new Reward();
        // The icons of gold and cash pass through locals because an out argument must have exactly
        // the type of its target, and Reward keeps these two as SceneObject.
        SceneObject gold = chip("Gold", "Gold", out Image goldIcon, out reward.goldValue);
        SceneObject cash = chip("Cash", "Cash", out Image cashIcon, out reward.cashValue);
        SceneObject exp = chip("Exp", "IconExp", out _, out reward.expValue);
        SceneObject box = chip("Box", null, out reward.boxIcon, out reward.boxCount);
        (reward.goldObj, reward.goldIcon) = (gold, goldIcon);
        (reward.cashObj, reward.cashIcon) = (cash, cashIcon);
        (reward.expObj, reward.boxObj) = (exp, box);
        box.SetActive(false);
        Label waits = Ui.bold("Text", RectTransform.Fill(18f, 4f, 18f, 6f), StringHelper.get("race_chest_no_place"), 20f);
        waits.Wraps = true;
        reward.chestWaits = Ui.box("ChestWaits", new RectTransform { SizeDelta = new(400f, 72f) }, Theme.Toast with { Radius = 24f }, waits);
        reward.chestWaits.SetActive(false);
        SceneObject rewards = Ui.row("Rewards", RectTransform.At(Anchor.BottomLeft, 24f, 18f, 920f, 74f), 10f, Anchor.Left, gold, cash, exp, box, reward.chestWaits);
        UIInteractableButton back = buildReturn("race_continue", window.back);
        window.m_btnReturn = back;
        return window.buildScreen("NormalResult", rewards, back);
    }

    /// <summary>
    /// Builds one chip, with the icon at the left and an empty value beside it. A null sprite
    /// leaves the picture for later, as setBox does.
    /// </summary>
    private static SceneObject chip(string name, string? sprite, out Image icon, out Label value)
    {
        icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 56f, 56f), sprite);
        value = Ui.bold("Value", RectTransform.Fill(68f, 2f, 10f, 4f), "", 27f, align: Anchor.Left);
        return Ui.box(name, new RectTransform { SizeDelta = new(156f, 72f) }, Theme.Toast with { Radius = 24f }, icon, value);
    }
}
