using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

// The race that the player only bets on. What was bet is kept, so that a bet survives the end of the game.
public partial class UIFarmMainBottom
{
    private UISpinModeButton? m_spinButton;

    private static LocalBaseItem? generator => ItemHelper.instance.getItem((int)eFreeItem.SpinModeGenerator);

    /// <summary>Goes on with the race of the saved bet. Without one, draws the next race.</summary>
    public void initSpinMode()
    {
        if (SpinBet.raceId == 0)
        {
            if (generator is not { } item)
                return;

            var races = GameTableHelper.instance.getTable<SpinRaceTable>(eTable.SpinRaceTable);
            bool isFirst = !PlayerPrefsHelper.instance.hasKey(item.uuid);
            PlayerPrefsHelper.instance.setInt(item.uuid, 1);
            SpinBet.raceId = (isFirst ? races.findTrackTypeRowsFirst() : races.findTrackTypeRows())?.id ?? 0;
        }

        m_spinButton?.initialize(new SafeInt(SpinBet.raceId));
    }

    public void onSpinMode()
    {
        if (SpinBet.isPlay)
        {
            calcFinalRanking();
            return;
        }

        GameMsgHelper.post(new LoadFarmSceneMsg(
            eScene.BeforeRacing, eMainMenu.Spin, null, new GameCutSceneHelper.cutSceneData { m_raceId = SpinBet.raceId }));
    }

    /// <summary>
    /// Pays a bet on a race whose result was never shown. A horse that was not in yet comes in by chance, the better the odds the
    /// sooner: else who quits a race with the favourite would always win.
    /// </summary>
    public void calcFinalRanking()
    {
        int raceId = SpinBet.raceId;
        if (GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, raceId) is null
            || GameServer.getInstance().request<S2C_RaceEnter>(new C2S_RaceEnter { raceId = raceId, eMode = eRaceMode.Spin })
                is not { isSuccess: true, eMode: eRaceMode.Spin } answer)
        {
            return;
        }

        int rank = SpinBet.place > 0 ? SpinBet.place : drawPlace(answer.aiHorses, SpinBet.betHorseNumber);
        toast(rank <= SpinBet.PaidPlaces ? "mission_name_18" : "eventmode_guide04");
        FarmHorseController.getInstance().requestReceiveRaceResultAuto(raceId, rank, "", eRaceMode.Spin, SpinBet.betGold, setResult);
    }

    public void onSpinModeTimeReduce()
    {
        if (generator is { } item)
        {
            open(eResource.UITimeReduceMiniWindow, new UIHorseTimeReduceWindowData
            {
                itemUuid = item.uuid,
                posLayer = eUIPos.MiddleTop,
                isInactiveCurrent = false,
            });
        }
    }

    /// <summary>The bet is paid: another race is drawn, and there is a wait before it.</summary>
    private void setResult(eItemEvent itemEvent, object? payload)
    {
        if (generator is not { } item)
            return;

        SpinBet.clear();
        initSpinMode();
        GameServer.getInstance().requestStartHorseEvent(item.uuid, "", eItemEvent.Opening);
    }

    /// <summary>From 1; all places that pay nothing are one.</summary>
    private static int drawPlace(LocalAiHorses field, int number)
    {
        List<int> running = [.. Enumerable.Range(1, field.horseCount)];
        for (int place = 1; place <= SpinBet.PaidPlaces && running.Count > 0; place++)
        {
            var next = new ProbabilityHelper.Selector();
            foreach (int runner in running)
                next.add(runner, field.getHorse(runner - 1)!.stat.calcOdds());
            int arrived = next.selectId();
            if (arrived == number)
                return place;

            running.Remove(arrived);
        }

        return SpinBet.PaidPlaces + 1;
    }

    /// <summary>The wait for the next race has begun, is known by now, or is over.</summary>
    private void messageHorseStatus(object? uuid)
    {
        if (generator is { } item && item.uuid == uuid as string)
            initSpinMode();
    }
}
