/*
 * Lets the player take the free or premium reward of a level on the ladder. A press goes through
 * requestReceiveSeasonPassReward, which checks the reward and the room for a horse before it asks
 * the server. The marks change when the answer arrives: the horse or item is presented, the state
 * and the buttons are updated, and the season window gets a message.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Rewards;
using Fernhoof.Scenery;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>A level on the ladder, whose rewards can be taken.</summary>
public class UISeasonPassRewardScrollItemData : UISeasonPassRewardData
{
    public SubRewardData m_subFree = new();
    public SubRewardData m_subPremium = new();

    private UISeasonPassRewardScrollItem.Data m_data = null!;
    private int m_seasonId;

    public override void initialize(UISeasonPassRewardScrollItem.Data data)
    {
        // The same object as the scroll item's, so a reward marked as received in it is seen there
        // as well.
        m_data = data;
        m_seasonId = data.seasonId;
        base.initialize(data);
    }

    public override void setReceived(bool isPremium, bool isReceived)
    {
        // Goes first, because isEnableReceive below reads the isReceived that it sets.
        base.setReceived(isPremium, isReceived);
        SubRewardData sub = isPremium ? m_subPremium : m_subFree;
        // A locked reward keeps its button on; the press then ends at the first check of the
        // request.
        sub.button.setInteractable(!isReceived);
        sub.enableReceive.SetActive(isEnableReceive(isPremium));
    }

    public void onFreeReward() => requestReceiveSeasonPassReward(isPremium: false);

    public void onPremiumReward() => requestReceiveSeasonPassReward(isPremium: true);

    private void requestReceiveSeasonPassReward(bool isPremium)
    {
        if (!isEnableReceive(isPremium))
            return;

        // Checked before the request, so that a horse without a place is not claimed.
        if (isHorseRewardItem(isPremium) && !ItemHelper.instance.checkHorseHouseAvailable())
        {
            openDisableHorseHouse();
            return;
        }

        GameServer.getInstance().requestCallback<S2C_ReceivePassReward>(
            new C2S_ReceiveSeasonPassReward { seasonId = m_seasonId, passId = m_passId, isPremium = isPremium }, s2c =>
            {
                // A horse takes precedence over an item in the same answer; it joins the farm
                // instead of appearing in the gift show.
                if (s2c.horse is { } horse)
                    setReceiveHorse(horse);
                else if (s2c.receiveItem is { } item)
                    GiftShow.show(item, s2c.receiveItemCount, getItemIcon(isPremium), s2c.isNew);
                // The state is marked besides the display, since later redraws take the received
                // mark from it.
                m_data.localSeasonPassReward.setReceived(isPremium);
                setReceived(isPremium, true);
                GameUIHelper.getInstance().sendMessageUI(eResource.UISeasonPassWindow, eMessageUI.ReceiveSeasonPassReward, s2c);
            });
    }

    /// <summary>
    /// A reward without an item row is not a horse.
    /// </summary>
    private bool isHorseRewardItem(bool isPremium) =>
        GameTableHelper.instance.getRow<ItemRow>(eTable.Item, m_data.rewardRow.getRewardId(isPremium))?.parentsType == (int)eItem.Horse;

    private static void openDisableHorseHouse()
    {
        if (ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse) is { } stable)
            FarmHorseController.getInstance().openHorseMsgBox(stable.uuid);
    }

    /// <summary>The horse comes to the farm, for all to see.</summary>
    private static void setReceiveHorse(LocalMyHorse horse)
    {
        GameServer server = GameServer.getInstance();
        server.requestProgressMission(eMission.BuyHorse, 1, 0, isShowToast: true);
        server.requestProgressMission(eMission.GetHorse, (int)horse.grade, 0, isShowToast: true);
        // Added before the event and the cut scene, which refer to the horse by its uuid.
        ItemHelper.instance.add(horse);
        if (horse.itemEvent == eItemEvent.Condition)
            server.requestStartHorseEvent(horse.uuid, "", eItemEvent.Condition);
        FarmHorseController farm = FarmHorseController.getInstance();
        farm.setCutScene(horse.uuid, eCutScene.Cut_CreateHorse);
        FirebaseAnalytics.logIdEvent(eAnalystics.Season_pass_horse_grade_Id, (int)horse.grade);
    }

    /// <summary>What takes a reward.</summary>
    public class SubRewardData
    {
        public UIInteractableButton button = null!;

        /// <summary>Seen while it can be taken.</summary>
        public SceneObject enableReceive = null!;
    }
}
