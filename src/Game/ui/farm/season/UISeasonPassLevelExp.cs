namespace Fernhoof;

/// <summary>The pass level, as a plain number.</summary>
public class UISeasonPassLevelExp : UILevelExp
{
    public override string levelToString(int level) => FormattableString.Invariant($"{level}");
}
