/*
 * Builds the bar: profile on the left, then the cheat button, and condition, gold and gems on the
 * right. Controls are stored in the fields of UITop and UIUserLevelExp as they are made, since
 * both write to them later through those fields. UITop itself is added to the group last, when its
 * controls are in place.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

public partial class UITop
{
    /// <summary>The bar for the top of a screen; it holds itself there.</summary>
    /// <param name="goldId">Where coins fly to on this screen.</param>
    /// <param name="gemId">Where gems fly to.</param>
    public static UITop build(eCurrencyValueId goldId = eCurrencyValueId.MainGold, eCurrencyValueId gemId = eCurrencyValueId.MainGem)
    {
        var top = new UITop();
        var user = new UIUserLevelExp { m_userAvatar = Ui.icon("Avatar", RectTransform.Fill(4f, 4f, 4f, 4f), "avatar_01") };
        UIGauge exp = Ui.valueGauge("Exp", RectTransform.At(Anchor.BottomLeft, 96f, 10f, 190f, 22f), Theme.Star, UIGauge.eValueDisplay.Percentage);
        user.m_exp.Add(exp);
        Box profile = Ui.box("Profile", RectTransform.At(Anchor.TopLeft, 20f, -14f, 308f, 84f), Theme.Pill with { Radius = 26f },
            Ui.box("Frame", RectTransform.At(Anchor.Left, 6f, 0f, 72f, 72f), Theme.slot(Theme.Calm) with { Radius = 22f }, user.m_userAvatar),
            user.m_userName = Ui.bold("Name", RectTransform.At(Anchor.TopLeft, 96f, -8f, 196f, 32f), "", 22f, align: Anchor.Left),
            exp,
            Ui.box("Level", RectTransform.At(Anchor.BottomLeft, 54f, -4f, 40f, 40f), Theme.Dot with { Top = Color.Hex(0xFFC65C), Bottom = Color.Hex(0xFF9A2E) },
                user.m_levelText = Ui.bold("Text", RectTransform.Fill(2f, 0f, 2f, 2f), "", 20f, Color.Hex(0x9C4A10))));
        profile.Owner.Add(user);
        user.m_userName.HasMarkup = false;
        Ui.pressable(profile, top.onClickProfile);
        top.m_userLevelExp = user;

        // Offsets count from the right edge: gems take 24 to 212, gold 240 to 442, and condition
        // starts at 470, which leaves 28 between them. A wider counter has to move those to its
        // left.
        Box condition = Ui.tip(Ui.currency("Condition", RectTransform.At(Anchor.TopRight, -470f, -22f, 116f, 42f), "IconCondition", "", null, out Label conditionValue), "hint_condition");
        top.m_condition = condition.Owner.Add(new UIValue { m_valueText = conditionValue });
        top.m_gold = currency("Gold", -240f, 202f, eCurrency.Gold, goldId, top.onClickGold);
        top.m_gem = currency("Gem", -24f, 188f, eCurrency.Gem, gemId, top.onClickGem);
        // Built in every case; OnStart decides whether it is seen. Its text repeats the amount in
        // CheatExp.
        top.m_cheat = Ui.button("CheatExp", RectTransform.At(Anchor.TopLeft, 336f, -20f, 96f, 38f), "EXP +100", top.cheatExpAdd, eButtonLook.Quiet);

        var bar = Ui.group("Top", RectTransform.TopBar(112f), profile, top.m_cheat, condition, top.m_gold.value, top.m_gem.value);
        return bar.Add(top);
    }

    private static Currency currency(string name, float x, float width, eCurrency kind, eCurrencyValueId id, Action plus)
    {
        UICurrencyValue value = Ui.currencyValue(name, RectTransform.At(Anchor.TopRight, x, -22f, width, 42f), kind, id, plus);
        // Looks for the plus button by its name inside the counter, so the counter must have a
        // child called Plus that holds a Button.
        return new Currency(value, value.Owner.Find("Plus")!.GetComponent<Button>()!);
    }
}
