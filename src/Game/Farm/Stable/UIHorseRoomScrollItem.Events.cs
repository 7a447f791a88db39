/*
 * Turns item events into what a room shows: the models of horse and mother, and for a training
 * ring either its trainee, the free ring or the lock. An event enters through setItemEvent, which
 * advances the room's own state machine and then passes the event to the profile card; the event
 * methods are the answers of that machine. They share slotUuid and itemUuid, which tell the ring
 * and its horse. The button methods lead on to building, shop and breeding.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

// What is seen in the room while its horse does something, and what its buttons do.
public partial class UIHorseRoomScrollItem
{
    private static LocalBuilding? trainingHouse => ItemHelper.instance.findBuildingByType(eFarmHouse.Trainning);

    /// <summary>Room and card hear the same.</summary>
    public override void setItemEvent(eItemEvent eEvent, object? obj)
    {
        LocalMyHorse? owned = horse;
        // The state is read before the machine advances and compared afterwards. If the horse went
        // from Train to TrainDone meanwhile, passing on the old event would set the card back.
        eItemEvent? state = owned?.itemEvent;
        setEventTransition();
        m_ItemEvent.Advance(eEvent, obj);
        // The wait may have ended as its countdown began: the card has heard that already.
        if (owned?.itemEvent == state)
            m_profile?.setItemEvent(eEvent, obj);
    }

    /// <summary>A horse has begun its training in this room.</summary>
    public void setItemIdFromTrain(string horseUuid)
    {
        // Only a room without a horse takes one, and only if the training house has that horse in
        // this very slot.
        if (itemUuid.Length == 0 && findTrainingSlot(horseUuid)?.uuid == slotUuid)
            itemUuid = horseUuid;
    }

    public void onLock() => expand(eFarmHouse.Trainning);

    public void onHorseHouseExpansion() => expand(m_isFoal ? eFarmHouse.FoalHouse : eFarmHouse.HorseHouse);

    public void onGoToHorseShop() => GameMsgHelper.post(new GotoShop(eShopCategory.Horse, eItemShopTab.None));

    public void onGoToMating()
    {
        if (GameUIHelper.getInstance().getWindow<UIHorseRoomWindow>(nameof(eResource.UIHorseRoomWindow)) is not { } window)
            return;

        if (farm.isEnoughMatingLevel())
            window.onHorseMating();
        else
            window.onHorseMatingLevelLimit();
    }

    protected override void eventNone(object? obj) => show(m_Horse, true);

    protected override void eventCondition(object? obj) => show(m_Horse, true);

    protected override void eventRent(object? obj) => show(m_Horse, false);

    protected override void eventTrain(object? obj)
    {
        // The model is hidden for any training, wherever it takes place; the trainee's card
        // appears only in the ring that holds the horse.
        show(m_Horse, false);
        if (isTrainedHere(obj))
            showTrainee((string)obj!);
    }

    protected override void eventTrainDone(object? obj)
    {
        show(m_Horse, true);
        if (isTrainedHere(obj))
            showTrainee((string)obj!);
    }

    protected override void eventPragnant(object? obj)
    {
        show(m_Horse, false);
        show(m_HorseMom, true);
    }

    protected override void eventPragnantDone(object? obj) => showFamily(obj);

    // A mare is with her foal, in the other house.
    protected override void eventGrowUp(object? obj) => showFamily(obj);

    protected override void eventChild(object? obj) => showFamily(obj);

    protected override void eventUnLockTrain(object? obj)
    {
        // Only a ring still shown as locked goes on: one with a trainee or a free button is left
        // alone.
        if (m_profileMode != eProfileMode.TrainHouse || m_objProfile is { ActiveSelf: true } || m_objTrainBtn is { ActiveSelf: true })
            return;

        // Before a ring is built, slotUuid holds its number as text. With "3" the built slot
        // number 3 is looked for, and showFree then puts that slot's real uuid in its place.
        if (int.TryParse(slotUuid, CultureInfo.InvariantCulture, out int number) && trainingHouse?.slotList.Find(slot => slot.slot == number) is { } built)
            showFree(built.uuid);
    }

    protected override void eventCheckTrainSlot(object? obj)
    {
        if (trainingHouse is not { } house)
            return;

        m_objProfile?.SetActive(false);
        m_objNotTraining?.SetActive(true);
        // A slot that the house knows is emptied and offered as free; otherwise the lock is shown.
        if (house.slotList.Exists(slot => slot.uuid == slotUuid))
        {
            itemUuid = "";
            showFree(slotUuid);
            return;
        }

        m_objTrainBtn?.SetActive(false);
        m_objLockBtn?.SetActive(true);
    }

    /// <summary>
    /// Null, an empty text or an object of another type finds no slot, which is why callers may
    /// cast to string once a slot was found.
    /// </summary>
    private static LocalSlot? findTrainingSlot(object? horseUuid) =>
        horseUuid is string { Length: > 0 } uuid ? trainingHouse?.slotList.Find(slot => slot.horseUuid == uuid) : null;

    private static void show(HorseAnimation? model, bool isShown) => model.OrNull()?.Owner.SetActive(isShown);

    private static void expand(eFarmHouse kind)
    {
        if (ItemHelper.instance.findBuildingByType(kind) is { } house)
            farm.openHorseHouseExpansionMsgBox(house.uuid);
    }

    private bool isTrainedHere(object? horseUuid) => slotUuid.Length > 0 && findTrainingSlot(horseUuid)?.uuid == slotUuid;

    private void showFamily(object? obj)
    {
        // An event without a known horse leaves both models as they are.
        if (ItemHelper.instance.findSelectHorseByUuid(obj as string) is null)
            return;

        show(m_Horse, m_profileMode != eProfileMode.FarmHorse);
        show(m_HorseMom, true);
    }

    private void showTrainee(string horseUuid)
    {
        // Trainee, empty ring, free button and lock share the same space, so all four are set
        // together.
        m_objProfile?.SetActive(true);
        m_objTrainBtn?.SetActive(false);
        m_objLockBtn?.SetActive(false);
        m_objNotTraining?.SetActive(false);
        m_profile?.initializeOne(horseUuid, isActiveHelpButton: false, isActiveNamingButton: false, eProfileMode.FarmHorse, "", []);
    }

    private void showFree(string builtSlotUuid)
    {
        // The ring's button reads slotUuid when tapped, so the uuid is stored before the button
        // appears.
        slotUuid = builtSlotUuid;
        m_objTrainBtn?.SetActive(true);
        m_objLockBtn?.SetActive(false);
    }
}
