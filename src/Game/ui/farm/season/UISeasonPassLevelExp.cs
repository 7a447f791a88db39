namespace Fernhoof;

/// <summary>The pass level, as a plain number. It sparkles when it rises.</summary>
public class UISeasonPassLevelExp : UILevelExp
{
    private int m_shownLevel;

    public override void setLevel(int level, bool isImmediately)
    {
        base.setLevel(level, isImmediately);
        if (!isImmediately && level > m_shownLevel && levelTextObject is { } label && !ResourceHelper.isNullInstance())
            GameResourceHelper.getInstance().loadSeasonPassUpEffect(label);
        m_shownLevel = level;
    }

    public override string levelToString(int level) => FormattableString.Invariant($"{level}");
}
