/*
 * Stores a farm as an item with a uuid and a serialized isOwn flag.
 */
namespace Fernhoof.Farm;

public class LocalFarm : LocalBaseItem
{
    [Serialized] private bool m_isOwn;

    public bool isOwn { get => m_isOwn; set => m_isOwn = value; }

    public LocalFarm()
    {
    }

    public LocalFarm(string uuid)
    {
        this.uuid = uuid;
    }
}
