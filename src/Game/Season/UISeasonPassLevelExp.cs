/*
 * Shows the season level, the points in it and the kind of pass, and animates the way to a higher
 * level. initialize comes first, since it stores the season and the row id that later look-ups
 * start from. set either jumps to the final state or builds a list of steps from the current row
 * to the target row and hands it to the base class. setLevel moves m_passId to the row of the
 * level shown, so the next animation starts there.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>The player's level of the season and the points in it, the kind of pass, and the way to more points.</summary>
public class UISeasonPassLevelExp : UILevelExp
{
    private const float UpgradeSpeed = 5f;

    public Image m_passIcon = null!;
    public Label m_passName = null!;
    public Box m_passNameBg = null!;
    public UIInteractableButton m_buyButton = null!;
    public Color m_freeBgColor = Color.White;
    public Color m_premiumBgColor = Color.White;

    private int m_seasonId;
    private int m_passId;

    private static PassRewardTable table => GameTableHelper.instance.getTable<PassRewardTable>(eTable.PassReward);

    public void initialize(bool isUpgraded, LevelExp levelExp, int seasonId, int passId)
    {
        // Stored before set runs, because setLevel searches for its row within this season.
        m_seasonId = seasonId;
        m_passId = passId;
        set(levelExp, passId, isImmediately: true, speedUp: 1f);
        setPass(isUpgraded);
        checkMaxLevel(seasonId, levelExp.level);
    }

    /// <summary>Shows each level on the way to the new one.</summary>
    public void set(LevelExp levelExp, int passId, bool isImmediately, float speedUp)
    {
        // Needed on both paths: shown at once, or used as the last step of the animation.
        Data last = getLastData(levelExp, passId);
        if (isImmediately)
        {
            m_passId = passId;
            setImmediately(last.levelExp, last.maxExp);
            return;
        }

        // From row 11 to row 14 the steps are the current state, rows 12 and 13 each with all
        // their needed points, and then the final state. This counts on row ids rising by one per
        // level; an id without a row is passed over.
        List<Data> steps = [getCurData()];
        for (int id = m_passId + 1; id < passId; id++)
        {
            if (findRow(id) is { } passed)
                steps.Add(getMediumData(new LevelExp(passed.passLevel, passed.needPassExp)));
        }

        steps.Add(last);
        setAnimation(steps, null, speedUp);
    }

    public void upgradePass(LevelExp levelExp, int passId)
    {
        set(levelExp, passId, isImmediately: false, UpgradeSpeed);
        setPass(isUpgraded: true);
    }

    public void setDisableBuyPass() => m_buyButton.setInteractable(false);

    public override void setLevel(int level, bool isImmediately)
    {
        base.setLevel(level, isImmediately);
        m_passId = table.findRowId(m_seasonId, level);
        // The effect belongs to a level reached in the animation, so a jump shows none.
        if (!isImmediately && levelTextObject is { } label)
            GameResourceHelper.getInstance().loadSeasonPassUpEffect(label);
    }

    public override string levelToString(int level) => FormattableString.Invariant($"{level}");

    public void onBuyExp() => UISeasonPassWindow.open(eResource.UIPassExpShopWindow);

    private static PassRewardRow? findRow(int passId) => GameTableHelper.instance.getRow<PassRewardRow>(eTable.PassReward, passId);

    /// <summary>
    /// A missing row counts as needing 0 points.
    /// </summary>
    private Data getLastData(LevelExp levelExp, int passId) => getLastData(levelExp, (long)(findRow(passId)?.needPassExp ?? 0));

    private void setPass(bool isUpgraded)
    {
        m_passIcon.Sprite = GameResourceHelper.getInstance().getSprite((int)(isUpgraded ? eResource.icon_season_pass_premium : eResource.icon_season_pass_free));
        m_passName.Text = StringHelper.get(isUpgraded ? "common_premium_reward" : "common_free_reward");
        m_passNameBg.Color = isUpgraded ? m_premiumBgColor : m_freeBgColor;
    }

    /// <summary>
    /// Runs from initialize alone; after that, setDisableBuyPass is the way to turn the button off.
    /// </summary>
    private void checkMaxLevel(int seasonId, int level) => m_buyButton.setInteractable(!table.isMaxLevel(seasonId, level));
}
