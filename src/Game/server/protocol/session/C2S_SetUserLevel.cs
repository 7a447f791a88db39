/*
 * Sends a user level; the reply returns the previous and current levels, with gold, gem and farm
 * horse items that may be null.
 */
namespace Fernhoof;

public class C2S_SetUserLevel : C2S
{
    public LevelExp userLevel = null!;

    public C2S_SetUserLevel() => m_pid = (int)eProtocol.SetUserLevel;
}

public class S2C_SetUserLevel : S2C
{
    public LevelExp prevUserLevel = null!;
    public LevelExp nowUserLevel = null!;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
    public LocalBaseItem? farmHorse;
}
