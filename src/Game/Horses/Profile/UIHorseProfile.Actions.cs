/*
 * Turns clicks on the horse card into requests, windows and messages. OnClickSkip, onOk and
 * OnClickCure pass the horse's current event to m_ItemSkipEvent, and the eventSkip overrides hold
 * what is done for each kind of event: a direct request, a question or another window. The horse
 * can be missing, in which case the actions that read its state do nothing. Renting asks the
 * player first, and looks at the horse's state again once the answer is there.
 */
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

// What the buttons of the card do.
public partial class UIHorseProfile
{
    /// <summary>
    /// Looked up at each use, so the card holds on to no instance.
    /// </summary>
    private static FarmHorseController farm => FarmHorseController.getInstance();

    private static GameUIHelper windows => GameUIHelper.getInstance();

    /// <summary>Ends at once what a horse is doing, if it is the one shown.</summary>
    public void setHorseSkipEvent(eItemEvent itemEvent, object? uuid)
    {
        // The event may concern a horse on another card, which this one ignores. The cast takes a
        // string or null; an object of another type would throw.
        if ((string?)uuid != itemUuid)
            return;

        setEventTransition();
        m_ItemSkipEvent.Advance(itemEvent, uuid);
    }

    /// <summary>The button beside the timer.</summary>
    public void OnClickSkip()
    {
        if (horse is { } shown)
            setHorseSkipEvent(shown.horseEvent, shown.uuid);
    }

    /// <summary>
    /// Ok and Cure take the same path as Skip: the horse's event decides what happens, not the
    /// button that was pressed.
    /// </summary>
    public void onOk() => OnClickSkip();

    public void OnClickCure() => OnClickSkip();

    public void OnClickTrainDone()
    {
        // Asks the server directly, without the window for shortening time. eventSkipTrainDone
        // comes here too.
        if (horse is { } shown)
            farm.requestSkipHorseEvent(isAd: true, shown.uuid, shown.horseEvent, null);
    }

    /// <summary>Pays for a foal to be grown at once.</summary>
    public void OnClickFoalToChildDirect() =>
        farm.requestSkipHorseEvent(isAd: false, itemUuid, eItemEvent.GrowUp, (_, _) => m_objStatus?.SetActive(false));

    public void OnClickMoveFoalHouse()
    {
        if (horse is not { } shown)
            return;

        // The request wants the parent first and the foal second, whichever of them the card
        // shows: an adult gives its own uuid and its foalId, a younger horse its parentId and its
        // own uuid.
        if (shown.horseBio == eHorseBio.Adult)
            farm.requestMatingBorn(shown.uuid, shown.foalId);
        else
            farm.requestMatingBorn(shown.parentId, shown.uuid);
    }

    /// <summary>The horse works for others for a while, and earns its rent. The player hears first how long, and how much.</summary>
    public void OnClickRentHorse()
    {
        // Without a horse, with a busy one or without a row for its grade, no question is opened.
        if (horse is not { isIdle: true } shown || tables.findHorseGradeRow(shown) is not { } grade)
            return;

        // Splits rentTime by 60 into the first two parts: 150 gives 2 and 30, with 0 for the last.
        string time = StringHelper.toDuration(grade.rentTime / 60, grade.rentTime % 60, 0);
        windows.openOkCancelMsgBox(StringHelper.get("rent_out"), StringHelper.get("rent_out_text", shown.name, time, HorsePrices.findRentPrice(shown) ?? 0),
            eResource.UIMsgBoxCommon, () => rentOut(shown), null);
    }

    private void rentOut(LocalMyHorse shown)
    {
        // It may have begun something else while the question was open.
        if (!shown.isIdle)
            return;

        GameServer.getInstance().requestStartHorseEvent(shown.uuid, "", eItemEvent.Rent, (_, _) =>
        {
            // The pasture is refreshed and the mission reported even if the card has gone
            // meanwhile; only setInfo needs it alive.
            FarmHorseController.refreshPasture();
            if (this.IsAlive())
                setInfo(shown);
            GameServer.getInstance().requestProgressMission(eMission.RentHorse, 0, 0, true);
        });
    }

    public void OnClickSellHorse()
    {
        // The last adult can't be sold. This is tested before idleness, so a player with one adult
        // gets the message even while it is busy; a busy horse among several is passed over
        // without a word.
        if (ItemHelper.instance.getMyAdultHorseCount() < 2)
        {
            windows.openCenterMsgBoxFromCode("common_information", "sytsem_horse_sellerror", eResource.UIMsgBoxCommon, null);
            return;
        }

        if (horse is { isIdle: true } shown)
            askToSell(shown);
    }

    /// <summary>Warns when it is the last of its gender.</summary>
    internal static void askToSell(LocalMyHorse shown)
    {
        // The count includes the horse itself, so 1 means that no other adult shares its gender.
        bool isLastOfGender = ItemHelper.instance.findHorsesAllAdultByGender(shown.gender).Count == 1;
        string warning = shown.gender == eGender.Male ? "system_horse_male" : "system_horse_female";
        // The box finds its horse by uuid. Pressing Ok only sends the request; pasture and farm
        // are refreshed in the callback of the sale.
        windows.openMsgBoxWithData<UIGameMsgBoxSellHorse>(new UIMsgBoxData
        {
            title = StringHelper.get("system_horse_sell", HorsePrices.findSellPrice(shown) ?? 0),
            body = isLastOfGender ? StringHelper.get(warning) : "",
            type = UIMsgBox.eType.OkCancel,
            name = nameof(eResource.UIGameMsgBoxSellHorse),
            resPath = tables.getResourcePath((int)eResource.UIGameMsgBoxSellHorse) ?? "",
            isInactiveCurrent = false,
            isMsgBox = true,
            uuid = shown.uuid,
            okCallback = () => farm.requestSellHorse(shown.uuid, static () =>
            {
                FarmHorseController.refreshPasture();
                GameMsgHelper.post(new RefreshFarmHorseMsg());
            }),
        });
    }

    /// <summary>Feeds the horse.</summary>
    public void onCondition() => windows.openOnTop<UIWindow>(new UIFeedItemWindowData
    {
        resourceId = eResource.UIFeedItemWindow,
        isInactiveCurrent = false,
        horseUuid = itemUuid,
    });

    /// <summary>
    /// A horse whose subEvent is ReadyPotential opens on the Poten tab, and any other on Info.
    /// Handing on cbReturnHorseEvent lets changes made in that window reach whoever listens to this
    /// card.
    /// </summary>
    public void onHorseInfo()
    {
        GameMsgHelper.post(new setEnableBottomUI(false));
        windows.openOnTop<UIWindow>(new UIHorseProfileWindowData
        {
            resourceId = eResource.UIHorseProfileWindow,
            horse_uuid = itemUuid,
            eProfileTab = horse is { subEvent: eItemEvent.ReadyPotential } ? eHorseProfileTab.Poten : eHorseProfileTab.Info,
            cbReturnHorseEvent = cbReturnHorseEvent,
        });
    }

    public void onSpecHorseInfo() => onHorseInfo();

    /// <summary>
    /// Starts from the name as the card shows it. The callback renames this card and tells
    /// UIHorseRoomWindow which horse has changed.
    /// </summary>
    public void onNaming() => windows.openHorseNamingWindow(itemUuid, horseName, name =>
    {
        setName(name);
        windows.sendMessageUI(eResource.UIHorseRoomWindow, eMessageUI.ChangeName, itemUuid);
    });

    public void onSpeedMax() => GameMsgHelper.post(new ToastMsg(StringHelper.get("system_race_maxspeed"), false));

    public void onPotentialGuide() => windows.openOnTop<UIWindow>(new UIPotentialGuideWindowData
    {
        resourceId = eResource.UIPotentialGuideWindow,
        isInactiveCurrent = false,
        horseGrade = m_horseGrade,
    });

    /// <summary>
    /// Curing has a window of its own, while training, pregnancy and growing up share
    /// UIHorseTimeReduceWindow.
    /// </summary>
    protected override void eventSkipCure(object? obj) => openTimeReduceWindow(eResource.UIHorseCureWindow);

    protected override void eventSkipTrain(object? obj) => openTimeReduceWindow(eResource.UIHorseTimeReduceWindow);

    protected override void eventSkipTrainDone(object? obj) => OnClickTrainDone();

    /// <summary>Rent can't be hurried: who comes home early has earned less.</summary>
    protected override void eventSkipRent(object? obj)
    {
        if (horse is not { } shown)
            return;

        windows.openOkCancelMsgBox(StringHelper.get("rent_bring_home"), StringHelper.get("rent_bring_home_text", shown.name), eResource.UIMsgBoxCommon,
            () =>
            {
                // Meanwhile he may have come home by himself.
                if (shown.itemEvent == eItemEvent.Rent)
                    farm.requestSkipHorseEvent(isAd: false, shown.uuid, eItemEvent.Rent, null);
            },
            null);
    }

    protected override void eventSkipPragnant(object? obj) => openTimeReduceWindow(eResource.UIHorseTimeReduceWindow);

    protected override void eventSkipPragnantDone(object? obj)
    {
        if (horse is not { } shown)
            return;

        // The card may show the mother or the foal: with haveFoal the foal is found through
        // foalId, otherwise the horse shown is taken for the foal itself.
        windows.openGameWindow<UIWindow>(new UIFoalCreateWindowData
        {
            resourceId = eResource.UIFoalCreateWindow,
            horseUuid = shown.haveFoal ? shown.foalId : shown.uuid,
            profileMode = m_profileMode,
            checkMode = m_profileMode,
        });
    }

    protected override void eventSkipGrowUp(object? obj)
    {
        // Without room no window opens, so no time can be shortened from here.
        if (HorseSkips.checkRoom())
            openTimeReduceWindow(eResource.UIHorseTimeReduceWindow);
    }

    protected override void eventSkipChild(object? obj)
    {
        if (horse is { } shown)
            HorseSkips.growUp(shown);
    }

    /// <summary>
    /// Joins two callbacks: the listener of the card is called first, then the card's own
    /// setItemEvent. If nobody listens, the sum is setItemEvent alone.
    /// </summary>
    private void openTimeReduceWindow(eResource window) => HorseSkips.openTimeReduceWindow(itemUuid, window, cbReturnHorseEvent + setItemEvent);
}
