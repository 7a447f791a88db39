/*
 * Keeps the drawn race and the bet in the local saves, and settles a bet whose race was not
 * finished. initSpinMode loads the saved values, or draws a race if there is none, and gives the
 * race to the button. onSpinMode opens the race scene, unless the play flag is 1; then
 * calcFinalRanking works out a rank and reports it. setResult, passed along as the callback,
 * clears the saves, has the next race drawn and starts the wait.
 */
namespace Fernhoof;

// The race that the player only bets on. What was bet is kept, so that a bet survives the end of the game.
public partial class UIFarmMainBottom
{
    /// <summary>Keys of the saved bet.</summary>
    private static readonly string[] safeValue = ["raceId", "betGold", "isPlay", "betHorseNumber", "betChance", "betCash", "isStatSave", "isAdsWatch"];

    private UISpinModeButton? m_spinButton;
    /// <summary>
    /// These four are read from the first four keys of safeValue by index, so the order of the keys
    /// must stay as it is.
    /// </summary>
    private SafeInt m_safeRaceId;
    private SafeInt m_safeGold;
    private SafeInt m_safePlay;
    private SafeInt m_safeBetHorseNumber;

    private static LocalBaseItem? generator => ItemHelper.instance.getItem((int)eFreeItem.SpinModeGenerator);

    /// <summary>Reads the saved bet. Without one, draws the next race.</summary>
    public void initSpinMode()
    {
        m_safeRaceId = new SafeInt(PlayerSaves.DecryptInt(safeValue[0], 0));
        m_safeGold = new SafeInt(PlayerSaves.DecryptInt(safeValue[1], 0));
        m_safePlay = new SafeInt(PlayerSaves.DecryptInt(safeValue[2], 0));
        m_safeBetHorseNumber = new SafeInt(PlayerSaves.DecryptInt(safeValue[3], 0));
        // Zero stands for no race. It is the default of a missing save and also what setResult
        // writes, so a first start and a settled bet both lead to a draw.
        if (m_safeRaceId.Value == 0)
        {
            if (generator is not { } item)
                return;

            var races = GameTableHelper.instance.getTable<SpinRaceTable>(eTable.SpinRaceTable);
            // The generator's uuid serves as the key that tells whether a race was ever drawn
            // here. It is set right after the first draw, so later draws use findTrackTypeRows.
            bool isFirst = !PlayerPrefsHelper.instance.hasKey(item.uuid);
            m_safeRaceId = new SafeInt((isFirst ? races.findTrackTypeRowsFirst() : races.findTrackTypeRows())?.id ?? 0);
            PlayerPrefsHelper.instance.setInt(item.uuid, 1);
            PlayerSaves.EncryptInt(m_safeRaceId.Value, safeValue[0]);
        }

        m_spinButton?.initialize(m_safeRaceId);
    }

    public void onSpinMode()
    {
        if (m_safePlay.Value == 1)
        {
            calcFinalRanking();
            return;
        }

        GameMsgHelper.post(new LoadFarmSceneMsg(
            eScene.BeforeRacing, eMainMenu.Spin, null, new GameCutSceneHelper.cutSceneData { m_raceId = m_safeRaceId.Value }));
    }

    /// <summary>Pays a bet on a race that was never seen to its end: its horse comes in as the odds have it.</summary>
    public void calcFinalRanking()
    {
        int raceId = m_safeRaceId.Value;
        // An unknown race or a failed answer ends here with the saves untouched, so the bet is
        // still there for another try.
        if (GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, raceId) is null
            || GameServer.getInstance().request<S2C_RaceEnter>(new C2S_RaceEnter { raceId = raceId, eMode = eRaceMode.Spin })
                is not { isSuccess: true, eMode: eRaceMode.Spin } answer)
        {
            return;
        }

        var odds = new List<float>();
        foreach (LocalAiHorse horse in answer.aiHorses.getHorseEnumerator())
            odds.Add(horse.stat.calcOdds());

        // Horse numbers begin at 1, list indexes at 0. The rank is one more than the number of
        // horses ahead: those with a higher value, or an equal one and a lower index. With values
        // 5, 8, 5 and a bet on number 3, one is higher and one is equal but earlier, so the rank
        // is 3. A number outside the field comes in last.
        int mine = m_safeBetHorseNumber.Value - 1;
        int rank = mine >= 0 && mine < odds.Count
            ? 1 + odds.Where((value, i) => value > odds[mine] || (value == odds[mine] && i < mine)).Count()
            : odds.Count;
        // Ranks below third are all reported as 4.
        rank = Math.Min(rank, 4);
        toast(rank <= 3 ? "mission_name_18" : "eventmode_guide04");
        FarmHorseController.getInstance().requestReceiveRaceResultAuto(raceId, rank, "", eRaceMode.Spin, m_safeGold.Value, setResult);
    }

    public void onSpinModeTimeReduce()
    {
        if (generator is { } item)
        {
            open(eResource.UIHorseTimeReduceWindow, new UIHorseTimeReduceWindowData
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

        // The saves have to be zeroed before initSpinMode, which would otherwise load the settled
        // race again instead of drawing a new one.
        foreach (string key in safeValue)
            PlayerSaves.EncryptInt(0, key);
        initSpinMode();
        GameServer.getInstance().requestStartHorseEvent(item.uuid, "", eItemEvent.Opening);
    }

    private void messageHorseStatus(object? uuid)
    {
        if (ItemHelper.instance.findItem(uuid as string) is not { } item || m_spinButton is null)
            return;

        m_spinButton.setIcon();
        m_spinButton.setItemEvent(item.itemEvent, item.uuid);
    }
}
