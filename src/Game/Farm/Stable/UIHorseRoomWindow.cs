/*
 * Runs the stable window: it switches between the horses' rooms, the foals' rooms and breeding,
 * and keeps camera, buttons and house card in step with the tab. setTab is the centre; it stores
 * the tab in m_HorseHouseStatus, from which findPosition and findHouse derive the rest, and fills
 * a list or opens the breeding window. Messages go first to the window and then to both lists, the
 * hidden one included. For looking after a foal the window stays open beneath, hides its menu and
 * cards, and brings them back through a callback.
 */
using System.Collections;
using Engine.Rendering;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Scenery;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>
/// The stable: the rooms of the horses or those of the foals, what can be built on, and the way to breeding. The camera
/// of the farm stands before the rooms meanwhile.
/// </summary>
public partial class UIHorseRoomWindow : UIGameWindow
{
    private const float ZoomTime = 0.3f;
    /// <summary>
    /// Lowest grade id among a foal's growth chances that brings the offer in messageSelectItem.
    /// </summary>
    private const int LowestPraisedGrade = 3;

    /// <summary>
    /// Key of the offer's row in the shop table.
    /// </summary>
    public int m_bundleId = 60202;

    private UIHorseRoomScrollView m_horseScrollView = null!;
    private UIFoalRoomScrollView m_foalScrollView = null!;

    /// <summary>Leads from the foals to the horses, and back.</summary>
    private SceneObject m_objHorseRoom = null!;

    private SceneObject m_objFoalRoom = null!;
    private HouseCard m_upgrade = null!;
    private SceneObject m_manageButton = null!;
    private SceneObject m_matingButton = null!;
    private SceneObject m_btnMatingLimit = null!;
    private Label m_matingLimitLevel = null!;
    private SceneObject m_bottomMenu = null!;
    /// <summary>
    /// Holds Mate while the breeding window is open; findPosition and findHouse then give null, and
    /// the code that depends on them does nothing.
    /// </summary>
    private eHorseHouseTab m_HorseHouseStatus;
    /// <summary>
    /// The running zoom, kept so that a new zoom or a change of room can stop it.
    /// </summary>
    private Routine? m_zoom;

    private static ItemHelper items => ItemHelper.instance;

    private static FarmHorseController farm => FarmHorseController.getInstance();

    private static GameUIHelper windows => GameUIHelper.getInstance();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Without window data of the right type, or without data at all, the horses' rooms are
        // opened.
        setTab((data as UIHorseRoomWindowData)?.eTab ?? eHorseHouseTab.HorseHouse);
        setMatingButton();
        m_matingLimitLevel.Text = StringHelper.levelToStr(GameTableHelper.instance.getMateOpenPlayerLevel());
    }

    public void setTab(eHorseHouseTab tab)
    {
        // Choosing the open tab again neither moves the camera nor refreshes the list.
        if (tab == m_HorseHouseStatus)
            return;

        eHorseHouseTab previous = m_HorseHouseStatus;
        // Set before anything else, because enterRoom and setEffectHouse read the new tab from
        // this field.
        m_HorseHouseStatus = tab;
        bool isHorses = tab == eHorseHouseTab.HorseHouse, isFoals = tab == eHorseHouseTab.FoalHouse;
        // For breeding both flags are false, so lists and tab buttons are all hidden before its
        // window opens.
        m_horseScrollView.Owner.SetActive(isHorses);
        m_foalScrollView.Owner.SetActive(isFoals);
        m_manageButton.SetActive(isHorses);
        m_objFoalRoom.SetActive(isHorses);
        m_objHorseRoom.SetActive(isFoals);
        if (tab == eHorseHouseTab.Mate)
        {
            // The earlier tab goes along so that the breeding window knows where it was opened
            // from.
            openMating(previous);
            return;
        }

        if (!isHorses && !isFoals)
            return;

        // The list is already active at this point and is filled after the camera has been sent to
        // its room.
        enterRoom();
        fill(isFoals ? m_foalScrollView : m_horseScrollView, isFoals);
        setEffectHouse();
    }

    /// <summary>Leaves for the farm.</summary>
    public override void back() =>
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();

    public override void resume(UIWindowData data)
    {
        base.resume(data);
        // Windows that lay over this one have hidden the way back to the farm.
        GameMsgHelper.post(new setEnableBottomUI(true));
        // Under the Mate tab there is no position, and the volume is left as it is.
        if (findPosition() is { } position)
            GameMsgHelper.post(new ChangeGlovalVolume(position));
    }

    public override void refresh()
    {
        base.refresh();
        // Both lists are refreshed, so the hidden one is not out of date when its tab is opened.
        m_horseScrollView.refresh();
        m_foalScrollView.refresh();
        setMatingButton();
    }

    public override void recvMessage(object message, object? data)
    {
        // The window goes first because a message may open a tab. A list filled for the first time
        // then has its transitions registered before the same message reaches it.
        advanceMessage(message, data);
        m_horseScrollView.recvMessage(message, data);
        m_foalScrollView.recvMessage(message, data);
        // A message may have come with a new player level, so the choice between the breeding
        // button and its lock is made again.
        setMatingButton();
    }

    public void onHorseRoom()
    {
        // A zoom still under way would go on changing the field of view after the switch to the
        // horses.
        m_zoom?.Stop();
        setTab(eHorseHouseTab.HorseHouse);
    }

    public void onFoalRoom() => setTab(eHorseHouseTab.FoalHouse);

    public void onHorseManage() => farm.openHorseManage();

    public void onHorseUpgrade()
    {
        // The upgrade window needs just the kind of house, while the expansion below needs the
        // uuid and so the building itself.
        if (findHouse() is { } house)
            farm.openUpgradeBuildingWindow(house);
    }

    public void onHorseExpansion()
    {
        if (findHouse() is { } kind && items.findBuildingByType(kind) is { } house)
            farm.openHorseHouseExpansionMsgBox(house.uuid);
    }

    /// <summary>Breeding needs room for a foal, a mare and a stallion. What is missing is told, with the way to get it.</summary>
    public void onHorseMating()
    {
        // Room for the foal is asked first. If it is lacking, the message about the barn comes up
        // and the horses are not looked at.
        if (!items.checkFoalHouseAvailable())
        {
            if (items.findBuildingByType(eFarmHouse.FoalHouse) is { } barn)
                farm.openHorseMsgBoxCenter(barn.uuid);
            return;
        }

        // One lack is told at a time: with neither a male nor a female adult, the message is about
        // the male. Accepting it leads to the shop through cbGotoShop.
        string? missing = items.findHorsesAllAdultByGender(eGender.Male).Count == 0 ? "system_horse_nomale"
            : items.findHorsesAllAdultByGender(eGender.Female).Count == 0 ? "system_horse_nofemale" : null;
        if (missing is null)
        {
            m_zoom?.Stop();
            setTab(eHorseHouseTab.Mate);
            return;
        }

        windows.openOkCancelMsgBox(
            StringHelper.get("mission_daily_03"), StringHelper.get(missing), eResource.UIMsgBoxCommon, cbGotoShop, null);
    }

    public void onHorseMatingLevelLimit() => windows.openMatingLevelMsgBox();

    public void cbGotoShop() =>
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene(eResource.None, eScene.Store, eShopCategory.Horse, null);

    /// <summary>Walks along the row to the stall of this horse.</summary>
    public void showStall(string horseUuid) => m_horseScrollView.showStall(horseUuid);

    /// <summary>Looks after a foal. Until that ends, everything else makes way.</summary>
    public void openGrowthWindow(string horseUuid)
    {
        // The cards are hidden and the row starts to glide to the foal before the growth window
        // opens over it.
        setGrowthMode(true, horseUuid);
        m_foalScrollView.getFirstAndLastItem(horseUuid, out bool isFirst, out bool isLast);
        // The current window is not made inactive, as the foal is still seen in its list and a
        // disabled entry switches its stall off.
        windows.openGameWindow<UIWindow>(new UIGrowthWindowData
        {
            resourceId = eResource.UIGrowthWindow,
            isInactiveCurrent = false,
            horseUuid = horseUuid,
            isFirstScrollItem = isFirst,
            isLastScrollItem = isLast,
            returnCallback = lastUuid =>
            {
                // The window may have been destroyed in the meantime, hence the test. The uuid is
                // the one handed back on closing, so the row comes to rest at that foal even if
                // another was chosen.
                if (this.IsAlive())
                    setGrowthMode(false, lastUuid);
            },
        });
    }

    public void loadGrowthEffect(string horseUuid) => m_foalScrollView.loadGrowthEffect(horseUuid);

    public void selectNextFoal(string horseUuid, Action<string, bool, bool> callback) => m_foalScrollView.selectNextFoal(horseUuid, callback);

    public void selectPrevFoal(string horseUuid, Action<string, bool, bool> callback) => m_foalScrollView.selectPrevFoal(horseUuid, callback);

    public void playGrowthCameraAnimation(float destFov)
    {
        // Two zooms at once would pull the same field of view towards different ends. The old one
        // is stopped even when there is no camera for the new one.
        m_zoom?.Stop();
        if (Camera.Main is { } camera)
            m_zoom = StartRoutine(coZoom(camera, destFov));
    }

    protected override void messageChangeTab(object? data)
    {
        // Data of another type is ignored and the tab stays.
        if (data is eHorseHouseTab tab)
            setTab(tab);
    }

    /// <summary>Another window had the camera.</summary>
    protected override void messageChangeCamera(object? data) => enterRoom();

    protected override void messageUpgrade(object? data) => setEffectHouse();

    protected override void messageExpansion(object? data) => setEffectHouse();

    /// <summary>A horse is to be shown. The list of its house opens its profile; a promising foal comes with an offer.</summary>
    protected override void messageSelectItem(object? data)
    {
        // Grown horses and unknown uuids end here; an adult's profile is opened by the list that
        // has its room.
        if (items.findSelectHorseByUuid(data as string) is not { horseBio: eHorseBio.Baby } foal)
            return;

        setTab(eHorseHouseTab.FoalHouse);
        // One grade of 3 or more among the chances is enough: ids 1 and 2 bring no offer, 2 and 3
        // do.
        if (foal.growthProbability.findItem(eGrowth.Grade) is { } grades
            && Enumerable.Range(0, grades.dataCount).Any(i => grades.getData(i)!.id >= LowestPraisedGrade))
            StartRoutine(coOfferBundle());
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The window can be enabled while there is no message helper, and then the post is
        // skipped.
        if (!GameMsgHelper.isNullInstance())
            GameMsgHelper.post(new setEnableBottomUI(true));
    }

    private static void fill(UIHorseRoomScrollView list, bool isFoal)
    {
        // A list that has entries is not built again: the Refresh event makes its rooms read their
        // records anew, which keeps the models. An empty list is initialized in full.
        if (list.haveItem())
        {
            list.setItemEvent(eItemEvent.Refresh, "");
            return;
        }

        list.initialize(new UIHorseRoomScrollView.Data
        {
            curHorseUuid = farm.curHorseUuid,
            sortingType = farm.sortingType,
            isFoal = isFoal,
            eBio = isFoal ? eHorseBio.Baby : eHorseBio.Adult,
            eProfileMode = isFoal ? eProfileMode.FarmFoal : eProfileMode.FarmHorse,
        });
    }

    private void openMating(eHorseHouseTab previous)
    {
        // Does for breeding what enterRoom does for the rooms, with a fixed position, since
        // findPosition has none for the Mate tab.
        GameMsgHelper.post(new setEnableBottomUI(false));
        GameMsgHelper.post(new setSubCameraEnable(VolumePosition.MateHouse, true));
        GameMsgHelper.post(new ChangeGlovalVolume(VolumePosition.MateHouse));
        windows.openGameWindow<UIWindow>(new UIMatingWindowData
        {
            resourceId = eResource.UIMatingWindow,
            posLayer = eUIPos.MiddleTop,
            horseHouseTab = previous,
            cbReturnHorseEvent = m_horseScrollView.setItemEvent,
        });
    }

    private void enterRoom()
    {
        // While breeding is open this leaves the camera alone, even when another window reports a
        // change of camera.
        if (findPosition() is not { } position)
            return;

        GameMsgHelper.post(new setSubCameraEnable(position, true));
        GameMsgHelper.post(new ChangeGlovalVolume(position));
    }

    private VolumePosition? findPosition() => m_HorseHouseStatus switch
    {
        eHorseHouseTab.HorseHouse => VolumePosition.HorseHouse,
        eHorseHouseTab.FoalHouse => VolumePosition.FoalHouse,
        _ => null,
    };

    /// <summary>
    /// Goes by the same tabs as findPosition; a new tab with rooms needs a case in both.
    /// </summary>
    private eFarmHouse? findHouse() => m_HorseHouseStatus switch
    {
        eHorseHouseTab.HorseHouse => eFarmHouse.HorseHouse,
        eHorseHouseTab.FoalHouse => eFarmHouse.FoalHouse,
        _ => null,
    };

    private void setEffectHouse()
    {
        // Run again after an upgrade or an expansion, so that the card shows the house as it is
        // now. Under Mate it keeps its last content.
        if (findHouse() is { } kind)
            m_upgrade.show(kind, kind == eFarmHouse.FoalHouse ? "item_building_02" : "item_building_01");
    }

    private void setMatingButton()
    {
        // The two buttons lie on the same place, so they are set from one value and can't both
        // show.
        bool isOpen = farm.isEnoughMatingLevel();
        m_matingButton.SetActive(isOpen);
        m_btnMatingLimit.SetActive(!isOpen);
    }

    private void setGrowthMode(bool isGrowth, string horseUuid)
    {
        // Everything here is the reverse of isGrowth, so the same method enters the mode and
        // leaves it. The uuid also decides where the row glides; an empty one would leave the
        // cards as they are.
        m_upgrade.Owner.SetActive(!isGrowth);
        m_bottomMenu.SetActive(!isGrowth);
        GameMsgHelper.post(new setEnableBottomUI(!isGrowth));
        m_foalScrollView.setActiveProfileAndSnapItem(!isGrowth, horseUuid);
    }

    private IEnumerator coZoom(Camera camera, float destFov)
    {
        // Carried from one step to the next by reference; starting it at zero in each frame would
        // make the movement lose its speed.
        float velocity = 0f;
        // Ends by distance, not by the clock: within 0.001 of the target it stops. The camera is
        // tested again in each frame, as it may be gone after the wait.
        while (camera.IsAlive() && MathF.Abs(camera.FieldOfView - destFov) > 0.001f)
        {
            camera.FieldOfView = Smoothing.Damp(camera.FieldOfView, destFov, ref velocity, ZoomTime, Time.Delta);
            yield return null;
        }
    }

    /// <summary>The server gives each player the offer once.</summary>
    private IEnumerator coOfferBundle()
    {
        // The rest runs a frame later, when the foals' tab is already open.
        yield return null;
        // The order matters: the server is asked once the row exists and can be paid, so an offer
        // that could not be sold is not used up. The window opens just for a bundle that is then
        // found among the player's items.
        if (GameTableHelper.instance.getRow<ShopRow>(eTable.Shop, m_bundleId) is { } row && PaidGoods.canPay(row.id)
            && farm.requestBundle(row.itemId) is { isSuccess: true, bundleItem: { } bundle } && items.findItem(bundle.uuid) is not null)
            windows.openBundleItemWindow(bundle.uuid, isQueue: false, null, null);
    }
}
