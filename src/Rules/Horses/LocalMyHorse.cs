using Engine.Canvas.Text;
using Fernhoof.Items;

namespace Fernhoof.Horses;

/// <summary>One horse: a foal, a grown horse, or a horse that the shop offers.</summary>
public class LocalMyHorse : LocalBaseItem
{
    /// <summary>Matings that a horse has when its record says nothing else.</summary>
    public const int DefaultMateChance = Define.OLD_HORSE_MATE_CHANCE;

    private const int MateChanceUnset = -1;
    private const float MaxCondition = Define.MAX_CONDITION;

    [Serialized] private string m_name = "";
    [Serialized] private int m_iconId;
    [Serialized] private eHorseGrade m_grade = eHorseGrade.C;
    [Serialized] private eHorseGrade m_matingHighestHorseGrade = eHorseGrade.A;
    [Serialized] private int m_kindId;
    [Serialized] private LevelExp m_levelExp = new(1, 0);
    [Serialized] private eHorseBio m_horseBio = eHorseBio.Baby;
    [Serialized] private string m_parentId = "";
    [Serialized] private string m_foalId = "";
    [Serialized] private int m_enterRaceCount;
    [Serialized] private int m_enterPotenCount;
    [Serialized] private ePreferencePosition m_preferencePosition = ePreferencePosition.One;
    [Serialized] private ePreferenceTrack m_preferTrack = ePreferenceTrack.Grass;
    [Serialized] private RaceHorseStat m_stat = new();
    [Serialized] private RaceHorseStat m_statSave = new();
    [Serialized] private eGender m_gender = eGender.Female;
    [Serialized] private List<LocalPrize> m_prize = [];
    [Serialized] private long m_totalreward;
    [Serialized] private string m_owner = "";
    [Serialized] private eTraining m_train = eTraining.None;
    [Serialized] private ePotential m_potential = ePotential.None;
    [Serialized] private eItemEvent m_subEvent = eItemEvent.None;
    [Serialized] private List<LocalSlot> m_potenSlot = [];
    [Serialized] private RaceHorseStat m_statMaxSave = new();
    [Serialized] private List<bool> m_valueUpNotices = [];
    [Serialized] private eHorseBirthPlace m_birthPlace = eHorseBirthPlace.Default;
    [Serialized] private eHorseQuality m_quality = eHorseQuality.D;
    [Serialized] private int m_mateChance = MateChanceUnset;
    [Serialized] private int m_initMateChanceCount;
    [Serialized] private LocalGrowthProbability m_growthProbability = new();
    [Serialized] private LocalTraining m_training = new();
    [Serialized] private LocalGrowItemUsageStatus m_growItemUsageStatus = new();
    [Serialized] private string m_fatherId = "";

    public string name { get => m_name; set => m_name = value; }
    public int iconId { get => m_iconId; set => m_iconId = value; }
    public eHorseGrade grade { get => m_grade; set => m_grade = value; }

    /// <summary>The best grade its parents' mating could give; growth items are limited by it.</summary>
    public eHorseGrade matingHighestHorseGrade { get => m_matingHighestHorseGrade; set => m_matingHighestHorseGrade = value; }

    public int kindId { get => m_kindId; set => m_kindId = value; }
    public LevelExp levelExp { get => m_levelExp; set => m_levelExp = value; }
    public eHorseBio horseBio { get => m_horseBio; set => m_horseBio = value; }

    /// <summary>Uuid of the mother.</summary>
    public string parentId { get => m_parentId; set => m_parentId = value; }

    /// <summary>Uuid of the sire; a mare keeps that of her last stud.</summary>
    public string fatherId { get => m_fatherId; set => m_fatherId = value; }

    /// <summary>Uuid of the mare's foal while she has one.</summary>
    public string foalId { get => m_foalId; set => m_foalId = value; }
    public bool haveFoal => !string.IsNullOrEmpty(m_foalId);

    public int enterRaceCount { get => m_enterRaceCount; set => m_enterRaceCount = value; }

    /// <summary>Races that count towards opening the next potential.</summary>
    public int enterPotenCount { get => m_enterPotenCount; set => m_enterPotenCount = value; }

    public ePreferencePosition preferencePosition
    {
        get => m_preferencePosition;
        set
        {
            if (Logx.isActive && value > ePreferencePosition.Four)
                Logx.error("Invalid preference position {0}", value);
            m_preferencePosition = value;
        }
    }

    public ePreferenceTrack preferTrack { get => m_preferTrack; set => m_preferTrack = value; }
    public RaceHorseStat stat { get => m_stat; set => m_stat = value; }

    /// <summary>First part of what the horse can reach by training; <see cref="trainingLimit"/> is the whole.</summary>
    public RaceHorseStat statSave { get => m_statSave; set => m_statSave = value; }
    public RaceHorseStat statMaxSave { get => m_statMaxSave; set => m_statMaxSave = value; }

    /// <summary>The most that training can make of the horse.</summary>
    public RaceHorseStat trainingLimit
    {
        get
        {
            RaceHorseStat limit = m_statSave + m_statMaxSave;
            if (GameTableHelper.instance.findAbilityScale() is { } scale)
            {
                foreach (eTraining ability in RaceHorseStat.Abilities)
                    limit.setStat(ability, Math.Min(limit.getStat(ability), scale.getStat(ability)));
            }

            return limit;
        }
    }

    /// <summary>Whether anything is left to train.</summary>
    public bool canLearn => RaceHorseStat.Abilities.Any(ability => countUntrained(ability) > 0);

    public eGender gender { get => m_gender; set => m_gender = value; }
    public List<LocalPrize> prize => m_prize;
    public long totalReward { get => m_totalreward; set => m_totalreward = value; }

    /// <summary>Uuid of the farm that keeps the horse.</summary>
    public string owner { get => m_owner; set => m_owner = value; }

    /// <summary>Only set in early saved games; see <see cref="renewTraining"/>.</summary>
    public eTraining train_notused { get => m_train; set => m_train = value; }
    public LocalTraining training => m_training;
    public ePotential potential { get => m_potential; set => m_potential = value; }
    public List<LocalSlot> potenSlot => m_potenSlot;
    public eItemEvent horseEvent { get => itemEvent; set => itemEvent = value; }

    /// <summary>Hurt or ill: it needs a cure first.</summary>
    public bool isHurt => HorseEvents.isInjuryOrDiseaseEvent(itemEvent);

    /// <summary>It has a place in the training house, which it keeps until the player has seen how it went.</summary>
    public bool isTraining => itemEvent is eItemEvent.Training or eItemEvent.TrainingDone;

    /// <summary>It can be given something to do.</summary>
    public bool isIdle => itemEvent is eItemEvent.None or eItemEvent.Condition;

    /// <summary>It is idle, or will be as soon as the player cures it, or fetches it from the ring or from its grown foal.</summary>
    public bool isAtHand => isIdle || isHurt || itemEvent is eItemEvent.TrainingDone or eItemEvent.Child;

    /// <summary>
    /// The gate to training, loan, mating, race, injury and illness: whatever would keep the horse busy begins only when this is
    /// true, because <see cref="LocalBaseItem.itemEvent"/> remembers one thing at a time.
    /// </summary>
    public bool isFree => isIdle && this.isAdult();

    /// <summary>A second state beside <see cref="horseEvent"/>: sale states, a potential that is ready.</summary>
    public eItemEvent subEvent { get => m_subEvent; set => m_subEvent = value; }
    public eHorseBirthPlace birthPlace { get => m_birthPlace; set => m_birthPlace = value; }
    public eHorseQuality quality { get => m_quality; set => m_quality = value; }

    public int mateChance
    {
        get => m_mateChance == MateChanceUnset ? DefaultMateChance : m_mateChance;
        set => m_mateChance = Math.Max(0, value);
    }

    /// <summary>How often a ticket restored the mating chances.</summary>
    public int initMateChanceCount { get => m_initMateChanceCount; set => m_initMateChanceCount = value; }

    /// <summary>What a foal may grow into. Empty for a horse that was never a foal.</summary>
    public LocalGrowthProbability growthProbability { get => m_growthProbability; set => m_growthProbability = value; }
    public LocalGrowItemUsageStatus growItemUsageStatus { get => m_growItemUsageStatus; set => m_growItemUsageStatus = value; }

    /// <summary>0 to 100.</summary>
    public float condition
    {
        get => m_stat.condition;
        set => m_stat.condition = Math.Clamp(value, 0f, MaxCondition);
    }

    public bool isFullCondition => m_stat.condition == MaxCondition;

    public LocalMyHorse()
    {
    }

    /// <summary>
    /// The horse that a buyer takes home: all that the shop showed, with a uuid of its own. Notices, training and
    /// growth start afresh.
    /// </summary>
    public LocalMyHorse(LocalMyHorse source)
    {
        parentsType = source.parentsType;
        childType = source.childType;
        id = source.id;
        count = source.count;
        level = source.level;
        itemEvent = source.itemEvent;
        uuid = newUuid();

        m_name = source.m_name;
        m_iconId = source.m_iconId;
        m_grade = source.m_grade;
        m_kindId = source.m_kindId;
        m_levelExp = new LevelExp(source.m_levelExp.level, source.m_levelExp.exp);
        m_horseBio = source.m_horseBio;
        m_parentId = source.m_parentId;
        m_foalId = source.m_foalId;
        m_enterRaceCount = source.m_enterRaceCount;
        m_enterPotenCount = source.m_enterPotenCount;
        m_preferencePosition = source.m_preferencePosition;
        m_preferTrack = source.m_preferTrack;
        m_stat = source.m_stat.copy();
        m_statSave = source.m_statSave.copy();
        m_statMaxSave = source.m_statMaxSave.copy();
        m_gender = source.m_gender;
        m_prize = source.m_prize.ConvertAll(prize => new LocalPrize(prize.type) { score = prize.score });
        m_totalreward = source.m_totalreward;
        m_owner = source.m_owner;
        m_train = source.m_train;
        m_potential = source.m_potential;
        m_potenSlot = source.m_potenSlot.ConvertAll(slot => slot.copy());
        m_birthPlace = source.m_birthPlace;
        m_quality = source.m_quality;
        m_mateChance = source.mateChance;
        m_fatherId = source.m_fatherId;
    }

    /// <summary>Training goes by whole points: so many of them are left.</summary>
    public int countUntrained(eTraining ability) => Math.Max((int)trainingLimit.getStat(ability) - (int)m_stat.getStat(ability), 0);

    /// <summary>Adds the prizes, notices and potentials that every new horse starts with. Once for each horse.</summary>
    public void initList()
    {
        initPrize();
        initValueUpNotices();
        foreach (ePotential potential in Enum.GetValues<ePotential>())
        {
            if (potential != ePotential.None)
                m_potenSlot.Add(LocalSlot.create((int)potential, eItemEvent.Disable, uuid));
        }
    }

    public void initPrize()
    {
        foreach (ePrize prizeType in Enum.GetValues<ePrize>())
            m_prize.Add(new LocalPrize(prizeType));
    }

    public void initValueUpNotices()
    {
        foreach (eHorseValueUpNotice _ in Enum.GetValues<eHorseValueUpNotice>())
            m_valueUpNotices.Add(false);
    }

    /// <summary>May climb several levels; at the last one the experience stops at its maximum.</summary>
    public void addExp(long exp)
    {
        m_levelExp.exp += exp;
        while (GameTableHelper.instance.getRow<HorseLevelRow>(eTable.HorseLevel, m_levelExp.level) is { } row
            && m_levelExp.exp >= row.maxExp)
        {
            if (row.nextId == 0)
            {
                m_levelExp.exp = row.maxExp;
                return;
            }
            m_levelExp.level = row.nextId;
            m_levelExp.exp -= row.maxExp;
        }
    }

    public void checkLogin() => checkVersion();

    /// <summary>Brings a record of an early saved game up to date. Does nothing the second time.</summary>
    public void checkVersion()
    {
        m_name = PlainText.Make(m_name);
        if (itemEvent == eItemEvent.Shop)
            return;
        foreach (LocalSlot slot in m_potenSlot)
            slot.statToBuff();
        renewTraining();
    }

    public void renewTraining()
    {
        if (m_train == eTraining.None)
            return;
        m_training = new LocalTraining(m_train, 1);
        m_train = eTraining.None;
    }

    /// <summary>Adds prizes of one kind.</summary>
    public void setPrize(ePrize ePrizeType, int value)
    {
        LocalPrize? prize = m_prize.Find(prize => prize.type == ePrizeType);
        if (prize != null)
            prize.score += value;
    }

    /// <summary>The player will be told that the horse is worth more, for sale or as a parent.</summary>
    public void setValueUpNotice(eHorseValueUpNotice kind)
    {
        if ((int)kind < m_valueUpNotices.Count)
            m_valueUpNotices[(int)kind] = true;
    }

    public bool isValueUpNotice(eHorseValueUpNotice valueUpNoticeType) =>
        (int)valueUpNoticeType < m_valueUpNotices.Count && m_valueUpNotices[(int)valueUpNoticeType];

    public void clearValueUpNotice(eHorseValueUpNotice valueUpNoticeType)
    {
        if ((int)valueUpNoticeType < m_valueUpNotices.Count)
            m_valueUpNotices[(int)valueUpNoticeType] = false;
    }

    /// <summary>Sets the state only: the timer itself is kept with all others in <see cref="CoolTimeDB"/>.</summary>
    public void setCoolTime(eItemEvent eEvent) => itemEvent = eEvent;

    public void setTraining(LocalTraining localTraining) => m_training = new LocalTraining(localTraining);

    /// <summary>Turns what was trained into abilities, as far as the full scale goes.</summary>
    public void learn(RaceHorseStat scale)
    {
        foreach (LocalTraining.Stat trained in m_training.getStatEnumerator())
        {
            float value = m_stat.getStat(trained.type);
            m_stat.setStat(trained.type, Math.Max(value, Math.Min(value + trained.value, scale.getStat(trained.type))));
        }

        m_training = new LocalTraining();
    }
}
