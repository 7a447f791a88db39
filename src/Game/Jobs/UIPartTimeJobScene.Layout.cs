/*
 * Assembles the screen that the jobs share and stores its parts in the fields of the given scene,
 * whose methods use them later. The caller's children come first, then the guide, the level bar,
 * the currencies, the leave button and the ground for the hand. A stall gets a place for the
 * foal's gauge as well.
 */
using Fernhoof.Horses;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

public partial class UIPartTimeJobScene
{
    /// <summary>The interface of a job: the horse's level at the left, gold and gems at the right.</summary>
    public static SceneObject build(UIPartTimeJobScene scene, params IEnumerable<SceneObject> children)
    {
        var level = new UIHorseLevelExp { m_levelText = Ui.bold("Level", RectTransform.Fill(2f, 0f, 2f, 2f), "", 24f, Color.Hex(0x9C4A10)) };
        UIGauge exp = Ui.valueGauge("Exp", RectTransform.Fill(82f, 18f, 20f, 18f), Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        level.m_exp.Add(exp);
        Box horse = Ui.box("Horse", RectTransform.At(Anchor.TopLeft, 24f, -18f, 330f, 66f), Theme.Pill,
            Ui.box("Badge", RectTransform.At(Anchor.Left, 8f, 0f, 54f, 54f), Theme.Dot with { Top = Color.Hex(0xFFC65C), Bottom = Color.Hex(0xFF9A2E) }, level.m_levelText),
            exp);
        scene.m_levelExp = horse.Owner.Add(level);

        UICurrencyValue gold = Ui.currencyValue("Gold", RectTransform.At(Anchor.TopRight, -220f, -26f, 190f, 42f), eCurrency.Gold, eCurrencyValueId.MainGold, null);
        UICurrencyValue gem = Ui.currencyValue("Gem", RectTransform.At(Anchor.TopRight, -24f, -26f, 170f, 42f), eCurrency.Gem, eCurrencyValueId.MainGem, null);
        (scene.m_gold, scene.m_gem) = (gold, gem);
        // Gold and gem share one group, so that the stall can hide both at once while a foal is
        // named.
        SceneObject currency = Ui.group("Currency", RectTransform.Fill(), gold, gem);
        // Must come before Ui.scene() below, as the gauge's parent has to be among the children.
        // It stays empty until loadLevelGauge() opens the gauge in it.
        if (scene is UIStallScene stall)
        {
            stall.m_currency = currency;
            stall.m_levelGaugeParent = Ui.centred(Ui.group("FoalGauge", RectTransform.At(Anchor.Top, 0f, -24f, 420f, 92f)));
            children = [.. children, stall.m_levelGaugeParent];
        }

        // The delegate runs the override of the scene at hand, so in the stall this button can
        // also end the foal's care.
        scene.m_leave = Ui.iconButton("Leave", RectTransform.At(Anchor.TopLeft, 24f, -98f, 62f, 62f), "mark_back", scene.back, eButtonLook.Calm, tip: "label_back").Owner;
        // Fills the screen, as the guide needs for placing its hand, and goes into the scene after
        // the other parts.
        SceneObject hand = Ui.group("Hand", RectTransform.Fill());
        scene.m_guide = UIJobGuide.build(hand);
        return Ui.scene(scene, [.. children, scene.m_guide, horse, currency, scene.m_leave, hand]);
    }
}
