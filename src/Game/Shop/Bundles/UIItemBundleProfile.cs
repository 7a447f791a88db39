/*
 * Shows one special offer, as a small card or a large one, depending on which fields the layout
 * has filled. setCurrentItem comes first: it stores the offer's uuid, fills in the horse or the
 * goods, and hands the offer's state to setItemEvent. While the offer is open, the countdown
 * writes the time and the buy button works. When the time ends or the purchase succeeds, showEnd
 * sets the time to zero and locks the button. Disabling stops the countdown, and enabling reads
 * the state again through the stored uuid.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>A special offer for a short time: a horse, money, or things for the stable. All but the buttons is optional.</summary>
public partial class UIItemBundleProfile : UIItemStatus
{
    public Label? m_txtBundleName;
    public Label? m_txtTimer1;
    public Label? m_txtSale;
    public Label? m_txtBuy;
    public Label? m_txtNpc;
    public Image? m_imgItem;

    /// <summary>Only for offers with a horse.</summary>
    public SceneObject? m_objHorse;

    /// <summary>Only for the others.</summary>
    public SceneObject? m_objItems;

    /// <summary>Where the goods are listed.</summary>
    public SceneObject? m_objSubParent;

    public Label? m_txtHorseName;
    public Label? m_txtTrainMax;
    public Image? m_imgGender;
    public Image? m_imgTrack;
    public UIHorsePortrait? m_portrait;
    public UIPreference? m_preference;
    public UIPotential? m_potential;
    public Label? m_txtTrack;
    public UIHorseGrade? m_grade;
    public UIBarManager? m_BarAbility;
    public UIHorseQuality? m_quality;
    public UIMateChance? m_mateChance;
    public UIInteractableButton? m_buyButton;

    /// <summary>Told Change and the offer's uuid after each that is shown.</summary>
    public Action<eItemEvent, object?>? cbReturnItemEvent;

    private readonly ItemCountdown m_countdown;
    /// <summary>
    /// Has to match the cells under m_objSubParent, because showGoods looks here for the icon of
    /// each bought thing.
    /// </summary>
    private readonly List<UIItemBundleProfileMini> m_addItemList = [];

    public UIItemBundleProfile() => m_countdown = new((_, hours, minutes, seconds) => setTimer(StringHelper.toCoolTime(hours, minutes, seconds)), showEnd);

    private static GameTableHelper tables => GameTableHelper.instance;

    /// <summary>
    /// Fills the card anew and can be called again for another offer. Without the item or its shop
    /// row it returns early, and the card keeps what it showed before, its uuid included.
    /// </summary>
    public void setCurrentItem(string uuid)
    {
        if (ItemHelper.instance.findItem(uuid) is not { } bundle || tables.getRow<ShopRow>(eTable.Shop, bundle.id) is not { } sold)
            return;

        itemUuid = uuid;
        // A horse that has the offer as its parent decides which half of the card is shown.
        // Without one, the goods are listed by the bundle's id.
        LocalMyHorse? horse = ItemHelper.instance.findSelectHorseByParentUuid(uuid);
        m_objHorse?.SetActive(horse is not null);
        m_objItems?.SetActive(horse is null);
        if (horse is not null)
            setHorseInfo(horse);
        else
            setItemInfo(bundle.id);

        setText(m_txtBundleName, StringHelper.get(sold.nameId));
        setText(m_txtBuy, GameInAppHelper.getInstance().getPrice(sold.priceValue) ?? "");
        // The label's parent is the flag around it, so a sale of 0 hides the whole flag and the
        // text set next isn't seen.
        m_txtSale?.Owner.Parent?.SetActive(sold.salePercent != 0);
        setText(m_txtSale, "-" + StringHelper.toPercent(sold.salePercent));
        if (tables.getRow<ItemRow>(eTable.Item, bundle.id) is { } row)
        {
            setText(m_txtNpc, StringHelper.get(row.descriptionId));
            if (m_imgItem is not null)
                m_imgItem.Sprite = GameResourceHelper.getInstance().getSprite(row.iconSpriteId);
        }

        // Comes after itemUuid is set, because eventOpening starts the countdown with that field
        // and not with an argument.
        setItemEvent(bundle.itemEvent, uuid);
        cbReturnItemEvent?.Invoke(eItemEvent.Change, uuid);
    }

    public void onSpecHorseInfo()
    {
        if (ItemHelper.instance.isExist(itemUuid))
            GameUIHelper.getInstance().openBundleItemWindow(itemUuid, isQueue: false, cbReturnItemEvent, null);
    }

    public void OnClickBuy()
    {
        if (ItemHelper.instance.findItem(itemUuid) is not { } bundle)
            return;

        // Checked before any payment starts. The purchase stops here even if no stable is found
        // and no message can be opened.
        if (PaidGoods.lacksStall(itemUuid))
        {
            if (ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse) is { } house)
                FarmHorseController.getInstance().openHorseMsgBox(house.uuid);
            return;
        }

        PaidGoods.buyOffer(bundle, showGoods);
    }

    protected override void eventOpening(object? obj)
    {
        m_buyButton?.setInteractable(true);
        m_countdown.start(itemUuid, eItemEvent.Opening);
    }

    protected override void eventOpenDone(object? obj) => showEnd();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (ItemHelper.instance.findItem(itemUuid) is { } bundle)
            setItemEvent(bundle.itemEvent, itemUuid);
    }

    /// <summary>
    /// OnEnabled sets the item's state again, which is what restarts the countdown for an offer
    /// that is still open.
    /// </summary>
    protected override void OnDisabled() => m_countdown.stop();

    /// <summary>
    /// Lets the small farm card, which has only an icon and a timer, run through the same code as
    /// the full window.
    /// </summary>
    private static void setText(Label? label, string text)
    {
        if (label is not null)
            label.Text = text;
    }

    private void setTimer(string text) => setText(m_txtTimer1, text);

    private void showEnd()
    {
        // The countdown can report its end after the card has been destroyed, and then there is
        // nothing left to update.
        if (!this.IsAlive())
            return;

        // Stopped first, so that no later tick writes over the zero time.
        m_countdown.stop();
        setTimer(StringHelper.toCoolTime(0, 0, 0));
        m_buyButton?.setInteractable(false);
    }

    private void setHorseInfo(LocalMyHorse horse)
    {
        GameResourceHelper resources = GameResourceHelper.getInstance();
        setText(m_txtHorseName, horse.name);
        m_grade?.initialize(horse.grade);
        m_quality?.setQuality(horse.quality);
        m_mateChance?.setMateChance(horse);
        m_preference?.initialize(horse.stat.prefer);
        m_potential?.setPotential(horse);
        // The number of the track completes the text key, so a track with the value 2 reads
        // horse_track_02. Outside this range the label keeps its earlier text.
        if (horse.preferTrack is >= ePreferenceTrack.Grass and <= ePreferenceTrack.Road)
            setText(m_txtTrack, StringHelper.get($"horse_track_0{(int)horse.preferTrack}"));
        m_BarAbility?.SetValueAll(horse.uuid, eStatViewType.NoItem, 0, 0, null);
        m_portrait?.show(horse.uuid, eProfileMode.Shop);
        if (m_imgGender is not null)
            m_imgGender.Sprite = resources.getSprite(horse.gender);
        if (m_imgTrack is not null)
            m_imgTrack.Sprite = resources.getSprite(horse.preferTrack);
        if (tables.getTable<HorseSpecialTable>(eTable.HorseSpecialTable).findBirthStatusRow(horse.id) is not { } special)
            return;

        setText(m_txtTrainMax, StringHelper.get("package_training_level", special.training.min, special.training.max));
        // isFirstLook stands last because it also sets the key. Ids other than 1 and 2 end the
        // test before it and leave both keys untouched.
        if (special.id is 1 or 2 && isFirstLook(special.id == 1 ? PlayerPrefsKey.SpecialPackageFirstHorse01 : PlayerPrefsKey.SpecialPackageFirstHorse02))
            FirebaseAnalytics.logIdEvent(eAnalystics.SpecialPackage_horse_Id, special.id);
    }

    private void setItemInfo(int bundleId)
    {
        // Without a place for the list no cells are made, so showGoods finds no match on such a
        // card and only ends the offer.
        if (m_objSubParent is null)
            return;

        foreach (UIItemBundleProfileMini cell in m_addItemList)
            cell.Owner.Destroy();
        m_addItemList.Clear();
        foreach (ItemBundleRow row in tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(bundleId))
        {
            UIItemBundleProfileMini cell = UIItemBundleProfileMini.build();
            cell.Owner.SetParent(m_objSubParent, keepWorld: false);
            cell.initialize(row.itemId, row.itemCount);
            m_addItemList.Add(cell);
            // Gold and gems share one key, so an offer with both logs a single event, and later
            // offers log none.
            if (row.itemId is (int)eCurrency.Gold or (int)eCurrency.Gem && isFirstLook(PlayerPrefsKey.SpecialPackageFirstGoldCash))
                FirebaseAnalytics.logEvent(eAnalystics.SpecialPackage_goldcash);
        }
    }

    /// <summary>
    /// True once for each key: the first call stores the key, and later calls find it. Asking
    /// therefore changes the answer.
    /// </summary>
    private static bool isFirstLook(string key)
    {
        if (PlayerPrefsHelper.instance.hasKey(key))
            return false;

        PlayerPrefsHelper.instance.setBool(key, true);
        return true;
    }

    /// <summary>Each thing goes where it belongs.</summary>
    private void showGoods(S2C_BuyHorse answer)
    {
        if (!this.IsAlive())
            return;

        // Matches what the server added with the listed cells by id. A bought item without a cell,
        // such as one that was not in the list, is passed over.
        foreach (LocalBaseItem item in answer.addItems)
        {
            if (m_addItemList.Find(cell => cell.itemId == item.id) is not { } cell)
                continue;

            // Currencies go out as a message with the added item itself, while other things start
            // at the cell's icon and show the count from the offer's row.
            if (item.id is (int)eCurrency.Gold or (int)eCurrency.Gem)
                GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)item.id), item, cell.icon, true));
            else
                UIGetUpItemEventObject.create(cell.icon.Transform.Position, item.id, cell.count);
        }

        showEnd();
    }
}
