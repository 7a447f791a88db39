using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The card of a rival. It leafs through the field of a race, as the bets or the stalls have it.</summary>
public partial class UIHorseAIProfile : UIHorseCard
{
    public Label? m_txtGrade;
    public Image? m_imgHorse;
    public UIBarManager? m_BarAbility;
    public UIPreference? m_preference;
    public UIHorseGrade? m_horseGrade;

    /// <summary>The living horse.</summary>
    public UIHorsePortrait? m_slot;

    private eStatViewType m_statViewType = eStatViewType.Ai;
    private eHorseGrade m_Grade;

    public eHorseGrade grade => m_Grade;

    private RaceHorse? m_Horse => m_slot?.model as RaceHorse;

    private static GameTableHelper tables => GameTableHelper.instance;

    private static FarmHorseController farm => FarmHorseController.getInstance();

    public virtual void initialize(string horseUuid, Action<eItemEvent, object?>? cbChange)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(horseUuid), "horse is null");
        m_slot?.clear();
        itemUuid = horseUuid;
        m_statViewType = eStatViewType.Ai;
        cbReturnHorseEvent = cbChange;
    }

    /// <summary>Leafs through a field in the order of a list, beginning with the horse that the player bets on.</summary>
    public void getHorseList(IReadOnlyList<UIRaceStartHorse.Data> runners)
    {
        m_HorseUuidList.Clear();
        for (int i = 0; i < runners.Count; i++)
        {
            int number = runners[i].horseNumber;
            if (number >= 1 && farm.aiHorses is { } field && number <= field.horseCount)
                m_HorseUuidList.Add(field.getHorse(number - 1)!.uuid);
            if (runners[i].isMyHorse)
                m_slotCount = i;
        }

        setCurrentHorse(itemUuid);
    }

    /// <summary>Leafs through the whole field in the order of the stalls.</summary>
    public void getHorseList()
    {
        m_HorseUuidList.Clear();
        for (int i = 0; i < (farm.aiHorses?.horseCount ?? 0); i++)
            m_HorseUuidList.Add(farm.aiHorses!.getHorse(i)!.uuid);
        m_slotCount = Math.Max(0, m_HorseUuidList.IndexOf(itemUuid));
        setCurrentHorse(itemUuid);
    }

    /// <summary>Turns to a horse. One that is not in the list is shown without a place of its own.</summary>
    public void setCurrentSpinHorse(string uuid)
    {
        if (!isOnPage())
            return;

        int place = m_HorseUuidList.IndexOf(uuid);
        if (place >= 0)
            m_slotCount = place;
        setCurrentHorseOne(uuid);
    }

    public override void setCurrentHorseOne(string uuid)
    {
        if (farm.findSelectAiHorseByUuid(uuid) is not { } horse)
            return;

        setInfo(horse);
        cbReturnHorseEvent?.Invoke(eItemEvent.Change, uuid);
    }

    public void setInfo(LocalAiHorse horse)
    {
        if (tables.getRow<ItemRow>(eTable.Item, horse.horseId) is not { } row)
            return;

        itemUuid = horse.uuid;
        setIcon((tables.getRow<ItemRow>(eTable.Item, horse.lookId) ?? row).iconSpriteId);
        string name = tables.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable).getName(horse.namePoolId) ?? "";
        if (Logx.isActive)
            Logx.assert(name.Length > 0, "horseName is null or empty");
        setName(name);
        setGrade((eHorseGrade)row.grade);
        setTrack(horse.trackType);
        setAbility(horse.uuid);
        setSelectHorse();
        setHorse(horse);
    }

    /// <summary>The horse's abilities; those of the horse that the player bets on with what helps it.</summary>
    public void setBarAbillity(string uuid, bool isMyHorse)
    {
        if (farm.findSelectAiHorseByUuid(uuid) is null)
            return;

        m_BarAbility?.SetValueAllAi(uuid, m_statViewType, isMyHorse);
        setAbility(uuid);
    }

    public void setAbility(string uuid)
    {
        if (farm.findSelectAiHorseByUuid(uuid) is { } horse)
            m_preference?.initialize(horse.stat.prefer);
    }

    /// <summary>Puts tack on the horse that is seen, or silks with the cap of a number on its jockey.</summary>
    public void setItemEquipByItemId(int itemId, int horseNumber) => m_Horse?.tryOn(itemId, horseNumber);

    public void setHorse(LocalAiHorse horse)
    {
        if (m_slot is null)
            return;

        if (m_Horse is null)
            m_slot.showRunner(horse.uuid);
        else
            m_Horse.wearCoat(horse.lookId);
        m_Horse?.horseModel?.initEquipItem();
    }

    public void setIcon(int iconId)
    {
        if (m_imgHorse is not null)
            m_imgHorse.Sprite = GameResourceHelper.getInstance().getSprite(iconId);
    }

    public void setGrade(eHorseGrade grade)
    {
        m_Grade = grade;
        if (m_txtGrade is not null)
            m_txtGrade.Text = StringHelper.getCommaInt((int)grade);
        m_horseGrade?.initialize(grade);
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            m_slot?.clear();
    }

    /// <summary>It was out of sight: the horse does not go on in the middle of a move.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_Horse?.HorseIdle(true);
    }
}
