/*
 * Leads the player into a race and hands out what it earns. Entering and starting use ask, which
 * gives the answer at once or null, while rewards and league times use askLater and go on in a
 * callback. After a race the box is claimed first, then the result, which feeds missions, currency
 * display, experience and shop offers; prize items are a request of their own. League requests put
 * up a wait layer, and each path that ends here has to lift it again.
 */
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

// The way into a race and the reward for it.
public partial class FarmHorseController
{
    /// <summary>Opens the race's start window.</summary>
    public void requestRaceEnter(int raceId, eRaceMode mode, eLeague leagueKind)
    {
        // Null means there is no answer to work with, so no window opens.
        if (ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = raceId, eMode = mode }) is not { } answer)
            return;

        // The mode in the answer decides, not the one asked for. Cheer and spin races also keep
        // the runners in aiHorses, while a normal race hands them just to its window.
        switch (answer.eMode)
        {
            case eRaceMode.LeagueCheer:
                aiHorses = answer.aiHorses;
                open(eResource.UIRaceLeagueStartWindow, new UIRaceLeagueStartWindowData { raceId = raceId, aiHorses = aiHorses, leagueKind = leagueKind });
                break;
            case eRaceMode.Spin:
                aiHorses = answer.aiHorses;
                open(eResource.UIRaceSpinStartWindow, new UIRaceSpinStartWindowData { raceId = raceId, aiHorses = aiHorses });
                break;
            default:
                open(eResource.UIRaceStartWindow, new UIRaceStartWindowData
                {
                    raceId = raceId,
                    currentHorseUuid = answer.currencHorseUuid,
                    leagueKind = leagueKind,
                    aiHorses = answer.aiHorses,
                });
                break;
        }
    }

    /// <summary>Pays the fee. The start window goes on when it hears of it; with a worn horseshoe there is no start.</summary>
    public void requestRaceStart(string horseUuid, int raceId, Action<eItemEvent, object?>? cbReturn, eRaceMode mode)
    {
        if (ask<S2C_RaceStart>(new C2S_RaceStart { myHorseUuid = horseUuid, raceId = raceId, eMode = mode }) is not { } answer)
            return;

        // An id above zero names the worn horseshoe. The method ends here without telling the
        // start window, so the race does not go on.
        if (answer.exhaustHorseShoeId > 0)
        {
            windows.openExhaustHorseShoeWindow(isChangeEquip: true, answer.exhaustHorseShoeId);
            return;
        }

        switch (answer.eMode)
        {
            case eRaceMode.LeagueCheer:
                tell(eMessageUI.HorseStatus, answer.myHorseUuid, eResource.UIRaceLeagueStartWindow);
                break;
            case eRaceMode.Spin:
                // A spin race has no horse of the player's, so the window gets no uuid.
                tell(eMessageUI.HorseStatus, null, eResource.UIRaceSpinStartWindow);
                break;
            default:
                // The gold is shown before the window is told, so the display is up to date when
                // the window goes on.
                showCurrency(eCurrencyValueId.MainGold, answer.gold);
                if (findHorse(answer.myHorseUuid) is { } horse)
                    tell(eMessageUI.HorseStatus, horse.uuid, eResource.UIRaceStartWindow);
                break;
        }
    }

    /// <summary>
    /// Claims the box of a race and then its result, one after the other. The second request is
    /// sent from the first one's answer, and cbReturn is passed along to it, so the caller hears
    /// once, at the end. A race without a box goes on just the same.
    /// </summary>
    public void requestRewardBoxAuto(int raceId, int rank, string horseUuid, Action<eItemEvent, object?>? cbReturn) =>
        askLater<S2C_ReceiveRaceResultBox>(new C2S_ReceiveRaceResultBox { raceId = raceId, myHorseRanking = rank, horseUuid = horseUuid }, answer =>
        {
            if (answer.box is { } box)
                ItemHelper.instance.add(box);
            requestReceiveRaceResultAuto(raceId, rank, horseUuid, eRaceMode.Normal, 0, cbReturn);
        });

    /// <summary>
    /// Claims the reward for a place. Spin races show the winnings, normal ones go through
    /// showResult, and other modes just call back. A normal race whose place has no reward never
    /// reaches the callback.
    /// </summary>
    public void requestReceiveRaceResultAuto(
        int raceId, int rank, string horseUuid, eRaceMode mode, int betting, Action<eItemEvent, object?>? cbReturn)
    {
        var request = new C2S_ReceiveRaceResultReward { raceId = raceId, myHorseRanking = rank, horseUuid = horseUuid, eMode = mode, betGold = betting };
        askLater<S2C_ReceiveRaceResultReward>(request, answer =>
        {
            // The currency's id chooses the counter: gems go to ResultGem, anything else to
            // ResultGold, as does an answer without gold, since a null id does not equal Gem.
            if (answer.eMode == eRaceMode.Spin)
                showCurrency(answer.gold?.id == (int)eCurrency.Gem ? eCurrencyValueId.ResultGem : eCurrencyValueId.ResultGold, answer.gold);
            else if (answer.eMode == eRaceMode.Normal && !showResult(raceId, rank, answer))
                return;

            cbReturn?.Invoke(eItemEvent.None, raceId);
        });
    }

    /// <summary>Hands over what a race gives besides gold.</summary>
    public void requestGetRaceRewardItem(int raceId, SceneObject itemIcon, Action<eItemEvent, object?>? cbReturn) =>
        askLater<S2C_ReceiveResultRewardItem>(new C2S_ReceiveResultRewardItem { raceId = raceId }, answer =>
        {
            var tables = GameTableHelper.instance;
            // The race's row names a bundle, and the first entry found for it supplies the count
            // to show. With no race or an empty bundle nothing is handed over and the callback
            // stays silent.
            if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } race
                || tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(race.clearRewardBundleId) is not [var bundle, ..])
            {
                return;
            }

            // The callback runs once for each item: three rewards give three calls, each with that
            // item's uuid.
            foreach (LocalBaseItem item in answer.rewards)
            {
                showRaceReward(item, bundle.itemCount, itemIcon);
                cbReturn?.Invoke(eItemEvent.None, item.uuid);
            }
        });

    /// <summary>Some races open an offer in the shop.</summary>
    public void requestCheckBundleItem(int raceId)
    {
        // Zero stands for no race here and is turned away before the table is searched.
        if (raceId == 0 || GameTableHelper.instance.getTable<ShopTable>(eTable.Shop)?.findByRaceId(raceId) is not { } row)
            return;

        // The offer opens just when the request succeeded, brought a bundle, and that bundle is
        // among the player's items, as the window is given nothing but its uuid.
        if (requestBundle(row.itemId) is { isSuccess: true, bundleItem: { } bundle } && ItemHelper.instance.isExist(bundle.uuid))
            windows.openBundleItemWindow(bundle.uuid, isQueue: false, null, null);
    }

    /// <summary>Reads when a league opens or closes; the league's window lifts the wait when it has taken that over.</summary>
    public void requestLeagueTime(eLeague leagueType, float waitTime, Action<eItemEvent, object?>? cbReturn)
    {
        // The wait goes up before the request and must come down on each way out that does not
        // pass the league on.
        GameMsgHelper.post(new SetActiveSceneWaitMsg(true, ""));
        askLater<S2C_GetLeagueTime>(new C2S_GetLeagueTime { leagueType = leagueType, waitTime = waitTime }, answer =>
        {
            // The league is read from the item list, not from the answer itself. If it is missing
            // or is another kind of item, the wait is lifted here, or the screen would stay
            // blocked.
            if (ItemHelper.instance.findItem(answer.league?.uuid) is not LocalLeague league)
            {
                GameMsgHelper.post(new SetActiveSceneWaitMsg(false, ""));
                return;
            }

            // A league that is open and whose opening countdown is done gets its Opening event
            // started, and the callback goes with that request. Otherwise the callback is told
            // directly, and with no callback there is nobody to take over the wait, so it is
            // lifted.
            if (league is { open: 1, itemEvent: eItemEvent.OpenDone })
                server.requestStartHorseEvent(league.uuid, "", eItemEvent.Opening, cbReturn);
            else if (cbReturn is not null)
                cbReturn(eItemEvent.None, league.uuid);
            else
                GameMsgHelper.post(new SetActiveSceneWaitMsg(false, ""));
        });
    }

    /// <summary>
    /// Fetches the leaders of the league that a race belongs to. The race's needRanking is the id
    /// of an item row, and that row's childType gives the league.
    /// </summary>
    public void requestGetLeaguePlayers(int raceId, int player, int version, Action? cb)
    {
        var tables = GameTableHelper.instance;
        // Both rows are read before the wait goes up, so leaving here cannot block the screen.
        if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } race || tables.getRow<ItemRow>(eTable.Item, race.needRanking) is not { } ticket)
            return;

        GameMsgHelper.post(new SetActiveSceneWaitMsg(true, ""));
        var request = new C2S_GetLeaderBoard
        {
            maxResultsCount = player,
            version = version,
            eLeagueType = (eLeague)ticket.childType,
            currency = eCurrency.Gem,
        };
        // The answer's content is not read here; cb merely learns that it has come, after the wait
        // is lifted.
        askLater<S2C_GetLeaderBoard>(request, _ =>
        {
            GameMsgHelper.post(new SetActiveSceneWaitMsg(false, ""));
            cb?.Invoke();
        });
    }

    /// <summary>False for a place without a reward.</summary>
    private bool showResult(int raceId, int rank, S2C_ReceiveRaceResultReward answer)
    {
        // The reward depends on the size of the field and the place. Without a row for that pair
        // nothing below happens: no missions, no gold shown, no experience.
        var tables = GameTableHelper.instance;
        if (tables.getRow<RaceRow>(eTable.Race, raceId) is not { } race
            || tables.getTable<RaceRewardTable>(eTable.RaceRewardTable).find(race.horseCount, rank) is not { } reward)
        {
            return false;
        }

        // One finished race feeds five missions: any race, this race, its length, the gold won and
        // the place reached.
        progress(eMission.AnyRace);
        progress(eMission.SingleRace, raceId);
        progress(eMission.RaceLength, GameHelper.getRealTrackLength(race.trackLength));
        progress(eMission.GetRaceReward, reward.parseGold(race.rewardGold));
        progress(eMission.SingleRaceRank, raceId, rank);
        showCurrency(eCurrencyValueId.ResultGold, answer.gold);
        requestCheckBundleItem(raceId);
        requestSetUserLevel(race.rewardExp);
        tell(eMessageUI.Refresh, raceId, eResource.UIRaceCountryMapWindow);
        // When world 2 or 3 has just opened, a stored flag remembers it beyond this session.
        if (answer.newOpenWorldId is 2 or 3)
            PlayerPrefsHelper.instance.setBool(CloudHighlightKey, true);
        return true;
    }

    /// <summary>
    /// Adds a prize to the player's items and shows it in the way that suits its type.
    /// </summary>
    private void showRaceReward(LocalBaseItem item, int count, SceneObject icon)
    {
        // Has to be read before addOnce, after which the item would be found in the list and a new
        // horse or box would get no showing of its own.
        bool isNew = !ItemHelper.instance.isExist(item.uuid);
        addOnce(item);
        // The isNew guards send a horse or box that the player already had to the default case,
        // where it flies up from the icon like any other item. A new horse leads to a cut scene
        // instead, which loads the farm.
        switch ((eItem)item.parentsType)
        {
            case eItem.Horse when isNew:
                progress(eMission.GetHorse, (int)((LocalMyHorse)item).grade);
                setCutScene(item.uuid, eCutScene.Cut_CreateHorse);
                break;
            case eItem.Currency:
                // The counter is chosen by the item's id, the toast by its childType, and the
                // toast shows the bundle's count.
                showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)item.id), item, icon);
                GameMsgHelper.post(new CurrencyToastMsg((eCurrency)item.childType, count));
                break;
            case eItem.Box when isNew:
                windows.openChestWindow(item.uuid, item.id, eBoxOpenType.ShopOpen);
                break;
            default:
                UIGetUpItemEventObject.create(icon.Transform.Position, item.id, count);
                break;
        }
    }
}
