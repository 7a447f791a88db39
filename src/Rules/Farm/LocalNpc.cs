namespace Fernhoof.Farm;

/// <summary>A member of the farm's staff; <see cref="LocalBaseItem.count"/> counts how often it was put to work.</summary>
public class LocalNpc : LocalBaseItem
{
    /// <summary>After this many uses it takes no new work.</summary>
    public const int MaxUse = 100;

    [Serialized] private int m_grade;
    [Serialized] private string m_horseuuid = "";

    public int grade { get => m_grade; set => m_grade = value; }
    public string horseuuid { get => m_horseuuid; set => m_horseuuid = value; }
    public eItemEvent horseEvent { get => itemEvent; set => itemEvent = value; }

    public LocalNpc()
    {
    }

    public LocalNpc(string uuid, string own)
    {
        this.uuid = uuid;
        this.own = own;
    }
}
