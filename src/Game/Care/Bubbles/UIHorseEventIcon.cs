/*
 * Shows the state of one horse as a symbol over it and turns a touch into the fitting action.
 * initialize and status messages pass the horse's event to setItemEvent, and the event overrides
 * pick a symbol through show, which also runs the countdown. A touch goes through onClick to the
 * camera, to a wish or to m_ItemSkipEvent, for which the eventSkip overrides open windows or send
 * requests. m_profileMode comes before all of this: in photo mode status messages are ignored.
 * UIHorseEventIcons makes one for each horse, passes messages on and moves the bubble by shift.
 */
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>
/// A bubble over a horse of the farm: what it is busy with or needs. A touch does something about it. While photos are
/// taken the bubbles offer the horses for theirs.
/// </summary>
public partial class UIHorseEventIcon : UIHud
{
    /// <summary>A horse that is nearly at its best asks for nothing.</summary>
    private const float Satisfied = 95f;

    private readonly ItemCountdown m_countdown;

    private SceneObject m_bg = null!;

    /// <summary>Behind the symbol when something is done and waits to be taken.</summary>
    private SceneObject m_done = null!;

    private Image m_icon = null!;
    private eProfileMode m_profileMode;

    public UIHorseEventIcon() => m_countdown = new ItemCountdown((itemEvent, _, _, _) =>
    {
        // The condition may reach 95 while the bubble is counting; it then goes without waiting
        // for a new status message.
        if (itemEvent == eItemEvent.Condition && horse is { condition: >= Satisfied })
            m_bg.SetActive(false);
    });

    /// <summary>It is shown, and not only kept ready.</summary>
    public bool isBubbleSeen => m_bg.ActiveInHierarchy;

    /// <summary>How far the bubble is from its place, so that it covers no other.</summary>
    public Vector2 shift { get; set; }

    /// <summary>Where <see cref="shift"/> is going; null until the bubble is seen.</summary>
    public Vector2? shiftGoal { get; set; }

    private LocalMyHorse? horse => ItemHelper.instance.findSelectHorseByUuid(itemUuid);

    private static FarmHorseController farm => FarmHorseController.getInstance();

    /// <summary>What the horse wishes for now, if it is the one that the player goes about with.</summary>
    private HorseEventTypeRow? wish =>
        !HorseEventHandler.isNullInstance() && farm.curHorseUuid == itemUuid ? HorseEventHandler.instance.wish : null;

    /// <summary>
    /// The body that walks about the farm, apart from the data in horse; null while the farm's
    /// helper or that body is missing.
    /// </summary>
    private FarmHorse? actor => FarmEntityHelper.isNullInstance() ? null : FarmEntityHelper.instance.horses.Find(shown => shown.horseUuid == itemUuid).OrNull();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        itemUuid = ((UIHorseEventIconData)data).horseUuid;
        // Most of what a horse may be busy with has no symbol.
        m_bg.SetActive(false);
        // Needs itemUuid to be set already, since messageHorseStatus drops whatever is not meant
        // for this horse.
        messageHorseStatus(itemUuid);
    }

    public void onClick()
    {
        if (horse is not { } owned)
            return;

        // The order counts: photo mode comes first, and a wish is granted only to an idle horse.
        // With a gift ready the wish is passed over, so that the touch goes on to the skip
        // handlers, where eventSkipNone and eventSkipCondition lead to the stable.
        if (m_profileMode == eProfileMode.Photo)
            eventSkipPhoto();
        else if (owned.isIdle && !isPotential() && wish is { } wished)
            grant(wished.horseEvent);
        else
            m_ItemSkipEvent.Advance(owned.itemEvent, owned.uuid);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    protected override void OnWake()
    {
        base.OnWake();
        // A payload of another type counts as the ordinary farm mode.
        m_messageUI.AddTransition(eMessageUI.ChangeProfileMode, mode => setProfileMode(mode is eProfileMode chosen ? chosen : eProfileMode.FarmHorse));
        // The whole object is switched and not m_bg, so a bubble that had hidden itself is still
        // hidden when the object comes back. Anything but true hides it.
        m_messageUI.AddTransition(eMessageUI.EnableObject, isShown => Owner.SetActive(isShown is true));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    protected override void messageHorseStatus(object? data)
    {
        // The overlay sends a message to all its bubbles, so each one answers only to its own
        // uuid. In photo mode the camera symbol would otherwise be overwritten.
        if (m_profileMode != eProfileMode.Photo && data as string == itemUuid && horse is { } owned)
            setItemEvent(owned.itemEvent, owned.uuid);
    }

    protected override void eventNone(object? obj)
    {
        // A ready gift comes before a wish, which is tried only when showPotential has shown
        // nothing.
        if (!showPotential() && !showWish())
            m_bg.SetActive(false);
    }

    protected override void eventCondition(object? obj)
    {
        if (showPotential() || showWish())
            return;

        // Hidden first, so that no old symbol stays when the horse is missing or well enough. At
        // 94.9 the carrot is shown, at 95 nothing is.
        m_bg.SetActive(false);
        if (horse is { condition: < Satisfied })
            show("carrot", isDone: false, isTimed: true);
    }

    /// <summary>
    /// Disease and injury share this handler, so the horse's own event decides on the symbol.
    /// </summary>
    protected override void eventInjury(object? obj) =>
        show(horse is { itemEvent: eItemEvent.Disease } ? "icon_event_disease" : "icon_event_injury", isDone: false, isTimed: false);

    protected override void eventTrain(object? obj) => show("icon_training_ring", isDone: false, isTimed: true);

    protected override void eventTrainDone(object? obj) => show("icon_training_ring", isDone: true, isTimed: false);

    protected override void eventGrowUp(object? obj) => show("icon_foal_barn", isDone: false, isTimed: true);

    protected override void eventChild(object? obj) => show("icon_foal_barn", isDone: true, isTimed: false);

    protected override void eventSkipCure(object? obj) => HorseSkips.openTimeReduceWindow(itemUuid, eResource.UIHorseCureWindow, setItemEvent);

    protected override void eventSkipTrain(object? obj) => HorseSkips.openTimeReduceWindow(itemUuid, eResource.UIHorseTimeReduceWindow, null);

    protected override void eventSkipTrainDone(object? obj) => farm.requestSkipHorseEvent(isAd: true, itemUuid, eItemEvent.TrainingDone, null);

    protected override void eventSkipGrowUp(object? obj)
    {
        if (HorseSkips.checkRoom())
            HorseSkips.openTimeReduceWindow(itemUuid, eResource.UIHorseTimeReduceWindow, null);
    }

    protected override void eventSkipChild(object? obj)
    {
        if (horse is { } owned)
            HorseSkips.growUp(owned);
    }

    /// <summary>
    /// The result is not needed: without a ready gift the touch simply does nothing here.
    /// </summary>
    protected override void eventSkipNone(object? obj) => gotoPotential();

    protected override void eventSkipCondition(object? obj)
    {
        if (gotoPotential())
            return;

        openFeedWindow();
    }

    private void openFeedWindow() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIFeedItemWindowData
    {
        resourceId = eResource.UIFeedItemWindow,
        isInactiveCurrent = false,
        horseUuid = itemUuid,
    });

    private void setProfileMode(eProfileMode mode)
    {
        // Stored before messageHorseStatus is called, since that returns early as long as the
        // field says Photo.
        m_profileMode = mode;
        if (mode != eProfileMode.Photo)
        {
            // Sends the horse back from the place to which eventSkipPhoto may have called it.
            actor?.returnToFarmPosition();
            messageHorseStatus(itemUuid);
        }
        else if (horse is { isHurt: false })
        {
            show("mark_camera", isDone: true, isTimed: false);
        }
        else
        {
            // A horse that is hurt or not found is not offered for a photo.
            m_bg.SetActive(false);
        }
    }

    /// <summary>Some wishes take a while to be fulfilled; for the others it is enough that somebody looks.</summary>
    private void grant(eItemEvent wished)
    {
        switch (wished)
        {
            case eItemEvent.Feed:
                openFeedWindow();
                break;
            case eItemEvent.Play:
                FarmPause.during(new UIGameWindowData { resourceId = eResource.UIPlayWithWindow });
                break;
            case eItemEvent.TakePicture:
                eventSkipPhoto();
                break;
            default:
                // These wishes need no window and no walk, so they are fulfilled by the touch
                // itself.
                HorseEventHandler.instance.fulfil(wished, itemUuid);
                break;
        }
    }

    private void eventSkipPhoto()
    {
        FarmHelper.instance.GetFarmHorseAnimationController().stopHorse();
        GameMsgHelper.post(new setEnableHorsePhotoButtonAll(false));
        // openCamera is handed to the walk as its callback, so without a body on the farm no
        // camera opens from here.
        actor?.startMovetoPhotoPosition(openCamera);
    }

    private void openCamera()
    {
        // While the horse was coming the player has turned to something else.
        if (!GameUIHelper.getInstance().isCurrentWindow(eResource.UIFarmMainMiddle))
        {
            GameMsgHelper.post(new setEnableHorsePhoto(false));
            return;
        }

        // Paired with the destroyCallback below, which ends the pause when the window is
        // destroyed. The early return stands before it, so that no pause begins without a window
        // to end it.
        FarmPause.begin();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UICameraModeWindowData
        {
            resourceId = eResource.UICameraModeWindow,
            posLayer = eUIPos.Top,
            horseUuid = itemUuid,
            destroyCallback = FarmPause.end,
        });
    }

    private bool showWish()
    {
        if (wish is not { } wished)
            return false;

        // A wish whose icon has no name in the tables gets the heart instead.
        show(GameTableHelper.instance.getResourceName(wished.iconId) ?? "icon_event_heart", isDone: true, isTimed: false);
        return true;
    }

    private void show(string symbol, bool isDone, bool isTimed)
    {
        // A countdown left from the former symbol has to end first, as its callback could hide the
        // new one. States without a time start none, so they stay until the next change.
        m_countdown.stop();
        m_icon.SpriteName = symbol;
        m_done.SetActive(isDone);
        m_bg.SetActive(true);
        if (isTimed && horse is { } owned)
            m_countdown.start(owned.uuid, owned.itemEvent);
    }

    /// <summary>
    /// Read from subEvent and not itemEvent, so a gift can be ready while the horse's main event is
    /// something else.
    /// </summary>
    private bool isPotential() => horse is { subEvent: eItemEvent.ReadyPotential };

    private bool showPotential()
    {
        if (isPotential())
            show("icon_potential", isDone: true, isTimed: false);
        // Tells the caller whether the symbol is taken, so that neither a wish nor the carrot
        // replaces it.
        return isPotential();
    }

    /// <summary>A hidden gift is about to awake: that is seen in the stable.</summary>
    private bool gotoPotential()
    {
        // False leaves the touch to the caller: eventSkipCondition then opens the feed window.
        if (!isPotential())
            return false;

        // The request carries the horse's uuid into the stable scene, with no cut scene chosen.
        var request = new GameCutSceneHelper.cutSceneData { m_curCutScene = eCutScene.None, m_curHorseUuid = itemUuid };
        GameMsgHelper.post(new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse, null, request));
        return true;
    }
}
