/*
 * Runs the player's bet, from choosing a stake to the horse that the wheel names. A turn goes from
 * onNormalSpin to the payment, and from there to SetItemEvent, which draws the horse, writes the
 * bet to SpinBet and saves it; only then does the wheel turn to that number, and endSpin unlocks
 * the window and shows the result. The wheel thus displays a choice already made. SpinBet is
 * static and saved, so the bet outlives the window, while m_isRunning holds back stake changes,
 * new turns and closing during a turn.
 */
using System.Collections;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// The wheel of a spin race. Each turn costs a stake, which joins the others in the pot, and names the horse that the bet is
/// on. After some turns the pot is closed, and only another horse can be had, for more gems each time.
/// </summary>
public partial class UIRouletteWindow : UIGameWindow
{
    /// <summary>
    /// Must stay even: each blink flips the label once, so 4 flips of 0.2 seconds leave it after
    /// 0.8 seconds as it was, while an odd count would leave it switched over.
    /// </summary>
    private const int Blinks = 4;
    private const float BlinkTime = 0.2f;

    private readonly RaceInfo m_raceInfo = new();
    private readonly UIRaceSpinStartWindow.BetHorse m_betHorse = new();
    private UIRoulettePan m_pan = null!;
    private SceneObject m_arrow = null!;
    private UICurrencyValue m_currencyGoldValue = null!;
    private UICurrencyValue m_currencyGemValue = null!;
    private UIRaceStartHorseList m_horseList = null!;
    private UIInteractableButton m_btnPlus = null!;
    private UIInteractableButton m_btnMinus = null!;

    /// <summary>Turns the wheel for a stake.</summary>
    private UIInteractableButton m_btnSpin = null!;

    /// <summary>Turns it for gems, once the pot is closed. It may name the same horse again.</summary>
    private UIInteractableButton m_btnSpinCash = null!;

    private Label m_txtBetMinMax = null!;
    private Label m_txtBetGold = null!;
    private Label m_txtCash = null!;
    private Image m_imgBetCurrency = null!;
    private SceneObject m_objRemain = null!;
    private SceneObject m_objCash = null!;

    // Here stakes fly to the pot from.
    private SceneObject m_objStartGold = null!;
    private SceneObject m_objStartGem = null!;

    private SceneObject m_objRollingEffectPosition = null!;
    private SceneObject m_objResultEffectPosition = null!;

    /// <summary>Over the wheel.</summary>
    private SceneObject m_objNumberPosition = null!;

    private UIInteractableButton m_startRace = null!;
    private SceneObject m_effStart = null!;

    /// <summary>
    /// The effects stay null if they can't be loaded, and the turn goes on without them.
    /// </summary>
    private SceneObject? m_rollingEffect;
    private UISelfInactiveObject? m_resultEffect;
    private UISelfInactiveObject? m_endSpinEffect;
    private LocalAiHorses m_aiHorses = new();
    private List<LocalBaseItem> m_equipList = [];
    private Action<SafeInt, SafeInt, SafeInt>? m_cbSetHorseNumber;
    private Action? m_cbStartRace;
    /// <summary>
    /// True from the start of a turn until the wheel's stop callback.
    /// </summary>
    private bool m_isRunning;

    /// <summary>The stake of the next turn.</summary>
    private SafeInt m_safeBetGold;

    public enum eBet
    {
        /// <summary>
        /// No step: the stake is brought into its limits and the view is drawn again, as after
        /// opening and after a turn.
        /// </summary>
        None,

        /// <summary>One step more.</summary>
        Bet,

        /// <summary>One step less.</summary>
        Retreat,
    }

    private static GameTableHelper tables => GameTableHelper.instance;

    private static RaceSettingRow? setting => tables.getRow<RaceSettingRow>(eTable.RaceSettings, 1);

    /// <summary>
    /// Looked up by the saved race id at every use; where there is no such row, the methods that
    /// need it return early.
    /// </summary>
    private static SpinRaceRow? raceRow => tables.getRow<SpinRaceRow>(eTable.SpinRaceTable, SpinBet.raceId);

    /// <summary>
    /// With a limit of 3, stakes are taken at a count of 0, 1 and 2, and at 3 the pot is closed.
    /// Without a settings row the limit is 0, so it is closed from the start.
    /// </summary>
    private static bool hasChance => SpinBet.betChance < (setting?.spinBetChance ?? 0);

    /// <summary>Gems for another horse; more each time.</summary>
    private static int cashPrice => setting is not { } row ? 0 : SpinBet.betCash > 0 ? SpinBet.betCash + row.spinCashPriceUp : row.spinChangeCash;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIRouletteWindowCreateData wheel)
            return;

        m_cbSetHorseNumber = wheel.cbSetHorseNumber;
        m_cbStartRace = wheel.cbStart;
        m_aiHorses = wheel.aiHorses ?? new LocalAiHorses();
        // The fields have to be there before the wheel is initialized, because that divides the
        // circle by their count and numbers them.
        m_pan.setFields(m_aiHorses.horseCount);
        m_pan.initialize();
        requestRouletteInfo();
        if (GameServer.getInstance().requestGetEquip(eRaceMode.Spin) is { isSuccess: true } given)
        {
            // Without a successful answer the list stays empty and the horse list is not set up
            // here.
            m_equipList = given.itemList;
            m_horseList.initializeRoulette(SpinBet.betHorseNumber, m_aiHorses, m_equipList);
        }

        m_rollingEffect = loadEffect<Component>(eResource.Effect_RollingRoullet, m_objRollingEffectPosition, SetParentOption.notFullAndReset())?.Owner;
        m_resultEffect = loadEffect<UISelfInactiveObject>(eResource.UIBirthEffect, m_objResultEffectPosition, SetParentOption.fullAndReset());
        m_endSpinEffect = loadEffect<UISelfInactiveObject>(eResource.Eff_RouletteFinal, m_objRollingEffectPosition, SetParentOption.notFullAndReset());
        // Hidden after the wheel has measured where the pointer is; it comes back when the opening
        // animation ends.
        setActiveArrow(false);
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        setActiveArrow(true);
    }

    public void onPlus() => setBetGold(eBet.Bet);

    public void onMinus() => setBetGold(eBet.Retreat);

    public void onNormalSpin()
    {
        if (!m_isRunning)
            requestRouletteItemSelectId();
    }

    public void onStartRace() => m_cbStartRace?.Invoke();

    /// <summary>Not while the wheel turns: what it shows is the player's bet.</summary>
    public override void onClose()
    {
        if (!m_isRunning)
            base.onClose();
    }

    /// <summary>Changes the stake of the next turn, within what the race takes.</summary>
    public void setBetGold(eBet type)
    {
        if (m_isRunning || raceRow is not { } row)
            return;

        // Read once, so that the two faces and their buttons switch together.
        bool isOpen = hasChance;
        m_objRemain.SetActive(isOpen);
        m_btnSpin.Owner.SetActive(isOpen);
        m_btnSpinCash.Owner.SetActive(!isOpen);
        m_objCash.SetActive(!isOpen);
        if (!isOpen)
        {
            // The pot is closed: the stake itself is left alone, and the price shown is that of
            // the next other horse.
            m_txtBetGold.Text = StringHelper.get("common_max");
            m_btnPlus.setInteractable(false);
            m_btnMinus.setInteractable(false);
            m_txtCash.Text = StringHelper.getCommaInt(cashPrice);
            return;
        }

        int step = type switch { eBet.Bet => row.feeUpdown, eBet.Retreat => -row.feeUpdown, _ => 0 };
        int stake = m_safeBetGold.Value + step;
        // The least stake may lie between two steps.
        if (step != 0 && row.feeUpdown > 0)
            stake -= stake % row.feeUpdown;
        // For example, with limits of 50 and 1000 and steps of 100, plus takes 50 to 150 and then
        // down to the full step 100; minus takes 100 to 0, which is raised to 50. The least fee
        // must not exceed the greatest, or Math.Clamp throws.
        m_safeBetGold.Value = Math.Clamp(stake, row.feeMin, row.feeMax);
        m_btnMinus.setInteractable(m_safeBetGold.Value > row.feeMin);
        m_btnPlus.setInteractable(m_safeBetGold.Value < row.feeMax);
        m_txtBetGold.Text = StringHelper.getCommaInt(m_safeBetGold.Value);
    }

    /// <summary>The horse of the bet has another snack, or there is another horse.</summary>
    public void setHorseNumber(List<LocalBaseItem> equips)
    {
        // Kept because endSpin hands the same list back in after a turn.
        m_equipList = equips;
        m_betHorse.refresh();
        m_horseList.refreshRouletteHorse(SpinBet.betHorseNumber, m_aiHorses, m_equipList);
    }

    /// <summary>Only turns the wheel to a number; the bet stays as it is.</summary>
    public void spin(int rouletteItemId)
    {
        setRunning(true);
        m_btnSpin.setInteractable(false);
        m_btnSpinCash.setInteractable(false);
        // Plus and minus are not disabled here, but setBetGold ignores them while the wheel is
        // running.
        run(rouletteItemId, () =>
        {
            setRunning(false);
            m_btnSpin.setInteractable(true);
            m_btnSpinCash.setInteractable(true);
        });
    }

    /// <summary>
    /// The callback comes after the wheel's rest at the end. A further run stops the routine of the
    /// one before, whose callback is then not called.
    /// </summary>
    public void run(int stopItemId, Action? stopCallback) => m_pan.run(stopItemId, stopCallback);

    public void setRunning(bool isRunning)
    {
        m_isRunning = isRunning;
        m_rollingEffect?.SetActive(isRunning);
    }

    public void setActiveArrow(bool isActive) => m_arrow.SetActive(isActive);

    private static T? loadEffect<T>(eResource resource, SceneObject parent, SetParentOption option)
        where T : Component
    {
        T? effect = GameResourceHelper.getInstance().instantateNotPool<T>((int)resource);
        if (effect is null)
            return null;

        UIHelper.setParent(parent, effect, option);
        // Effects are loaded hidden; setRunning or endSpin shows them when their moment comes.
        effect.Owner.SetActive(false);
        return effect;
    }

    private void requestRouletteInfo()
    {
        if (raceRow is not { } row)
            return;

        initRaceInfo(row);
        setBetGold(eBet.None);
        m_txtBetMinMax.Text = StringHelper.get("eventmode_feecost", StringHelper.getCommaInt(row.feeMin), StringHelper.getCommaInt(row.feeMax));
    }

    private void initRaceInfo(SpinRaceRow row)
    {
        m_raceInfo.set(row);
        bool isGem = row.betFeeType == (int)eCurrency.Gem;
        m_currencyGemValue.Owner.SetActive(isGem);
        // Any currency other than gems is shown in the gold pot.
        m_currencyGoldValue.Owner.SetActive(!isGem);
        (isGem ? m_currencyGemValue : m_currencyGoldValue).setValue(SpinBet.betGold, isAnimation: false);
        m_imgBetCurrency.Sprite = GameResourceHelper.getInstance().getSprite((eCurrency)row.betFeeType);
        setStartEnabled();
        m_betHorse.refresh();
        m_betHorse.refreshRemain();
    }

    private void setStartEnabled()
    {
        // The race can be started once there is a stake in the pot; the turn that paid it has also
        // named a horse.
        m_startRace.setInteractable(SpinBet.betGold > 0);
        m_effStart.SetActive(SpinBet.betGold > 0);
    }

    /// <summary>Pays for a turn; the wheel turns once that is done.</summary>
    private void requestRouletteItemSelectId()
    {
        // Nothing is asked for unless the race takes gold or gems and the settings are there to
        // give limits and prices.
        if (raceRow is not { betFeeType: (int)eCurrency.Gold or (int)eCurrency.Gem } row || setting is null)
            return;

        // Held for the callback, because paying the last stake raises the count and hasChance
        // would then answer differently.
        bool isStake = hasChance;
        GamePlayerPrefsHelper.getInstance().incValue(isStake ? PlayerPrefsKey.SpinChanceBetCount : PlayerPrefsKey.SpinCashBetCount, int.MaxValue);
        (int currency, int price) = isStake ? (row.betFeeType, m_safeBetGold.Value) : ((int)eCurrency.Gem, cashPrice);
        FarmHorseController.getInstance().requestUseItem(currency, "", price, (_, _) => SetItemEvent(isStake, price));
    }

    /// <summary>The turn is paid for. What it brings is saved before anything is shown of it.</summary>
    private void SetItemEvent(bool isStake, int price)
    {
        // The upper bound is not reached itself, so 8 horses give Range(1, 9) and numbers from 1
        // to 8. The draw doesn't look at the horse before, which may come up again.
        SpinBet.betHorseNumber = RandomSource.Current.Range(1, m_aiHorses.horseCount + 1);
        if (isStake)
        {
            SpinBet.betGold += price;
            SpinBet.betChance++;
        }
        else
        {
            // Gems don't join the pot. The price is kept as the base of the next one: with a first
            // price of 10 and a rise of 5, turns cost 10, 15 and 20.
            SpinBet.betCash = price;
        }

        // In one piece with what was paid for it.
        GameServer.getInstance().saveUsedDBs();
        // The window may be gone when the payment is answered; the bet is saved by then, and only
        // the display is left out.
        if (!this.IsAlive())
            return;

        if (isStake)
            flyToPot();
        spin();
    }

    private void flyToPot()
    {
        m_betHorse.refreshRemain();
        if (raceRow is not { } row)
            return;

        bool isGem = row.betFeeType == (int)eCurrency.Gem;
        // The count is the whole pot after the payment, not the stake that flies: 300 and a stake
        // of 100 give 400.
        var pot = new LocalBaseItem { parentsType = (int)eItem.Currency, childType = row.betFeeType, id = row.betFeeType, count = SpinBet.betGold };
        GameMsgHelper.post(new SetCurrencyItemMsg(isGem ? eCurrencyValueId.SpinGem : eCurrencyValueId.SpinGold, pot, isGem ? m_objStartGem : m_objStartGold, true));
    }

    private void spin()
    {
        // Lifted again in endSpin, so each block laid here relies on the wheel reaching its
        // callback.
        GameMsgHelper.post(SetActiveSceneBlockMsg.lay(this));
        setRunning(true);
        foreach (UIInteractableButton button in (UIInteractableButton[])[m_btnSpin, m_btnSpinCash, m_btnPlus, m_btnMinus, m_startRace])
            button.setInteractable(false);
        StartRoutine(coBlink());
        run(SpinBet.betHorseNumber, endSpin);
    }

    private void endSpin()
    {
        GameMsgHelper.post(SetActiveSceneBlockMsg.lift());
        // Has to come before setBetGold, which returns at once while the wheel is running.
        setRunning(false);
        m_btnSpin.setInteractable(true);
        m_btnSpinCash.setInteractable(true);
        m_cbSetHorseNumber?.Invoke(new SafeInt(SpinBet.betHorseNumber), new SafeInt(SpinBet.betGold), new SafeInt(SpinBet.betChance));
        setHorseNumber(m_equipList);
        // Looks at the count of stakes again: after the last one this switches to the price in
        // gems, otherwise it gives plus and minus back within the limits.
        setBetGold(eBet.None);
        GameSoundHelper.post(eSfxId.SF_Select_horse);
        UIToastRouletteMsg.create(m_objNumberPosition, SpinBet.betHorseNumber);
        m_resultEffect?.setActive();
        m_endSpinEffect?.setActive();
        // The start button was disabled for the turn and is given back here, if there is a stake.
        setStartEnabled();
    }

    private IEnumerator coBlink()
    {
        for (int i = 0; i < Blinks; i++)
        {
            m_betHorse.remain.Enabled = !m_betHorse.remain.Enabled;
            yield return Wait.RealSeconds(BlinkTime);
        }
    }
}
