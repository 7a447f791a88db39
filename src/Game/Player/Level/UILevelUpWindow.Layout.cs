/*
 * Builds the level-up window and fills the fields that setInfo and onOk use later. Texts that
 * depend on the level start empty. The heading and effects hang from the top, the rewards and
 * button from the bottom, so a taller panel opens room between them for the effect lines.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

public partial class UILevelUpWindow
{
    /// <summary>
    /// setInfo hides the lines it does not need and drops effects beyond this number.
    /// </summary>
    private const int EffectCount = 5;
    /// <summary>
    /// Height the panel gains for each effect shown: two effects give 456 + 62 = 518.
    /// </summary>
    private const float LineHeight = 31f;
    /// <summary>
    /// Tied to the places in build. With five effects the panel is 611 high, so the rewards start
    /// 611 - 120 - 66 = 425 below the top, just under the effects column, which ends at 264 + 160 =
    /// 424.
    /// </summary>
    private const float EmptyHeight = 456f;

    [Template("UI/Prefab/UILevelUpWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UILevelUpWindow
        {
            m_openSfxId = eSfxId.SF_LevelUp,
            m_txtEffect = [.. Enumerable.Range(1, EffectCount).Select(static number =>
                Ui.label($"Effect{number}", new RectTransform { SizeDelta = new(0f, 28f) }, "", 20f, align: Anchor.Center))],
        };
        Label text = Ui.label("Text", RectTransform.TopBar(34f, 70f, 70f, 224f), StringHelper.get("level_up_text"), 21f, Theme.InkSoft, Anchor.Center);
        (Image left, Image right) = (star("LeftStar"), star("RightStar"));
        text.Owner.Add(new UITextSideAttacher { m_left = (RectTransform)left.Transform, m_right = (RectTransform)right.Transform, m_spacing = 22f });
        // The window gets no close action of its own; the button leads to onOk, as back does.
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UILevelUpWindow", 620f, EmptyHeight, StringHelper.get("label_level_up"), null,
            Ui.box("Light", RectTransform.At(Anchor.Top, 0f, -60f, 340f, 156f), Theme.well(Theme.Warm),
                Ui.icon("Star", new RectTransform { SizeDelta = new(150f, 150f) }, "mark_star"),
                window.m_txtLevel = Ui.bold("Level", RectTransform.Fill(0f, 8f, 0f, 0f), "", 60f, Color.Hex(0x9C4A10))),
            text, left, right,
            Ui.column("Effects", RectTransform.TopBar(160f, 40f, 40f, 264f), 4f, fits: false, window.m_txtEffect.Select(static text => (SceneObject)text)),
            Ui.row("Rewards", RectTransform.BottomBar(66f, 60f, 60f, 120f), 24f, Anchor.Center,
                reward("Gold", "Gold", out window.m_goldIcon, out window.m_txtRewardGold), reward("Gem", "Cash", out window.m_gemIcon, out window.m_txtRewardCash)),
            Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 30f, 260f, 76f), StringHelper.get("label_collect"), window.onOk)))));
    }

    private static Image star(string name) => Ui.icon(name, RectTransform.At(Anchor.Top, 0f, -227f, 28f, 28f), "mark_star");

    private static SceneObject reward(string name, string sprite, out SceneObject icon, out Label count)
    {
        icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 52f, 52f), sprite);
        count = Ui.label("Count", RectTransform.Fill(68f, 0f, 12f, 0f), "", 26f, align: Anchor.Left, weight: FontWeight.Black);
        // The icon has to stay a direct child of this box, because setReward hides the whole
        // reward through the icon's parent.
        return Ui.box(name, new RectTransform { SizeDelta = new(190f, 64f) }, Theme.Row, icon, count);
    }
}
