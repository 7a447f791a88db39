/*
 * Adds a bundle by id; the reply may hold an item, a horse or neither, so check each for null.
 */
namespace Fernhoof;

public class C2S_AddBundle : C2S
{
    public int bundleId;

    public C2S_AddBundle() => m_pid = (int)eProtocol.AddBundle;
}

public class S2C_AddBundle : S2C
{
    public LocalBaseItem? bundleItem;
    public LocalMyHorse? bundleHorse;
    public CoolTimeListener.RegistCallback? cb;
}
