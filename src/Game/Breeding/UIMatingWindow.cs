/*
 * Runs the mating window from the choice of the parents to the answer. initialize and refresh call
 * showParents, which fills the two profiles through show and ends in showGuest. That calls
 * eventChange, where the odds, the price and the button are worked out and showPair brings the
 * models before the house. onMating checks what stands in the way, and mate sends the request. A
 * foal closes the window, through messageHorseStatus or endMating, while a failure opens the
 * window with the refund.
 */
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>
/// Chooses a mare and a stallion and shows what their foal may become, what it costs and how often it fails. Both stand
/// before the mating house meanwhile.
/// </summary>
public partial class UIMatingWindow : UIGameWindow
{
    private const string Layer = nameof(eLayer.UI3D);

    /// <summary>
    /// The models before the house, at most one for each side. This window owns them: showPair
    /// disposes of one when it is replaced, and Dispose of those that are left.
    /// </summary>
    private readonly Dictionary<eGender, FarmHorse> m_pair = [];
    private UIHorseProfile m_HorseProfileLeft = null!;
    private UIHorseProfile m_HorseProfileRight = null!;
    /// <summary>Whoever of the staff looks after the mares.</summary>
    private UINpcProfile m_npcProfile = null!;

    private UIMatingPredictionGrade m_predictionGrade = null!;
    private UIInteractableButton m_mating = null!;
    private SceneObject m_btnHorseLeft = null!;
    private SceneObject m_btnHorseRight = null!;
    private Label m_matingGold = null!;
    private Label m_matingGem = null!;
    private SceneObject m_gemPrice = null!;
    /// <summary>
    /// Despite its name this shows how often a mating fails, in percent.
    /// </summary>
    private Label m_matingSuccess = null!;
    private SceneObject m_fail = null!;
    private Props? m_House;
    /// <summary>
    /// Taken from the row of the last valid pair in eventChange and sent along with the request in
    /// mate.
    /// </summary>
    private int m_mateExp;

    /// <summary>The mare whose foal is expected from this window. Others may nurse older ones.</summary>
    private string m_matedUuid = "";
    /// <summary>
    /// The tab that onClose sets again in the stable window; None means that there is nothing to
    /// set.
    /// </summary>
    private eHorseHouseTab m_horseHouseTab;

    private static ItemHelper items => ItemHelper.instance;

    private static FarmHorseController farm => FarmHorseController.getInstance();

    private LocalMyHorse? mare => m_HorseProfileLeft.horse;

    /// <summary>
    /// A hired stud goes before the player's own stallion, who stays in his profile behind him.
    /// </summary>
    private LocalMyHorse? stallion => m_stud ?? m_HorseProfileRight.horse;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_horseHouseTab = (data as UIMatingWindowData)?.horseHouseTab ?? eHorseHouseTab.None;
        if (!FarmHelper.isNullInstance() && !FarmHelper.instance.isNullDummyPos)
            m_House = farm.createPropsCommon(eProfileMode.Mate, eResource.HorseMateHouse, Layer);
        // A helper without other work is preferred, but a busy one is better than none; if there
        // is neither, the profile is hidden.
        LocalNpc? helper = items.findNpcDefaultStatusNone(eNpc.Mating) ?? items.findNpcDefault(eNpc.Mating);
        m_npcProfile.Owner.SetActive(helper is not null);
        if (helper is not null)
            m_npcProfile.initialize(helper.uuid, eNpc.Mating);
        showParents();
        // On the window: the list of studs may soon lie over both.
        GameUIHelper.getInstance().showToast(Owner, StringHelper.get("system_alram_mate"), isPositive: true);
        createTutorials();
    }

    /// <summary>In the place of a horse that was sold comes another, if there is one.</summary>
    public override void refresh()
    {
        base.refresh();
        showParents();
    }

    private void createTutorials()
    {
        TutorialStep.create<UITutorial>(Owner, eTutorialType.Mating, eTutorialId.StartMatingHouse, place);
        TutorialStep.create<UIHelpWindowTutorial>(Owner, eTutorialType.Mating, eTutorialId.EndMatingHouse, static step =>
        {
            step.helpWindowPage = UIHelpWindow.ePage.Mating;
            place(step);
        });

        // The odds and the button that she speaks of are at the lower edge, gold and gems in the upper right corner.
        static void place(UITutorial step)
        {
            step.hide = UITutorial.eHide.Bg;
            step.isUpContent = true;
            step.contentAnchor = UITutorialManager.eAnchor.CT;
            step.skipAnchor = UITutorialManager.eAnchor.LT;
        }
    }

    public void setHorseEvent(eItemEvent itemEvent, object? uuid) => m_ItemEvent.Advance(itemEvent, uuid);

    public void checkEnableMating(LocalMyHorse? female, LocalMyHorse? male) => setMatingEnabled(isEnableMating(female, male));

    /// <summary>A busy horse may stand in the way: the button then leads to what ends that.</summary>
    public static bool isEnableMating(LocalMyHorse? female, LocalMyHorse? male)
    {
        // These can't be cured by waiting, as far as the button is concerned: without chances or
        // with an injury on either side it stays off.
        if (female is null || male is null || female.mateChance <= 0 || male.mateChance <= 0
            || female.isHurt || male.isHurt)
            return false;

        // True doesn't mean that both are idle. A mare without an event passes whatever the
        // stallion is doing, and onMating then opens the window that shortens his wait instead of
        // mating them.
        return female.itemEvent switch
        {
            eItemEvent.None => true,
            eItemEvent.Condition => male.isIdle,
            _ => male.itemEvent == eItemEvent.Condition,
        };
    }

    public void onMating()
    {
        // The checks go from the farm to the horses: a foal house first, then a full pair, then
        // work that must end, and at last a stall for the foal. The lack of a stall is only a
        // warning, which the player may pass over.
        if (!items.checkFoalHouseAvailable())
        {
            if (items.findBuildingByType(eFarmHouse.FoalHouse) is { } barn)
                farm.openHorseMsgBox(barn.uuid);
            return;
        }

        if (mare is not { } female || stallion is not { } male)
            return;

        // If both are busy, the stallion's wait is offered first; the mare's turn comes with the
        // next click after he is idle.
        if (!male.isIdle)
            GameUIHelper.getInstance().openTimeReduceStartFromOtherPosition(male.uuid, m_HorseProfileRight);
        else if (!female.isIdle)
            GameUIHelper.getInstance().openTimeReduceStartFromOtherPosition(female.uuid, m_HorseProfileLeft);
        else if (items.checkStallForFoal())
            mate(female, male);
        else
            warnOfFullStable(() => mate(female, male));
    }

    private void mate(LocalMyHorse female, LocalMyHorse male)
    {
        // Noted before the request, so that a status message that comes ahead of the answer is
        // already known to be about this mating. The stud's id sent below is 0 for the player's
        // own stallion.
        m_matedUuid = female.uuid;
        farm.requestMating(male.uuid, female.uuid, m_npcProfile.itemUuid, m_mateExp, (_, isFoal) => endMating(female, male, isFoal is true), m_studHorseId);
    }

    /// <summary>A foal without a stall of its own can't grow up.</summary>
    private static void warnOfFullStable(Action mate) => GameUIHelper.getInstance().openOkCancelMsgBox(
        StringHelper.get("common_notice"), StringHelper.get("mating_stable_full"), eResource.UIMsgBoxCommon, mate,
        static () =>
        {
            // The second button leads to the stable, where room can be made; the first goes on
            // with the mating.
            if (items.findBuildingByType(eFarmHouse.HorseHouse) is { } stable)
                farm.openHorseMsgBox(stable.uuid, "mating_stable_full");
        })?.setButtons("mating_anyway", "mating_make_room");

    public void onShop()
    {
        // Closed first, so that the stable gets its tab back before the shop is asked for.
        onClose();
        GameMsgHelper.post(new GotoShop(eShopCategory.Horse, eItemShopTab.None));
    }

    /// <summary>The stable comes back as it was.</summary>
    public override void onClose()
    {
        if (m_horseHouseTab != eHorseHouseTab.None && GameUIHelper.getInstance().getWindow<UIHorseRoomWindow>(nameof(eResource.UIHorseRoomWindow)) is { } room)
            room.setTab(m_horseHouseTab);
        // Cleared, so that a second call doesn't set the tab again.
        m_horseHouseTab = eHorseHouseTab.None;
        base.onClose();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public override void Dispose(bool disposing)
    {
        if (disposing)
        {
            // The countdown writes into a label of this window, so it must stop before the widgets
            // go.
            m_busyTime.stop();
            m_npcProfile.Dispose();
            m_HorseProfileLeft.Dispose();
            m_HorseProfileRight.Dispose();
            // A model may already have gone with its scene, hence OrNull. The list and the house
            // are emptied afterwards, so a second call finds no models to dispose of.
            foreach (FarmHorse horse in m_pair.Values)
                horse.OrNull()?.Dispose();
            m_pair.Clear();
            m_House.OrNull()?.Dispose();
            m_House = null;
        }

        base.Dispose(disposing);
    }

    protected override void OnWake()
    {
        base.OnWake();
        // The ribbon window sends this message when a horse has got new chances.
        m_messageUI.AddTransition(eMessageUI.RefreshEnableMating, _ => refreshChances());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // When the whole UI is going down, there is nobody left to tell.
        if (!UIHelper.isNullInstance())
            GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.ChangeCamera);
    }

    /// <summary>Another horse was chosen.</summary>
    protected override void eventChange(object? obj)
    {
        // Off until proven otherwise: the early return below leaves the button off, and for a
        // valid pair checkEnoughCost decides anew.
        setMatingEnabled(false);
        showPair();
        if (mare is not { } female || stallion is not { } male || MateScore.findRow(female, male) is not { } row)
        {
            m_predictionGrade.setGradePercent([]);
            (m_matingGold.Text, m_matingSuccess.Text) = ("-", "-");
            return;
        }

        // Kept before the paths part, as a mating with a hired stud sends it too.
        m_mateExp = row.getExp;
        if (m_stud is not null)
        {
            setPredict(female, m_stud);
            return;
        }

        m_predictionGrade.setGradePercent(row.horseGradeProbability);
        m_matingGold.Text = StringHelper.getCommaInt(row.matePrice);
        // The small addition makes up for what floating numbers lose: 28.9999 becomes 29 and not
        // 28. Real fractions are still cut, so 0.125 gives 12.
        m_matingSuccess.Text = StringHelper.toPercent((int)((row.mateFail * 100f) + 0.001f));
        checkEnoughCost(row.matePrice, 0);
    }

    /// <summary>The player wants to breed with this horse.</summary>
    protected override void messageSelectItem(object? data)
    {
        // Data that is no string becomes null here. The horse's own gender decides which side it
        // takes.
        if (items.findSelectHorseByUuid(data as string) is { } horse)
            show(horse.gender, horse);
    }

    protected override void messageHorseStatus(object? data)
    {
        if (items.findSelectHorseByUuid(data as string) is not { } horse || isClosing)
            return;

        // The uuid must match as well, since another mare may reach the same state with an older
        // foal while this window is open.
        if (horse is { haveFoal: true, itemEvent: eItemEvent.GrowUp } && horse.uuid == m_matedUuid)
        {
            // The foal is born: the stable opens anew, with the foal in its scene.
            onClose();
            farm.setCutScene(horse.foalId, eCutScene.Cut_CreateFoal);
            return;
        }

        // Both profiles get the event together with the uuid, as the horse may stand on either
        // side. The pair is then judged anew, because its state may open or shut the button.
        m_HorseProfileLeft.setItemEvent(horse.itemEvent, horse.uuid);
        m_HorseProfileRight.setItemEvent(horse.itemEvent, horse.uuid);
        eventChange(null);
    }

    /// <summary>Whom the player has chosen stays, also behind a hired stud.</summary>
    private void showParents()
    {
        // findParent compares the lack of chances or an injury first and idleness second, and
        // false sorts before true. A busy mare with a chance, (false, true), thus goes before an
        // idle one without, (true, false). With no mare at all the result is null, and show brings
        // up the card for the shop.
        show(eGender.Female, mare ?? findParent(eGender.Female));
        // The profile is asked and not stallion, or a hired stud would be put in the place of the
        // player's own.
        show(eGender.Male, m_HorseProfileRight.horse ?? findParent(eGender.Male));
        showGuest();
    }

    /// <summary>The first that may breed now, else one that may later: many a horse of an old farm has no chance left.</summary>
    private static LocalMyHorse? findParent(eGender gender) =>
        items.findHorsesAllAdultByGender(gender).MinBy(static horse => (horse.mateChance <= 0 || horse.isHurt, !horse.isIdle));

    private void show(eGender gender, LocalMyHorse? horse)
    {
        var (profile, nobody) = gender == eGender.Female ? (m_HorseProfileLeft, m_btnHorseLeft) : (m_HorseProfileRight, m_btnHorseRight);
        profile.Owner.SetActive(horse is not null);
        nobody.SetActive(horse is null);
        if (horse is null)
            return;

        // The callback is set before the profile is filled, so that it is in place for whatever
        // the profile reports.
        profile.cbReturnHorseEvent = setHorseEvent;
        profile.initializeMate(horse.uuid, isActiveHelpButton: false, isActiveNamingButton: false, gender, eProfileMode.Mate);
    }

    /// <summary>Brings the chosen horses before the house.</summary>
    private void showPair()
    {
        // Without the farm and its places there is nowhere to put the models; the window works
        // without them.
        if (FarmHelper.isNullInstance() || FarmHelper.instance.isNullDummyPos)
            return;

        foreach (var (side, horse) in new[] { (eGender.Female, mare), (eGender.Male, stallion) })
        {
            FarmHorse? shown = m_pair.GetValueOrDefault(side).OrNull();
            // eventChange comes often, so a horse that already stands there keeps its model. An
            // empty side that stays empty is passed over here too.
            if (shown?.horseUuid == horse?.uuid)
                continue;

            shown?.Dispose();
            m_pair.Remove(side);
            if (horse is null)
                continue;

            // A hired stud is given as the horse itself, one of the player's own by his uuid.
            FarmHorse? model = horse == m_stud
                ? farm.createStudMate(eProfileMode.Mate, horse, Layer)
                : farm.createHorseMate(eProfileMode.Mate, horse.uuid, Vector3.Zero, Vector3.One, Layer);
            // If no model could be made, the side stays without an entry and the next eventChange
            // tries again.
            if (model is not null)
                m_pair[side] = model;
        }
    }

    private void endMating(LocalMyHorse female, LocalMyHorse male, bool isFoal)
    {
        // Cleared before the check below, so that no mare stays noted once the answer has come,
        // whatever it was.
        m_matedUuid = "";
        if (!this.IsAlive() || isClosing)
            return;

        if (isFoal)
        {
            onClose();
            return;
        }

        // The chances are shown anew before the next window opens over this one, which stays
        // visible beneath it.
        refreshChances();
        // The refund is reckoned from the price in this row; without a row there is no refund
        // window.
        if (MateScore.findRow(female, male) is not { } row)
            return;

        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIMateFailWindowWindowData
        {
            resourceId = eResource.UIMateFailWindow,
            isInactiveCurrent = false,
            gold = row.matePrice,
            itemUuid = female.uuid,
            cbReturnHorseEvent = (_, _) => refreshChances(),
        });
    }

    private void refreshChances()
    {
        // The callback of the refund window and the message may both come when this window is
        // already gone.
        if (!this.IsAlive())
            return;

        m_HorseProfileLeft.setMateChance();
        m_HorseProfileRight.setMateChance();
        // With a hired stud the fee and the odds are worked out again as well; otherwise the state
        // of the two horses decides on the button.
        if (mare is { } female && m_stud is { } stud)
            setPredict(female, stud);
        else
            checkEnableMating(mare, stallion);
    }
}
