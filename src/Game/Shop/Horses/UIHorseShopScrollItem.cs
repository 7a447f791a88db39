/*
 * Shows one horse of the offer and sells it. initialize keeps the place in the offer and fills the
 * card through refresh, which the list calls again when other horses come. A click leads to
 * requestBuy, which checks for room, buys, and then asks the server for the level of the offer, so
 * that refresh can show the horse as sold at an unchanged price.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>A horse for sale.</summary>
public partial class UIHorseShopScrollItem : UIScrollItem
{
    private UIBarManager m_BarAbility = null!;
    private Label m_horseName = null!;
    private Label m_priceCount = null!;
    private UIHorseGrade m_horseGrade = null!;
    private SceneObject m_sordOut = null!;
    private Image m_imgGender = null!;
    private Image m_imgCost = null!;
    private Image m_imgTrackType = null!;
    private UIPreference m_preference = null!;
    private UIInteractableButton m_buy = null!;
    private SceneObject m_limitLevel = null!;
    private Label m_txtLimitLevel = null!;
    private UIHorseQuality m_horseQuality = null!;
    private UIMateChance m_mateChance = null!;
    private UIHorsePortrait m_horseImage = null!;
    /// <summary>
    /// The place in the offer, which picks price, currency and lock. It stays when refresh brings
    /// another horse to this card.
    /// </summary>
    private int m_itemId;
    private string m_horseUuid = "";

    private static FarmHorseController farm => FarmHorseController.getInstance();

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        m_itemId = data.rowId;
        refresh(data.userLevel, data.horseUuid);
    }

    /// <param name="userLevel">The player's level on the day of the offer; 0: the present one.</param>
    /// <param name="uuid">A horse for sale, or one that was sold just now.</param>
    public void refresh(int userLevel, string uuid)
    {
        var table = GameTableHelper.instance.getTable<ShopHorseTable>(eTable.ShopHorse);
        // Without the horse or a price row for the level, the card stays as it was.
        if (ItemHelper.instance.findSelectHorseByUuid(uuid) is not { } horse
            || table.getShopHorseRowData(userLevel == 0 ? farm.getUserLevel() : userLevel) is not { } row)
        {
            return;
        }

        // The portrait is taken anew only for another horse, so the refresh after a sale keeps the
        // present one.
        if (uuid != m_horseUuid)
            m_horseImage.show(uuid, eProfileMode.Shop);
        m_horseUuid = uuid;
        GameResourceHelper resources = GameResourceHelper.getInstance();
        m_BarAbility.SetValueAll(uuid, eStatViewType.NoItem, 0, 0, null);
        m_horseGrade.initialize(horse.grade);
        m_horseName.Text = horse.name;
        // A place beyond the end of the list gives 0 instead of an exception.
        m_priceCount.Text = StringHelper.getCommaInt(row.horsePrices.ElementAtOrDefault(m_itemId));
        m_imgCost.Sprite = resources.getSprite(table.shopPriceTypes.ElementAtOrDefault(m_itemId));
        m_preference.initialize(horse.stat.prefer);
        m_horseQuality.setQuality(horse.quality);
        m_mateChance.setMateChance(horse);
        m_imgTrackType.Sprite = resources.getSprite(horse.preferTrack);
        m_imgGender.Sprite = resources.getSprite(horse.gender);

        // The lock goes by the present level, the price row by that of the offer. If the offer was
        // made at level 5 and the player has reached 8, prices come from the row for 5 while the
        // lock is tested with 8.
        bool isLocked = row.isLocked(m_itemId, farm.getUserLevel());
        bool isSold = horse.subEvent == eItemEvent.ShopSoldOut;
        m_sordOut.SetActive(isSold);
        // A sold horse shows only its ribbon, even if its place is locked as well.
        m_limitLevel.SetActive(isLocked && !isSold);
        m_txtLimitLevel.Text = StringHelper.get("label_unlock_level", row.cash2UnlockUserLevel);
        m_buy.setInteractable(!isLocked && !isSold);
    }

    public override void onClick()
    {
        base.onClick();
        requestBuy();
    }

    /// <summary>A mission may ask for a better horse.</summary>
    private bool hasGrade(int least) => ItemHelper.instance.findSelectHorseByUuid(m_horseUuid) is { } horse && (int)horse.grade >= least;

    private void requestBuy()
    {
        // Room is checked before anything is paid. If there is none, the box of the horse house
        // opens, provided the player has such a building.
        if (!ItemHelper.instance.checkHorseHouseAvailable())
        {
            if (ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse) is { } house)
                farm.openHorseMsgBox(house.uuid);
            return;
        }

        // No answer and a failed one both end here, with the card unchanged.
        if (farm.requestBuyShopHorse(m_itemId, m_horseUuid, "") is not { isSuccess: true } answer)
            return;

        // Only an answer that names a cost item moves the currency display, starting from this
        // card.
        if (answer.costItem is { } cost)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.ShopGem, cost, Owner, true));
        // The level of the offer is asked for again because the card does not keep it. The answer
        // comes by callback, and the card may be gone by then.
        GameServer.getInstance().requestGetHorseShopResetUserLevel(level =>
        {
            if (this.IsAlive())
                refresh(level, m_horseUuid);
        });
    }

    public sealed class Data : BaseData
    {
        /// <summary>Its place in the offer, which the price depends on.</summary>
        public int rowId;

        /// <summary>
        /// Chooses the row of prices only; it does not open a locked place.
        /// </summary>
        public int userLevel;
        public string horseUuid = "";
    }
}
