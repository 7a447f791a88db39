/*
 * Tests the profile of a horse: leafing, selling, renting, talents, the timer and the display of
 * abilities. The set-up of HorseFixture runs before openProfile, so the horses exist when the
 * window opens on the first of them. The tests call handlers directly or click through Host, and
 * mostly let Host run before they look at the result; Time.Advance moves the game's clock ahead.
 */
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class HorseProfileTests : HorseFixture
{
    private UIHorseProfile m_profile = null!;

    [SetUp]
    public void openProfile()
    {
        var window = Ui.openGameWindow<UIHorseProfileWindow>(new UIHorseProfileWindowData { resourceId = eResource.UIHorseProfileWindow, horse_uuid = Horses[0].uuid });
        m_profile = window!.Owner.GetComponentInChildren<UIHorseProfile>()!;
        Host.Run(0.5f);
    }

    [Test]
    public void leafsThroughTheHorsesAndRoundAgain()
    {
        // The entries are evaluated from left to right, each after its step: the first horse, the
        // second, the first again past the end, and the second again by going back past the
        // beginning.
        string[] shown = [m_profile.itemUuid, next(), next(), previous()];

        Assert.That(Horses, Has.Count.EqualTo(2));
        Assert.That(shown, Is.EqualTo(new[] { Horses[0].uuid, Horses[1].uuid, Horses[0].uuid, Horses[1].uuid }));

        string next()
        {
            m_profile.onNextHorse();
            return m_profile.itemUuid;
        }

        string previous()
        {
            m_profile.onPrevHorse();
            return m_profile.itemUuid;
        }
    }

    /// <summary>Whoever gives the game half of his display still sees a horse, not a giraffe.</summary>
    [Test]
    public void theHorseKeepsItsShapeInAWindowOfAnotherShape()
    {
        Screen.Resize(640, 720);
        Host.Run(0.1f);
        var image = m_profile.m_portrait!.GetComponent<RawImage>()!;
        // The size is copied while the window is narrow, as the frame may change with the screen.
        // The screen gets its width back before the assertion, so a failure does not leave it
        // narrow for other tests.
        var (frame, picture) = (image.Rect().Size, image.Texture!);
        Screen.Resize(1280, 720);

        // The picture is stretched over the frame, so both need the same ratio of width to height;
        // otherwise the horse looks too thin or too wide.
        Assert.That(picture.Width / (float)picture.Height, Is.EqualTo(frame.X / frame.Y).Within(0.01f));
    }

    [Test]
    public void aHorseThatWasSoldGivesWayToTheNextOne()
    {
        // Kept before the sale, because the profile shows another horse afterwards.
        string sold = m_profile.itemUuid;
        m_profile.OnClickSellHorse();
        Host.Run(0.5f);

        Host.World.FindComponent<UIGameMsgBoxSellHorse>()!.onOk();
        Host.Run(0.5f);

        // Of the two horses one is left, so the profile must have moved on to it and count "1/1".
        Assert.That(Horses.Select(horse => horse.uuid), Does.Not.Contain(sold));
        Assert.That(m_profile.itemUuid, Is.EqualTo(Horses.Single().uuid));
        Assert.That(m_profile.m_txtHorseCount!.Text, Is.EqualTo("1/1"));

        // The last one stays, and the player is told why.
        m_profile.OnClickSellHorse();
        Assert.That(Host.World.FindComponents<UIMsgBox>().Any(box => box.txtBody?.Text == StringHelper.get("sytsem_horse_sellerror")), Is.True);
    }

    /// <summary>Rent is paid for the time that the horse worked; pressing the buttons again and again earns nothing.</summary>
    [TestCase(0.5, 0.5)]
    [TestCase(2, 1)]
    public void aHorseOnLoanEarnsItsRent(double worked, double paid)
    {
        LocalMyHorse horse = m_profile.horse!;
        long gold = ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold);
        Host.Click("Rent");
        Host.Run(0.5f);
        // The click on "Rent" only asks; the horse leaves after "Ok".
        Assert.That(horse.isIdle, "the player has not said yes yet");
        Host.Click("Ok");
        Host.Run(0.5f);
        Assert.That(horse.itemEvent, Is.EqualTo(eItemEvent.Rent));
        // The rent time is in minutes. Half of it earns half the price, while twice the time still
        // earns the price once.
        Time.Advance(TimeSpan.FromMinutes(GameTableHelper.instance.findHorseGradeRow(horse)!.rentTime * worked));

        // The first request brings the horse home and pays. The second finds it idle and must add
        // nothing, or the gold would exceed the expected share.
        for (int i = 0; i < 2; i++)
        {
            FarmHorseController.getInstance().requestSkipHorseEvent(isAd: false, horse.uuid, eItemEvent.Rent, null);
            Host.Run(0.2f);
        }

        Assert.That((horse.isIdle, m_profile.m_btnSell!.Interactable, m_profile.m_btnRent!.Interactable), Is.EqualTo((true, true, true)));
        // The share is cut to whole coins, so a difference of one from rounding is allowed.
        Assert.That(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold) - gold, Is.EqualTo((int)(HorsePrices.findRentPrice(horse)!.Value * paid)).Within(1));
    }

    /// <summary>The button for another draw comes where the one was that woke the talent, and stays.</summary>
    [Test]
    public void aDoubleClickPaysForOneDrawAtMost()
    {
        LocalMyHorse horse = m_profile.horse!;
        HorseGradeRow grade = GameTableHelper.instance.findHorseGradeRow(horse)!;
        int price = grade.potential_GenerateCost;
        LocalBaseItem purse = ItemHelper.instance.getCurrencyItem(grade.potential_GenerateCostType)!;
        // Three prices are enough for each click here to be paid, so a draw too many shows in the
        // purse and is not merely refused for want of money.
        purse.count = 3 * price;
        (horse.subEvent, horse.potential, horse.potenSlot[0].itemEvent) = (eItemEvent.ReadyPotential, ePotential.First, eItemEvent.UnLock);
        var window = Ui.openGameWindow<UIHorseProfileWindow>(new UIHorseProfileWindowData { resourceId = eResource.UIHorsePotentialWindow, horse_uuid = horse.uuid });
        UIPotentialStat talent = window!.Owner.GetComponentsInChildren<UIPotentialStat>().First();
        Host.Run(0.5f);
        talent.m_btnAwake!.Click();
        Host.Run(0.1f);
        // Comes 0.1 after the waking, like the second half of a double click, and must do nothing:
        // waking itself costs nothing here, and the purse still holds three prices.
        talent.m_btnReset!.Click();
        Host.Run(0.5f);
        Assert.That((horse.subEvent, purse.count), Is.EqualTo((eItemEvent.None, 3 * price)));

        // Later the same button does draw. Two clicks 0.1 apart take one price, from three down to
        // two.
        talent.m_btnReset.Click();
        Host.Run(0.1f);
        talent.m_btnReset.Click();
        Assert.That(purse.count, Is.EqualTo(2 * price));
    }

    [Test]
    public void aLockedTalentIsNotDrawnAnew()
    {
        LocalMyHorse horse = m_profile.horse!;
        LocalSlot slot = horse.potenSlot[0];
        (horse.potential, slot.buffType, slot.stat, slot.itemEvent) = (ePotential.First, eBuff.PotentialSpeed, 20, eItemEvent.UnLock);
        // The slot was changed directly on the horse, so the control has to read it anew before
        // its buttons fit.
        m_profile.m_potentialControl!.initPotential(horse.uuid);
        UIPotentialStat talent = m_profile.m_potentialControl.m_potential[0];
        Assert.That((talent.m_btnReset!.Owner.ActiveSelf, talent.m_btnLock!.Owner.ActiveSelf), Is.EqualTo((true, true)));

        // The same handler locks and unlocks: the first call hides the button for a new draw, the
        // second brings it back.
        talent.onClickLock();
        Host.Run(0.1f);
        Assert.That((talent.m_btnReset.Owner.ActiveSelf, talent.m_btnUnlock!.Owner.ActiveSelf), Is.EqualTo((false, true)));
        // Asks the server without the button, since the lock must hold there too and not only on
        // the screen.
        Assert.That(GameServer.getInstance().request<S2C_SetPotentialReset>(new C2S_SetPotentialReset { horseUuid = horse.uuid, ePotential = ePotential.First }).isSuccess, Is.False);

        talent.onClickLock();
        Host.Run(0.1f);
        Assert.That(talent.m_btnReset.Owner.ActiveSelf);
    }

    [Test]
    public void theTimerOfOneHorseIsNotShownForAnother()
    {
        LocalMyHorse busy = Horses[0];
        GameServer.getInstance().requestStartHorseEvent(busy.uuid, "", eItemEvent.Training, null, "", new LocalTraining(eTraining.Speed, 1));
        Assert.That(busy.horseEvent, Is.EqualTo(eItemEvent.Training));
        Host.Run(2f);
        string first = m_profile.m_textTimer!.Text!;
        Assert.That(first, Does.Match(@"^\d\d:\d\d:\d\d$"));
        Assert.That(m_profile.m_conditionObj!.ActiveSelf, Is.False);

        m_profile.onNextHorse();
        // A mark that no timer would write. If the timer of the first horse still wrote to this
        // label, it would replace the mark during the next three seconds.
        m_profile.m_textTimer.Text = "idle";
        Time.Advance(TimeSpan.FromSeconds(3));
        Host.Run(3f);

        Assert.That(m_profile.m_textTimer.Text, Is.EqualTo("idle"));
        Assert.That(m_profile.m_conditionObj.ActiveSelf, Is.True);
    }

    [TestCase(eHorseGrade.B)]
    [TestCase(eHorseGrade.SSS)]
    public void theHelpOnTalentsBeginsWithTheGradeOfTheHorse(eHorseGrade grade)
    {
        // The second horse gets the grade and the profile leafs to it, so help that always began
        // with the first horse would fail. The number of lit stars equals the value of the enum.
        Horses[1].grade = grade;
        m_profile.onNextHorse();
        m_profile.onPotentialGuide();
        Host.Run(0.6f);
        UIHorseGrade shown = Host.World.FindComponent<UIPotentialGuideWindow>()!.Owner.GetComponentInChildren<UIHorseGrade>()!;
        Assert.That(shown.m_stars.Count(static star => star.ActiveSelf), Is.EqualTo((int)grade));
    }

    [Test]
    public void awakenedTalentsCountInBarsAndRadar()
    {
        LocalMyHorse horse = Horses[0];
        // The stat of the horse does not contain the talent, so both displays must add its 20
        // themselves.
        int before = (int)horse.stat.speed;
        LocalSlot slot = horse.potenSlot[0];
        (slot.buffType, slot.stat, slot.itemEvent) = (eBuff.PotentialSpeed, 20, eItemEvent.UnLock);

        m_profile.setAbility(eItemEvent.None, horse.uuid);

        Assert.That(m_profile.m_PolygonAbility!.m_txtStat[0].Text, Is.EqualTo($"{before + 20}"));
        // The number at the radar is right at once; the bar is read after it has had time to fill.
        Host.Run(2f);
        UIGaugeAdd bar = m_profile.m_BarAbility!.m_slideStat[0].m_exp[0];
        Assert.That((int)bar.curValue, Is.EqualTo(before + 20));
        Assert.That(bar.m_gauge!.GetComponent<Image>()!.FillAmount, Is.EqualTo(bar.curValue / bar.maxValue).Within(0.01f));
    }
}
