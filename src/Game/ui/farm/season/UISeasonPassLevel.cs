/*
 * Draws one step of the pass ladder: the free reward, the level number and the premium reward.
 * build lays them out, and set gives both rewards the same row and entry, but a lock of their own.
 */
namespace Fernhoof;

/// <summary>One step of the ladder.</summary>
public class UISeasonPassLevel : Component
{
    private UISeasonPassReward m_free = null!;
    private UISeasonPassReward m_premium = null!;
    private Box m_passLevelBg = null!;

    public void set(PassRewardRow row, S2C_GetSeasonPassStatus status)
    {
        // Reaching the level exactly is enough.
        bool isReached = status.levelExp.level >= row.passLevel;
        m_passLevelBg.GrayScale = isReached ? 0f : 1f;
        LocalSeasonPassReward? reward = status.localSeasonPassRewards.findReward(row.id);
        m_free.set(row, reward, isLocked: !isReached);
        // Premium needs the level and the upgraded pass. At level 6 without the upgrade, step 5
        // has its free reward open and its premium one locked.
        m_premium.set(row, reward, isLocked: !isReached || !status.isUpgraded);
    }

    internal static UISeasonPassLevel build(string number)
    {
        var level = new UISeasonPassLevel { m_free = UISeasonPassReward.build("Free", isPremium: false), m_premium = UISeasonPassReward.build("Premium", isPremium: true) };
        level.m_passLevelBg = Ui.box("Badge", RectTransform.At(Anchor.Top, 0f, -158f, 62f, 44f), Theme.Ribbon with { Radius = 22f }, Ui.bold("Number", RectTransform.Fill(4f, 0f, 4f, 6f), number, 24f));
        return Ui.group($"Level{number}", new RectTransform { SizeDelta = new(142f, 366f) }, level.m_free, level.m_passLevelBg, level.m_premium).Add(level);
    }
}
