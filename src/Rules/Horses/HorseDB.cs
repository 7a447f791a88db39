namespace Fernhoof;

/// <summary>The player's horses, which of them is the current one, and how many stable slots there are.</summary>
public class HorseDB : LocalDB
{
    [Serialized] private LocalMyHorses m_horses = new();
    [Serialized] private string m_curHorseUuid = "";
    [Serialized] private string m_matingBornHorseUuid = "";
    [Serialized] private int m_slotCount;

    public LocalMyHorses horses => m_horses;
    public string curHorseUuid => m_curHorseUuid;

    /// <summary>Horses of every kind: foals and horses that the shop offers count too.</summary>
    public int horseCount => m_horses.count;

    /// <summary>The foal just born, until it has been shown.</summary>
    public string matingBornHorseUuid { get => m_matingBornHorseUuid; set => m_matingBornHorseUuid = value; }
    public int slotCount { get => m_slotCount; set => m_slotCount = value; }

    public override void initialize(string _name)
    {
        base.initialize(_name);
        setDefaultSlotCount();
    }

    public void setDefaultSlotCount() =>
        m_slotCount = GameTableHelper.instance.getTable<RoomSlotTable>(eTable.RoomSlotTable).findDefaultSlotCount((int)eFarmHouse.HorseHouse);

    public void createHorse(LocalMyHorse localHorse, bool isCurHorse)
    {
        m_horses.create(localHorse);
        if (isCurHorse)
            m_curHorseUuid = localHorse.uuid;
    }

    /// <summary>Grown horses that the player owns.</summary>
    public int getHorseCountCurrent() =>
        m_horses.getHorses().Count(horse => horse.horseBio == eHorseBio.Adult && horse.itemEvent != eItemEvent.Shop);

    public bool setCurrentHorse(string horseUuid)
    {
        LocalMyHorse? horse = findHorse(horseUuid);
        if (horse == null)
            return false;
        horse.itemEvent = eItemEvent.Race;
        m_curHorseUuid = horseUuid;
        return true;
    }

    public LocalMyHorse? setFirstHorseToCurrent()
    {
        LocalMyHorse? horse = m_horses.getHorses().FirstOrDefault();
        if (horse != null)
            m_curHorseUuid = horse.uuid;
        return horse;
    }

    public LocalMyHorse? getCurHorse() => m_horses.getHorses().Find(horse => horse.uuid == m_curHorseUuid);

    public LocalMyHorse? findHorse(string uuid) => m_horses.find(uuid);

    /// <summary>The foal of that mare.</summary>
    public LocalMyHorse? findHorseByParentsUuid(string uuid) => m_horses.findHorseByParentsUuid(uuid);

    public List<LocalMyHorse> find(eItemEvent itemEvent) => m_horses.find(itemEvent);

    public List<LocalMyHorse> find(eHorseBio horseBio) => m_horses.find(horseBio);

    /// <summary>Removes the horse; another becomes the current one when it was. Timers and items are the caller's.</summary>
    public bool deleteHorse(string uuid)
    {
        if (uuid == m_curHorseUuid)
            m_curHorseUuid = m_horses.getHorses().Find(horse => horse.uuid != uuid)?.uuid ?? m_curHorseUuid;
        return m_horses.delete(uuid);
    }

    public bool isFullSlot() => m_horses.count >= m_slotCount;

    public bool isFullSlot(int slotCount) => find(eHorseBio.Adult).Count >= slotCount;

    public void checkLogin(bool isNextDayLogin) => m_horses.checkLogin(isNextDayLogin);
}
