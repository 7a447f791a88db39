/*
 * Shows a free or premium reward in its present state and lets the player take it. set works out
 * the state from the row, the received entry and the lock it is given; onReward acts only while
 * the ready frame is visible, asks the server and then presents the horse or item. m_isPremium is
 * chosen in build and decides which side of the row is read and claimed.
 */
namespace Fernhoof;

/// <summary>A reward of the ladder: locked, ready or taken.</summary>
public class UISeasonPassReward : Component
{
    private bool m_isPremium;
    private Image m_itemIcon = null!;
    private Label m_itemCount = null!;
    private SceneObject m_lockIcon = null!;
    private SceneObject m_received = null!;

    /// <summary>Seen while it can be taken.</summary>
    private SceneObject m_enableReceive = null!;

    private Box m_ground = null!;
    private PassRewardRow? m_row;

    /// <summary>
    /// The frame's visibility is itself the state; there is no separate flag, so whoever hides the
    /// frame also stops the claim.
    /// </summary>
    private bool isEnableReceive => m_enableReceive.ActiveSelf;

    public void set(PassRewardRow row, LocalSeasonPassReward? reward, bool isLocked)
    {
        m_row = row;
        // No entry for the row means that nothing was received yet.
        bool isReceived = reward?.isReceived(m_isPremium) ?? false;
        ItemRow? item = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, row.getRewardId(m_isPremium));
        Owner.SetActive(item is not null);
        m_itemIcon.Sprite = item is null ? null : GameResourceHelper.getInstance().getSprite(item.iconSpriteId);
        // A horse is shown without a count.
        m_itemCount.Text = item?.parentsType == (int)eItem.Horse ? "" : StringHelper.toCount(row.getRewardCount(m_isPremium), isDigit: true);
        // The lock, the taken mark and the ready frame exclude each other, and taken wins. A
        // received reward that is passed in as locked shows only the taken mark; an open one that
        // was not received shows only the frame.
        m_lockIcon.SetActive(isLocked && !isReceived);
        m_received.SetActive(isReceived);
        m_enableReceive.SetActive(!isLocked && !isReceived);
        m_ground.Color = isReceived ? Theme.Off : Color.White;
    }

    public void onReward()
    {
        if (!isEnableReceive || m_row is not { } row)
            return;

        bool isHorse = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, row.getRewardId(m_isPremium))?.parentsType == (int)eItem.Horse;
        // Room for a horse is checked before the request, so that nothing is claimed while there
        // is none. The message box needs a stable to refer to; without one the click simply ends.
        if (isHorse && !ItemHelper.instance.checkHorseHouseAvailable())
        {
            if (ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse) is { } stable)
                FarmHorseController.getInstance().openHorseMsgBox(stable.uuid);
            return;
        }

        // A missing answer and an unsuccessful one both end here, with the reward still ready to
        // be taken.
        if (GameServer.getInstance().request<S2C_ReceivePassReward>(
                new C2S_ReceiveSeasonPassReward { seasonId = row.seasonId, passId = row.id, isPremium = m_isPremium }) is not { isSuccess: true } s2c)
        {
            return;
        }

        // The marks are not changed here. The window gets the server's answer as a message, before
        // the gift is shown.
        GameUIHelper.getInstance().sendMessageUI(eResource.UISeasonPassWindow, eMessageUI.ReceiveSeasonPassReward, s2c);
        if (s2c.horse is { } horse)
            setReceiveHorse(horse);
        else if (s2c.receiveItem is { } item)
            GiftShow.show(item, s2c.receiveItemCount, m_itemIcon.Owner, s2c.isNew);
    }

    internal static UISeasonPassReward build(string name, bool isPremium)
    {
        var reward = new UISeasonPassReward { m_isPremium = isPremium };
        // The free reward hangs 14 units below the top edge and the premium one stands 14 above
        // the bottom, which leaves the middle of the step for the level badge.
        Box slot = Ui.slot(name, RectTransform.At(isPremium ? Anchor.Bottom : Anchor.Top, 0f, isPremium ? 14f : -14f, 128f, 128f), null, isPremium ? Theme.Magic : Theme.Calm, out reward.m_itemIcon);
        reward.m_ground = slot;
        reward.m_itemCount = Ui.bold("Count", RectTransform.BottomBar(34f, 4f, 4f, 4f), "", 22f);
        reward.m_lockIcon = Ui.icon("Lock", RectTransform.At(Anchor.TopRight, -4f, -4f, 38f, 38f), "icon_lock");
        reward.m_received = Ui.icon("Taken", new RectTransform { SizeDelta = new(64f, 64f) }, "mark_done");
        Box frame = Ui.box("Ready", RectTransform.Fill(-4f, -4f, -4f, -4f), Theme.CardChosen with { Top = Color.Clear, Bottom = Color.Clear, Shadow = Color.Clear, Border = Theme.Go, BorderWidth = 7f });
        // The frame covers the whole slot, where onReward listens for the press, so it must not be
        // a target itself.
        frame.IsTarget = false;
        reward.m_enableReceive = frame;
        foreach (SceneObject part in new[] { reward.m_itemCount.Owner, reward.m_lockIcon, reward.m_received, reward.m_enableReceive })
            part.SetParent(slot.Owner, keepWorld: false);
        Ui.pressable(slot, reward.onReward);
        return slot.Owner.Add(reward);
    }

    /// <summary>The horse comes to the farm, for all to see.</summary>
    private static void setReceiveHorse(LocalMyHorse horse)
    {
        GameServer server = GameServer.getInstance();
        server.requestProgressMission(eMission.BuyHorse, 1, 0, isShowToast: true);
        server.requestProgressMission(eMission.GetHorse, (int)horse.grade, 0, isShowToast: true);
        // The horse is added before the calls below, because they name it only by its uuid.
        ItemHelper.instance.add(horse);
        // Only a horse that arrives with the Condition event has that event started on the server.
        if (horse.itemEvent == eItemEvent.Condition)
            server.requestStartHorseEvent(horse.uuid, "", eItemEvent.Condition);
        FarmHorseController farm = FarmHorseController.getInstance();
        farm.setCutScene(horse.uuid, eCutScene.Cut_CreateHorse, farm.setCutsceneSequance);
        FirebaseAnalytics.logIdEvent(eAnalystics.Season_pass_horse_grade_Id, (int)horse.grade);
    }
}
