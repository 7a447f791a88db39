/*
 * Builds the look of a season level: the free reward on top, the badge with the number and two
 * gauge halves in the middle, the premium reward at the bottom. dress creates these parts and
 * stores them in the data it is given, so both kinds of level share it. buildLevel then makes the
 * rewards pressable through buildTaking, which reads the slots that dress stored and so has to
 * come second. buildTenLevels leaves that step out.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

// How a level of the season looks, on the ladder and beside it.
internal static class SeasonPassLevelLook
{
    internal const float Width = 148f;

    /// <summary>
    /// Measured from the top of a level 376 high: the free slot covers 22 to 150, the badge 166 to
    /// 210 and the premium slot 226 to 354, so 16 stay free above and below the badge.
    /// </summary>
    private const float BadgeTop = 166f;

    internal static SceneObject buildLevel()
    {
        var data = new UISeasonPassRewardScrollItemData();
        SceneObject level = dress(data, Width);
        data.m_subFree = buildTaking(data.m_free, data.onFreeReward);
        data.m_subPremium = buildTaking(data.m_premium, data.onPremiumReward);
        level.Add(data);
        return level.Add(new UISeasonPassRewardScrollItem { m_rewardData = data });
    }

    internal static SceneObject buildTenLevels(RectTransform rect, out UISeasonPassRewardTenLevelData data)
    {
        data = new UISeasonPassRewardTenLevelData();
        // The width is read from SizeDelta, so rect needs a fixed width and not stretched anchors:
        // 156 gives a level of 148, centred with 4 to spare on each side.
        SceneObject level = dress(data, rect.SizeDelta.X - 8f);
        level.Rect().Anchor = new(0.5f);
        level.Add(data);
        return Ui.box("TenLevels", rect, Theme.CardChosen, level);
    }

    /// <summary>The free reward above the number, the premium one below it.</summary>
    private static SceneObject dress(UISeasonPassRewardData data, float width)
    {
        SceneObject free = buildReward("Free", Anchor.Top, Theme.Calm, data.m_free);
        SceneObject premium = buildReward("Premium", Anchor.Bottom, Theme.Magic, data.m_premium);
        data.m_passLevelBg = Ui.box("Badge", RectTransform.At(Anchor.Top, 0f, -BadgeTop, 62f, 44f), Theme.Ribbon with { Radius = 22f },
            data.m_passLevelText = Ui.bold("Number", RectTransform.Fill(4f, 0f, 4f, 6f), "", 24f));
        data.m_prevExp = buildHalf("Before", width, -0.25f);
        data.m_curExp = buildHalf("After", width, 0.25f);
        return Ui.group("Level", new RectTransform { SizeDelta = new(width, 376f) }, data.m_prevExp, data.m_curExp, free, data.m_passLevelBg, premium);
    }

    /// <summary>Halves of neighbours meet without a seam.</summary>
    private static UIGauge buildHalf(string name, float width, float place)
    {
        Box fill = Ui.box("Fill", RectTransform.Fill(0f, 2f, 0f, 2f), Theme.bar(Theme.Star) with { Radius = 0f });
        fill.IsTarget = false;
        // Each half is 1 wider than half the level. At a width of 148 the halves are 75 wide
        // around -37 and 37, so they overlap by 1 in the middle and reach 0.5 past either edge.
        Box track = Ui.box(name, RectTransform.At(Anchor.Top, width * place, -BadgeTop - 12f, (width * 0.5f) + 1f, 18f), Theme.Plain with { Top = Color.Hex(0x2D3A8C), Bottom = Color.Hex(0x3A49A8), Radius = 0f }, fill);
        track.IsTarget = false;
        return track.Owner.Add(new UIGauge { m_gauge = fill.Owner.Add(new UIGaugeImage { m_type = UIGaugeImage.eType.FillAmount }) });
    }

    private static SceneObject buildReward(string name, Anchor side, Color color, UISeasonPassRewardData.RewardData reward)
    {
        Box slot = Ui.slot(name, RectTransform.At(side, 0f, side == Anchor.Top ? -22f : 22f, 128f, 128f), null, color, out reward.itemIcon);
        Box light = Ui.box("HorseLight", RectTransform.Fill(6f, 6f, 6f, 6f), Theme.well(Theme.Star));
        light.IsTarget = false;
        light.Owner.SetParent(slot.Owner, keepWorld: false);
        // The icon is already in the slot, so the light takes the first place to lie behind it.
        light.Owner.SiblingIndex = 0;
        reward.horseIconBg = light;
        reward.itemCount = Ui.bold("Count", RectTransform.BottomBar(34f, 4f, 4f, 4f), "", 22f);
        reward.lockIcon = Ui.icon("Lock", RectTransform.At(Anchor.TopRight, -4f, -4f, 38f, 38f), "icon_lock");
        reward.itemCount.Owner.SetParent(slot.Owner, keepWorld: false);
        reward.gameObject = slot;
        reward.received = Ui.icon("Taken", new RectTransform { SizeDelta = new(64f, 64f) }, "mark_done");
        reward.lockIcon.SetParent(slot.Owner, keepWorld: false);
        reward.received.SetParent(slot.Owner, keepWorld: false);
        return slot;
    }

    private static UISeasonPassRewardScrollItemData.SubRewardData buildTaking(UISeasonPassRewardData.RewardData reward, Action taken)
    {
        Box slot = reward.gameObject.GetComponent<Box>()!;
        Ui.pressable(slot, taken);
        var button = new UIInteractableButton { m_images = [slot, reward.itemIcon], m_texts = [], m_notInteractableColor = Theme.Off };
        // Only the border is visible, since fill and shadow are clear. It stands 4 outside the
        // slot, and as it is no target, the press still reaches the slot.
        Box frame = Ui.box("Ready", RectTransform.Fill(-4f, -4f, -4f, -4f), Theme.CardChosen with { Top = Color.Clear, Bottom = Color.Clear, Shadow = Color.Clear, Border = Theme.Go, BorderWidth = 7f });
        frame.IsTarget = false;
        frame.Owner.SetParent(slot.Owner, keepWorld: false);
        return new() { button = slot.Owner.Add(button), enableReceive = frame };
    }
}
