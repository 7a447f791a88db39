/*
 * Fills the card from a horse that is looked up by itemUuid and keeps it in step with the player's
 * list. Each initializer calls begin to set mode, view and uuid; initializeOne then shows its
 * horse directly, while the others build m_HorseUuidList in getHorseList and hand over to
 * setCurrentHorse. setCurrentHorseOne writes the data through setInfo, then the portrait and the
 * notice, and reports the change last. setInfo ends in setItemEvent, which puts the card into the
 * state that the horse is in. The initializers must set m_profileMode and m_trainTypes before a
 * horse is shown, because the portrait and the train button read them.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>
/// The card of one of the player's horses. Many screens show it, each with the parts that it needs: whatever its template
/// leaves out is passed over.
/// </summary>
public partial class UIHorseProfile : UIHorseCard
{
    public Label? m_textReward;

    /// <summary>One for each kind of prize, in their order.</summary>
    public Label[] m_textPrize = [];

    public Label? m_txtSellValue;
    public Label? m_txtRentValue;
    public Label? m_textTrainFee;
    public Label? m_textGender;
    public Image? m_imgHorse;
    public Image? m_imgGender;

    /// <summary>Shown on a track that the horse likes.</summary>
    public SceneObject? m_imgTrackUp;

    public UIPreference? m_preference;
    public UIHorseGrade? m_grade;
    public UIHorseLevelExp? m_conditionBar;
    public UIPolygonManager? m_PolygonAbility;
    public UIBarManager? m_BarAbility;
    public UIPotential? m_potential;
    public UIPotentialControl? m_potentialControl;
    public UIHorseValueUpToastNotice? m_horseValueUpToastNotice;
    public UIHorseQuality? m_horseQuality;
    public UIMateChance? m_mateChance;

    /// <summary>The sum of its abilities, and what it can reach.</summary>
    public Label? m_totalStat;

    public Button? m_btnSell;
    public Button? m_btnRent;

    /// <summary>What only an owner may do; hidden for a guest.</summary>
    public SceneObject[] m_ownerOnly = [];

    /// <summary>Shown instead of the fee when training can add nothing.</summary>
    public SceneObject? m_maxTrain;

    public SceneObject? m_namingButton;
    public SceneObject[] m_helperButtons = [];

    /// <summary>The living horse.</summary>
    public UIHorsePortrait? m_portrait;

    protected eProfileMode m_profileMode;
    protected List<eTraining> m_trainTypes = [];

    /// <summary>
    /// Chosen in begin and handed to the ability bars on each refresh.
    /// </summary>
    private eStatViewType m_statViewType;
    private eHorseGrade m_horseGrade;
    /// <summary>
    /// Written only by initializeOne; the other initializers leave the last value in place.
    /// </summary>
    private string m_slotUuid = "";

    public string slotUuid => m_slotUuid;

    /// <summary>What the card offers to train.</summary>
    public IReadOnlyList<eTraining> trainTypes => m_trainTypes;

    /// <summary>
    /// Looked up on every read and null when the uuid is not found, so callers take it once into a
    /// local and work with that.
    /// </summary>
    public LocalMyHorse? horse => ItemHelper.instance.findSelectHorseByUuid(itemUuid);

    /// <summary>A horse of somebody else that the player only looks at.</summary>
    private bool isGuest => ItemHelper.instance.guest?.uuid == itemUuid;

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>Shows a horse and leafs through all grown ones of a gender.</summary>
    public virtual void initialize(
        string horseUuid, bool isActiveHelpButton, bool isActiveNamingButton, eGender gender, eProfileMode mode, LocalTraining? training)
    {
        // Set before the horse is shown, since showIdle calls setTrainButton, which checks these
        // types. Without a training the list is empty.
        m_trainTypes = training?.getActiveTrainingTypes() ?? [];
        initializeMate(horseUuid, isActiveHelpButton, isActiveNamingButton, gender, mode);
    }

    /// <summary>Shows this horse only.</summary>
    public virtual void initializeOne(
        string horseUuid, bool isActiveHelpButton, bool isActiveNamingButton, eProfileMode mode, string slotUuid, List<eTraining> trainTypes)
    {
        begin(horseUuid, isActiveHelpButton, isActiveNamingButton, mode, eStatViewType.NoItem);
        m_slotUuid = slotUuid;
        // The caller's own list is kept, not a copy: what the caller changes in it later shows at
        // the next setTrainButton.
        m_trainTypes = trainTypes;
        setCurrentHorseOne(horseUuid);
        // Comes after the horse is shown, because its event may already have run setTrainButton
        // and switched m_maxTrain on. Outside the training choice that hint is hidden again.
        if (mode == eProfileMode.TrainHouseSelect)
            setTrainButton();
        else
            m_maxTrain?.SetActive(false);
    }

    /// <summary>Like initialize; what is trained stays as it is.</summary>
    public void initializeMate(string horseUuid, bool isActiveHelpButton, bool isActiveNamingButton, eGender gender, eProfileMode mode)
    {
        begin(horseUuid, isActiveHelpButton, isActiveNamingButton, mode, eStatViewType.NoItem);
        getHorseList(gender, null);
    }

    /// <summary>Shows a runner with all that helps and hinders it.</summary>
    public void initializeRace(string horseUuid, bool isActiveHelpButton, bool isActiveNamingButton, eProfileMode mode)
    {
        // Separate is what sets this apart from initializeMate, which uses NoItem; the list holds
        // both genders and all grades.
        begin(horseUuid, isActiveHelpButton, isActiveNamingButton, mode, eStatViewType.Separate);
        getHorseList(eGender.Both, null);
    }

    /// <summary>Leafs through the grown horses of some grades, saddled. Without a horse it begins with the first.</summary>
    public void initializeAll(eStatViewType viewType, string? horseUuid, MinMax<eHorseGrade>? grades)
    {
        // The fallback is the first adult of any grade; the grades narrow only the list built
        // below.
        string first = horseUuid ?? ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult).FirstOrDefault()?.uuid ?? "";
        begin(first, isActiveHelpButton: true, isActiveNamingButton: false, eProfileMode.Box, viewType);
        getHorseList(eGender.Both, grades);
    }

    public void getHorseList(eGender gender, MinMax<eHorseGrade>? grades)
    {
        // Rebuilds the list from scratch. A guest horse stands alone in it, so there is nothing to
        // leaf through; otherwise it holds the grown horses of the gender whose grade lies within
        // the range, both ends included. Null grades let all through.
        m_HorseUuidList.Clear();
        if (isGuest)
            m_HorseUuidList.Add(itemUuid);
        else
            m_HorseUuidList.AddRange(ItemHelper.instance.findHorsesAllAdultByGender(gender)
                .Where(horse => grades is null || (horse.grade >= grades.min && horse.grade <= grades.max))
                .Select(horse => horse.uuid));
        // Three cases: a listed horse gives its own slot; a horse that no longer exists gives way
        // to the one now in its slot, or to the last, so slot 3 in a list of 3 becomes 2; a horse
        // that exists but is not listed stays shown and the slot is not touched.
        int index = m_HorseUuidList.IndexOf(itemUuid);
        if (index >= 0)
            m_slotCount = index;
        else if (horse is null && m_HorseUuidList.Count > 0)
            // It has been sold: the next one takes its place.
            itemUuid = m_HorseUuidList[m_slotCount = Math.Min(m_slotCount, m_HorseUuidList.Count - 1)];
        setCurrentHorse(itemUuid);
    }

    public override void setCurrentHorseOne(string uuid)
    {
        // An unknown uuid leaves the card as it is and reports no change.
        if (ItemHelper.instance.findSelectHorseByUuid(uuid) is not { } horse)
            return;

        // Goes first because it sets itemUuid, which showPortrait reads.
        setInfo(horse);
        showPortrait();
        if (m_horseValueUpToastNotice is { } notice)
        {
            if (horse.isValueUpNotice(notice.valueUpNotice))
                notice.setActive([uuid]);
            else
                notice.Owner.SetActive(false);
        }

        // Reported last, so that a listener finds the card already filled.
        cbReturnHorseEvent?.Invoke(eItemEvent.Change, uuid);
    }

    public virtual void setInfo(LocalMyHorse horse)
    {
        // Set before all else: the horse property, isGuest and the handlers run by the steps below
        // go by this uuid.
        itemUuid = horse.uuid;
        m_horseGrade = horse.grade;
        if (m_imgHorse is not null)
            m_imgHorse.Sprite = GameResourceHelper.getInstance().getItemSprite(horse.id);
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(horse.name), "horseName is null or empty");
        setName(horse.name);
        m_grade?.initialize(horse.grade);
        setPrices(horse);
        setGender(horse.gender);
        setCondition(horse.condition);
        setText(m_textReward, horse.totalReward);
        // Stops at the shorter of the two: with 3 labels and 2 prizes the third label keeps its
        // text.
        for (int i = 0; i < m_textPrize.Length && i < horse.prize.Count; i++)
            setText(m_textPrize[i], horse.prize[i].score);
        setTrack(horse.preferTrack);
        m_horseQuality?.setQuality(horse.quality);
        m_mateChance?.setMateChance(horse);
        setAbility(eItemEvent.None, horse.uuid);
        setPotential(horse.uuid);
        setSelectHorse();
        // Follows the plain data, so that the state of the horse has the last word on which parts
        // are visible. It also stops a countdown that still runs for this horse.
        setItemEvent(horse.horseEvent, horse.uuid);
        // Runs on every change of horse, since the card can pass from a guest to an own horse and
        // back.
        foreach (SceneObject part in m_ownerOnly)
            part.SetActive(!isGuest);
    }

    /// <summary>0 to 100.</summary>
    public void setCondition(float condition)
    {
        // A bar that is switched off is not updated. The cast drops the fraction: 57.9 shows as
        // 57.
        if (m_conditionBar is { } bar && bar.Owner.ActiveSelf)
            bar.setCommon(new LevelExp(1, (long)condition), isImmediately: true);
    }

    public void setConditonValue(LevelExp levelExp) => m_conditionBar?.set(levelExp, isImmediately: true);

    /// <summary>The horse is better or worse than before: its stats are shown anew.</summary>
    public void setAbility(eItemEvent itemEvent, object? uuid)
    {
        // The signature fits the callback that setPotential hands out, so the event is ignored and
        // the uuid comes as an object. Anything that is not the uuid of a known horse changes
        // nothing.
        if (ItemHelper.instance.findSelectHorseByUuid(uuid as string) is not { } horse)
            return;

        if (m_PolygonAbility is not null && GameTableHelper.instance.findAbilityScale() is { } scale)
            m_PolygonAbility.SetValue(HorseStats.getCurrent(horse), HorseStats.getCeiling(horse), scale);
        // No race, no item and no equipment: the bars show the horse by itself.
        setBarAbillity(horse.uuid, 0, 0, null);
        if (m_totalStat is not null)
            m_totalStat.Text = StringHelper.toAbilitySum(horse);
    }

    public void setBarAbillity(object? uuid, int raceId, int itemId, IReadOnlyList<int>? equipList)
    {
        if (ItemHelper.instance.findSelectHorseByUuid(uuid as string) is not { } horse)
            return;

        m_BarAbility?.SetValueAll(horse.uuid, m_statViewType, raceId, itemId, equipList);
        m_preference?.initialize(horse.stat.prefer);
    }

    /// <summary>
    /// Without a horse the comparison with null is false and the mark is hidden.
    /// </summary>
    public void compareTrackType(ePreferenceTrack track) => m_imgTrackUp?.SetActive(horse?.preferTrack == track);

    /// <summary>Dresses the horse in what the player has put on.</summary>
    public void setItemEquip() => (m_portrait?.model as IRacingFigure)?.requestEquipItem();

    /// <summary>Tries a piece of equipment on.</summary>
    public void setItemEquipByItemId(int itemId) => (m_portrait?.model as IRacingFigure)?.tryOn(itemId);

    public void setMateChance()
    {
        if (horse is { } shown)
            m_mateChance?.setMateChance(shown);
    }

    public void setActiveNamingButton(bool isActive) => m_namingButton?.SetActive(isActive);

    public void setActiveHelpButtons(bool isActive)
    {
        foreach (SceneObject button in m_helperButtons)
            button.SetActive(isActive);
    }

    /// <summary>What the chosen training costs, or that there is nothing to train.</summary>
    public void setTrainButton()
    {
        // Without a fee label the card offers no training, so the hint and the button stay
        // untouched too.
        if (m_textTrainFee is null || horse is not { } shown)
            return;

        bool isAvailable = FarmHorseController.getInstance().checkTrainAvailable(shown.uuid, m_trainTypes);
        m_maxTrain?.SetActive(!isAvailable);
        // The button component is looked for on m_objTrainSelect itself; without one only the hint
        // and the fee change.
        if (m_objTrainSelect?.GetComponent<Button>() is { } start)
            start.Interactable = isAvailable;
        // The fee depends on the grade of the horse. When training can add nothing the old fee
        // stays in the label, with m_maxTrain shown in its stead.
        if (isAvailable && tables.findHorseGradeRow(shown) is { } row)
            setText(m_textTrainFee, row.trainingPrice);
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        // The countdown holds a callback into this card, so it must not go on ticking once the
        // card is disposed of.
        m_countdown.stop();
        m_portrait?.clear();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Destruction stops the countdown as well, whether or not Dispose has run; the portrait is
        // cleared only there.
        m_countdown.stop();
    }

    private static void setText(Label? label, long value)
    {
        if (label is not null)
            label.Text = StringHelper.getCommaInt(value);
    }

    private void begin(string horseUuid, bool isActiveHelpButton, bool isActiveNamingButton, eProfileMode mode, eStatViewType viewType)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(horseUuid), "horse is null");
        // The mode and the uuid must be in place before the first lookup or drawing, so each
        // initializer calls this first.
        m_profileMode = mode;
        m_statViewType = viewType;
        itemUuid = horseUuid;
        setActiveHelpButtons(isActiveHelpButton);
        setActiveNamingButton(isActiveNamingButton);
    }

    private void showPortrait()
    {
        m_portrait?.show(itemUuid, m_profileMode);
        // Follows show, because the equipment goes on the model that the portrait holds by then.
        setItemEquip();
    }

    /// <summary>Only a horse that is home and free can be sold or lent.</summary>
    private void enableTrade(bool isIdle)
    {
        // While a horse is chosen for training, the sell button is left as it is; the rent button
        // follows isIdle in every mode.
        if (m_btnSell is not null && m_profileMode != eProfileMode.TrainHouseSelect)
            Ui.setEnabled(m_btnSell, isIdle);
        if (m_btnRent is not null)
            Ui.setEnabled(m_btnRent, isIdle);
    }

    private void setPrices(LocalMyHorse horse)
    {
        // A horse without a grade leaves both labels alone. A graded one whose price is not found
        // shows 0.
        if (horse.grade == eHorseGrade.NONE)
            return;

        setText(m_txtSellValue, HorsePrices.findSellPrice(horse) ?? 0);
        setText(m_txtRentValue, HorsePrices.findRentPrice(horse) ?? 0);
    }

    private void setGender(eGender gender)
    {
        // Both is a choice for lists, not the gender of one horse, so it has no picture or text
        // here.
        if (gender == eGender.Both)
            return;

        if (m_imgGender is not null)
            m_imgGender.Sprite = GameResourceHelper.getInstance().getSprite(gender);
        if (m_textGender is not null)
            m_textGender.Text = StringHelper.get(gender);
    }

    private void setPotential(string uuid)
    {
        m_potential?.setPotential(uuid);
        if (m_potentialControl is not { } control)
            return;

        control.initPotential(uuid);
        // Assigned, not added, so showing horse after horse does not pile up handlers. After a
        // change of talents the abilities are refreshed first, then the talent display, if there
        // is one.
        control.cbReturnHorseEvent = setAbility;
        if (m_potential is not null)
            control.cbReturnHorseEvent += m_potential.setItemEvent;
    }
}
