namespace MurvexHelper;

/// <summary>A level and the experience gathered in it. Part of saved games.</summary>
public class LevelExp
{
    public int level;
    public long exp;

    public LevelExp()
    {
    }

    public LevelExp(int level, long exp)
    {
        this.level = level;
        this.exp = exp;
    }
}
