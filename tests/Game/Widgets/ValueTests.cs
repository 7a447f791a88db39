/*
 * Checks how amounts, levels and times reach the player, from animated level bars and currency
 * counters to countdowns and plain text helpers. The widget tests hang real components under the
 * main safe area with show or counter, trigger them by a call or a posted message, and advance
 * Host so that animations and polling can run. The countdown test also moves a manual clock, which
 * is independent of the seconds that Host runs. The last tests call the formatters directly and
 * need no widget.
 */
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Objects;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class ValueTests : InterfaceFixture
{
    [Test]
    public void aGainOverSeveralLevelsFillsEachBarOnTheWay()
    {
        var shown = new List<string>();
        var bar = new UILevelExp { m_levelText = new Label(), m_exp = { new UIGauge { m_value = new Label() } } };
        show(bar);
        bar.m_levelText.Owner.Name = "Level";
        bar.setImmediately(new LevelExp(3, 40), 100);

        bool isDone = false;
        // The steps form one path: from level 3 with 40 of 100, through level 4 with a maximum of
        // 120, to level 5 with 30 of 150.
        bar.setAnimation([bar.getCurData(), bar.getMediumData(new LevelExp(4, 120)), bar.getLastData(new LevelExp(5, 30), 150)], () => isDone = true);
        Host.RunUntil(() =>
        {
            // The wait condition doubles as a probe. It notes the label only when its text
            // changes, so a level that was skipped or shown twice would alter the list.
            if (shown.LastOrDefault() != bar.m_levelText.Text)
                shown.Add(bar.m_levelText.Text!);
            return isDone;
        }, 1.2f);

        Assert.That(isDone);
        Assert.That(shown, Is.EqualTo(new[] { "Lv. 3", "Lv. 4", "Lv. 5" }));
        Assert.That(bar.getCurData(), Has.Property("maxExp").EqualTo(150));
        Assert.That(bar.m_exp[0].curValue, Is.EqualTo(30f));

        // A maximum of 0 marks the end of the levels and shows as MAX. isDone is still true from
        // the first animation, so this callback clears it and the wait looks for false.
        bar.setAnimation([bar.getCurData(), bar.getLastData(new LevelExp(6, 0), 0)], () => isDone = false);
        Assert.That(Host.RunUntil(() => !isDone, 2f), "a level without a maximum ends too");
        Assert.That(bar.m_exp[0].m_value!.Text, Is.EqualTo("MAX"));
    }

    [Test]
    public void coinsFlyToTheirCounterAndTheOthersFollow()
    {
        UICurrencyValue main = counter(eCurrencyValueId.MainGold);
        UICurrencyValue shop = counter(eCurrencyValueId.ShopGold);
        UICurrencyValue spin = counter(eCurrencyValueId.SpinGold);
        UICurrencyValue second = counter(eCurrencyValueId.MainGold);
        // Removing a second counter with the same id must not cut the first one off from later
        // messages.
        second.Owner.Destroy();
        Host.Frame();
        var gold = new LocalBaseItem { parentsType = (int)eItem.Currency, id = (int)eCurrency.Gold, count = 1500 };
        GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGold, gold, shop.Owner, false));

        // With an object passed as third argument, main waits for the coins and still holds 0,
        // while shop has the 1500 at once and spin has not moved yet.
        Assert.That((main.value, shop.value, spin.value), Is.EqualTo((0L, 1500L, 0L)));
        Host.Run(4f);
        Assert.That(main.value, Is.EqualTo(1500));
        Assert.That(Host.World.FindComponents<UIGetThrowItemEventObject>(), Is.Empty);

        gold.count = 700;
        GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGold, gold, null, false));
        Host.Run(0.1f);
        // Only 0.1 seconds into the count from 1500 down to 700. Hiding the counter stops its
        // frames, so the final amount has to be there without them.
        main.Owner.SetActive(false);
        Assert.That(main.value, Is.EqualTo(700), "a counter that is hidden while it counts shows the right amount later");
    }

    [Test]
    public void coinsThatArriveLateBringTheLatestAmount()
    {
        UICurrencyValue main = counter(eCurrencyValueId.MainGold);
        var gold = new LocalBaseItem { parentsType = (int)eItem.Currency, id = (int)eCurrency.Gold, count = 1500 };
        GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGold, gold, main.Owner, false));
        // The second amount is posted without a flight while the first coins are still under way.
        // When they land they must not put 1500 back over 900.
        gold.count = 900;
        GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGold, gold, null, false));
        Host.Run(4f);

        Assert.That(main.value, Is.EqualTo(900));
    }

    [Test]
    public void countdownsTellTheirEndOnceAndPassedOnesNothing()
    {
        using var morning = new KnownMorning();
        ManualClock clock = morning.clock;
        int ends = 0;
        var text = new Label();
        var countdown = new UICoolTime { m_coolTimeText = text };
        show(countdown);
        new SceneObject("Text", new RectTransform()).Add(text);
        countdown.start(clock.Now.AddHours(25), () => ends++);
        Assert.That(text.Text, Is.EqualTo("1d 1h"));

        clock.Advance(TimeSpan.FromHours(25));
        // At exactly the end time the countdown still counts as running. Only the further 0.001
        // below lets the callback come.
        Host.Run(3f);
        Assert.That(ends, Is.Zero, "the server still says that it runs");
        clock.Advance(0.001);
        Host.Run(3f);
        Assert.That(ends, Is.EqualTo(1));

        // An end that has already passed clears the text and calls nothing, so ends stays at 1.
        countdown.start(clock.Now.AddSeconds(-1), () => ends++);
        Host.Run(3f);
        Assert.That((ends, text.Text), Is.EqualTo((1, "")));

        countdown.start(clock.Now.AddHours(1), () => ends++);
        countdown.Owner.SetActive(false);
        clock.Advance(TimeSpan.FromHours(2));
        // The first round delivers the end that was missed while hidden, taking ends from 1 to 2.
        // The second round shows that showing it again does not repeat it.
        for (int i = 0; i < 2; i++)
        {
            countdown.Owner.SetActive(true);
            Host.Run(3f);
            Assert.That(ends, Is.EqualTo(2), "the end came while another window lay over it");
            countdown.Owner.SetActive(false);
        }
    }

    private UICurrencyValue counter(eCurrencyValueId id)
    {
        UICurrencyValue value = Fernhoof.Widgets.Ui.currencyValue(id.ToString(), new RectTransform { SizeDelta = new(180f, 40f) }, eCurrency.Gold, id, null);
        value.Owner.SetParent(GameUIHelper.getInstance().mainSafeArea!, keepWorld: false);
        return value;
    }

    /// <summary>
    /// A level bar needs its label and gauges on a scene object too. They join the same object as
    /// the bar, so the label has an Owner once this returns.
    /// </summary>
    private void show(Component component)
    {
        var home = new SceneObject("Home", new RectTransform()) { Components = [component] };
        home.SetParent(GameUIHelper.getInstance().mainSafeArea!, keepWorld: false);
        foreach (Component part in component is UILevelExp levels ? [levels.m_levelText!, .. levels.m_exp] : Array.Empty<Component>())
            home.Add(part);
    }

    /// <summary>
    /// The culture is fixed so that comma and point do not depend on the machine. Figures are cut,
    /// not rounded: 9,876,543 gives 9.87M and not 9.88M.
    /// </summary>
    [SetCulture("")]
    [TestCase(99_999, "99,999")]
    [TestCase(123_456, "123K")]
    [TestCase(9_876_543, "9.87M")]
    [TestCase(45_678_901, "45.6M")]
    [TestCase(1_999_999_999, "1.99B")]
    public void largeAmountsShowThreeFigures(long amount, string shown) => Assert.That(MurvexHelper.MathHelper.ChangeNumber(amount), Is.EqualTo(shown));

    /// <summary>
    /// From a day on, minutes and seconds are dropped: 157 hours are 6 times 24 plus 13.
    /// </summary>
    [TestCase(23, "23:59:36")]
    [TestCase(157, "6d 13h")]
    public void longTimesAreDaysAndHours(int hours, string shown) => Assert.That(StringHelper.toCoolTime(hours, 59, 36), Is.EqualTo(shown));

    /// <summary>
    /// Begun minutes count as whole ones: 59 min 1 s becomes 60 minutes and so 1 h, and 23:59:59
    /// carries over into 1d 0h.
    /// </summary>
    [TestCase(0, 0, 20, "1 min")]
    [TestCase(0, 59, 1, "1 h")]
    [TestCase(1, 30, 0, "1 h 30 min")]
    [TestCase(23, 59, 59, "1d 0h")]
    public void aTimeInASentenceIsToldAsPeopleSayIt(int hours, int minutes, int seconds, string said) =>
        Assert.That(StringHelper.toDuration(hours, minutes, seconds), Is.EqualTo(said));
}
