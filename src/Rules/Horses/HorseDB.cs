namespace Fernhoof.Horses;

/// <summary>The player's horses and which of them is the current one. Horses that the shop offers are kept apart.</summary>
public class HorseDB : LocalDB
{
    [Serialized] private LocalMyHorses m_horses = new();
    [Serialized] private string m_curHorseUuid = "";
    [Serialized] private string m_matingBornHorseUuid = "";
    [Serialized] private LocalMyHorses m_offers = new();

    public LocalMyHorses horses => m_horses;
    public string curHorseUuid => m_curHorseUuid;

    /// <summary>Horses for sale: those of the shop and those that wait in a bundle.</summary>
    public LocalMyHorses offers => m_offers;

    /// <summary>Foals count too.</summary>
    public int horseCount => m_horses.count;

    /// <summary>The foal just born, until it has been shown.</summary>
    public string matingBornHorseUuid { get => m_matingBornHorseUuid; set => m_matingBornHorseUuid = value; }

    public void createHorse(LocalMyHorse localHorse, bool isCurHorse)
    {
        (localHorse.isOfferedInShop() ? m_offers : m_horses).create(localHorse);
        if (isCurHorse)
            m_curHorseUuid = localHorse.uuid;
    }

    /// <summary>Older saved games hold the offers among the player's own horses.</summary>
    public override void checkValid()
    {
        base.checkValid();
        m_offers.getHorses().AddRange(m_horses.find(eItemEvent.Shop));
        m_horses.getHorses().RemoveAll(static horse => horse.isOfferedInShop());
        foreach (LocalMyHorse horse in m_horses.getHorses())
        {
            // Races ask for horses among all possessions.
            horse.parentsType = (int)eItem.Horse;
            horse.stat.limit();
        }

        // Every farm has a grown horse. Where none is, those who do nothing can't be growing either.
        if (getHorseCountCurrent() == 0)
            m_horses.getHorses().FindAll(static horse => horse.isIdle).ForEach(static horse => horse.horseBio = eHorseBio.Adult);
        if (getCurHorse()?.isAdult() != true)
            setFirstHorseToCurrent();
    }

    /// <summary>An offer becomes the player's. It keeps its uuid.</summary>
    public void takeOffer(LocalMyHorse horse)
    {
        if (m_offers.getHorses().Remove(horse))
            m_horses.getHorses().Add(horse);
    }

    /// <summary>Grown horses that the player owns.</summary>
    public int getHorseCountCurrent() => find(eHorseBio.Adult).Count;

    /// <summary>Only changes who is chosen: whatever the horse does goes on. False for a foal, who stays with its mare.</summary>
    public bool setCurrentHorse(string horseUuid)
    {
        if (findHorse(horseUuid)?.isAdult() != true)
            return false;
        m_curHorseUuid = horseUuid;
        return true;
    }

    public LocalMyHorse? setFirstHorseToCurrent()
    {
        LocalMyHorse? horse = findNext("");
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
            m_curHorseUuid = findNext(uuid)?.uuid ?? m_curHorseUuid;
        return m_horses.delete(uuid);
    }

    /// <summary>A foal can neither race nor work: it is the current horse only when there is no other.</summary>
    private LocalMyHorse? findNext(string leavingUuid) => m_horses.getHorses()
        .Where(horse => horse.uuid != leavingUuid)
        .MaxBy(static horse => horse.isAdult());

    public void checkLogin() => m_horses.checkLogin();
}
