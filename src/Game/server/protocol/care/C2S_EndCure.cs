/*
 * Request to end a cure, with or without an item; usedItem may be null, but the horse must be set.
 */
namespace Fernhoof;

public class C2S_EndCure : C2S
{
    public bool isUseItem;

    public C2S_EndCure() => m_pid = (int)eProtocol.EndCure;
}

public class S2C_EndCure : S2C
{
    public LocalMyHorse horse = null!;
    public LocalBaseItem? usedItem;
}
