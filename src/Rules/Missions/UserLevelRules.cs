namespace Fernhoof.Missions;

public static class UserLevelRules
{
    /// <summary>Adds player experience: at most one level at a time, and nothing at the last level.</summary>
    /// <returns>The level before, as a copy that later gains do not change.</returns>
    public static LevelExp gainExp(this UserDB userDB, long exp)
    {
        var before = new LevelExp(userDB.userLevel.level, userDB.userLevel.exp);
        var current = findRow(before.level);
        var next = findRow(before.level + 1);
        if (exp > 0 && current is not null && next is not null)
            userDB.addExp(current.needExp, exp, next.needExp);

        return before;
    }

    /// <summary>A level that the table doesn't have leads nowhere: the nearest one takes its place.</summary>
    public static void mendLevel(this UserDB userDB) =>
        userDB.userLevel.level = Math.Clamp(userDB.userLevel.level, 1, GameTableHelper.instance.getTable<PlayerTable>(eTable.PlayerTable).rowCount);

    /// <summary>Experience that leads from this level to the next. 0 at the last one.</summary>
    public static int findNeed(int level) => findRow(level + 1) is null ? 0 : findRow(level)?.needExp ?? 0;

    public static PlayerRow? findRow(int level) =>
        GameTableHelper.instance.getRow<PlayerRow>(eTable.PlayerTable, level);
}
