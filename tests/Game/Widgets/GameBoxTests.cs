/*
 * Checks the boxes that sell stalls, upgrades and goods, and the notices that appear over them.
 * startGame sets up a server with a new farm and a single building, m_stable. open shows a box for
 * that building, whose callback only writes to m_told, so nothing is really bought and a test
 * changes m_stable itself where a result is needed. Time passes only through Host.Run, which the
 * boxes and notices need to come and go.
 */
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Objects;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Player;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class GameBoxTests : InterfaceFixture
{
    /// <summary>
    /// One entry for each purchase the boxes report, as the building's uuid and the currency:
    /// "stable 2" for gems, "stable 1" for gold.
    /// </summary>
    private readonly List<string> m_told = [];
    private LocalBuilding m_stable = null!;

    [SetUp]
    public void startGame()
    {
        m_told.Clear();
        PreferenceStore.Current = new MemoryPreferenceStore();
        var server = new WholeServer();
        Host.World.Add(new SceneObject("Server") { Components = [server, new CoolTimeHelper()] });
        server.initialize(Crypto.empty());
        server.request<S2C_FirstBorn>(new C2S_FirstBorn());
        // Empties the shared helper of what an earlier fixture may have left; the instance is used
        // again right after.
        ItemHelper.instance.Dispose();
        m_stable = new LocalBuilding { parentsType = (int)eItem.Building, childType = (int)eFarmHouse.HorseHouse, uuid = "stable", level = 1, slot = firstSlots };
        ItemHelper.instance.add(m_stable);
    }

    [TearDown]
    public void endGame() => ItemHelper.instance.Dispose();

    [TestCase("Close", "")]
    [TestCase("", "")]
    [TestCase("OkGem", "stable 2")]
    [TestCase("OkGold", "stable 1", true)]
    public void onlyThePriceForThePlayersLevelBuysAnotherStall(string button, string told, bool isExperienced = false)
    {
        // The condition stands in the loop's head, so a player without experience makes no round
        // at all.
        for (int i = 0; isExperienced && i < 5; i++)
            GameServer.getInstance().request<S2C_SetUserLevel>(new C2S_SetUserLevel { userLevel = new LevelExp(0, 5000) });
        open<UIMsgBox>(eResource.UIMsgBoxExpansion);
        // Just one of the two prices can be touched: gold for the experienced player, gems for the
        // other.
        Assert.That((Host.CanTouch("OkGold"), Host.CanTouch("OkGem")), Is.EqualTo((isExperienced, !isExperienced)));
        if (button.Length > 0)
            Host.Click(button);
        Host.Run(0.6f);
        // Closes a box that is still open. After a purchase it must do no harm: no second entry,
        // and no window left.
        Host.Key(Key.Escape);
        Host.Run(0.5f);

        Assert.That(string.Join(',', m_told), Is.EqualTo(told));
        Assert.That(Ui.windowCount, Is.Zero);
    }

    /// <summary>From the question a way leads to the shop, and from there to the same question.</summary>
    [Test]
    public void whoHasBuiltAStallIsNotAskedForTheSameOneAgain()
    {
        open<UIMsgBox>(eResource.UIMsgBoxExpansion);
        // The same question a second time, as if reached again through the shop.
        open<UIMsgBox>(eResource.UIMsgBoxExpansion);
        Host.Click("OkGem");
        // Plays the finished building work, since the callback does not do it. The box that
        // remains then asks for a stall that exists already and has to go by itself.
        m_stable.slot++;
        Host.Run(1f);
        Assert.That((m_told.Count, Ui.windowCount), Is.EqualTo((1, 0)));
    }

    [Test]
    public void aHouseThatCannotGrowSellsNothing()
    {
        // With all slots in use, the click on gold must not reach the callback.
        m_stable.slot = slots.findMaxSlotCount(m_stable.childType);
        open<UIMsgBox>(eResource.UIMsgBoxExpansion);
        Host.Click("OkGold");
        Assert.That(m_told, Is.Empty);
        Host.Key(Key.Escape);
        Host.Run(0.5f);

        // The same for upgrades: at the highest level the button cannot even be touched.
        m_stable.level = GameTableHelper.instance.getItemBuildingTable().findMaxLevel(m_stable.childType);
        open<UIMsgBox>(eResource.UIGameMsgBoxUpgrade);
        Assert.That(Host.CanTouch("Ok"), Is.False);
    }

    [TestCase(0, true)]
    [TestCase(1, false)]
    public void aPriceCanBePaidOnlyByWhoHasIt(int more, bool isPaid)
    {
        int gems = (int)GameServer.getInstance().request<S2C_GetCurrency>(new C2S_GetCurrency())!.cash;
        // The limit is tried from both sides: with 50 gems a price of 50 is paid, and one of 51 is
        // not.
        open<UIGameMsgBoxCurrency>(eResource.UIMsgBoxCurrency).setCurrency(eCurrency.Gem, gems + more);
        Host.Click("Ok");
        Assert.That(m_told, Has.Count.EqualTo(isPaid ? 1 : 0));
    }

    private static RoomSlotTable slots => ShippedTables.load().getTable<RoomSlotTable>(eTable.RoomSlotTable);

    /// <summary>
    /// The largest count among the default rows. The cast to int? makes Max return null instead of
    /// throwing when there is no such row, and 1 is used then.
    /// </summary>
    private static int firstSlots => slots.rows.Where(static row => row.isDefault != 0).Max(static row => (int?)row.count) ?? 1;

    /// <summary>
    /// T has to fit the template behind the resource. The half second lets the box finish opening,
    /// so that callers can click at once.
    /// </summary>
    private T open<T>(eResource resource)
        where T : UIMsgBox
    {
        T box = Ui.openMsgBoxWithData<T>(new UIMsgBoxData
        {
            name = resource.ToString(),
            resPath = GameTableHelper.instance.getResourcePath((int)resource)!,
            type = UIMsgBox.eType.OkCancel,
            isMsgBox = true,
            uuid = m_stable.uuid,
            okExpandCallback = (uuid, currency) => m_told.Add($"{uuid} {currency}"),
        })!;
        Host.Run(0.5f);
        return box;
    }

    /// <summary>What a notice tells was often done in the window that is open.</summary>
    [Test]
    public void aNoticeLiesOverBoxes()
    {
        Ui.openCenterMsgBox("Stable", "It can grow.");
        Host.Run(0.6f);
        new ToastMsg("Upgrade complete!", isPositive: true).action();
        Host.Run(0.6f);

        // The order belongs to the nearest canvas above each; the higher one is drawn over the
        // other.
        int order = Host.World.FindComponent<UIToastMsg>()!.Owner.GetComponentInParent<CanvasRoot>()!.Order;
        int box = Host.World.FindComponent<UIMsgBox>()!.Owner.GetComponentInParent<CanvasRoot>()!.Order;
        Assert.That(order, Is.GreaterThan(box));
    }

    /// <summary>Such as what was bought, a mission that is complete by it, and a new level.</summary>
    [Test]
    public void noticesThatComeTogetherCanAllBeRead()
    {
        var read = new Dictionary<string, float>();
        // The repeated text is still waiting when it is asked for again, so it is shown once and
        // gets 1.9 seconds, not 3.8.
        foreach (string text in (string[])["Bought", "Mission complete!", "Mission complete!", "Level up"])
            Ui.showToast(null, text, isPositive: true);
        watch(2.5f);
        // The first has gone, and the last is still to come.
        Ui.showToast(null, "Bought", isPositive: true);
        watch(6f);

        Assert.That(read.Keys, Is.EqualTo(["Bought", "Mission complete!", "Level up"]));
        // "Bought" was shown twice, as its first showing was over when it was asked for again: 2
        // times 1.9 is 3.8. The tolerance allows for fading and for steps of 0.1 seconds.
        Assert.That(read.Values, Is.EqualTo([3.8f, 1.9f, 1.9f]).Within(0.25f));

        void watch(float seconds)
        {
            // Looks ten times a second and adds 0.1 to each text that is more than half visible.
            // Keys are entered as they first appear, which gives the order checked above.
            for (float time = 0f; time < seconds; time += 0.1f)
            {
                Host.Run(0.1f);
                string[] seen = [.. Host.World.FindComponents<UIToastMsg>().Where(static toast => toast.GetComponent<CanvasGroup>()!.Alpha > 0.5f)
                    .Select(static toast => toast.Owner.GetComponentInChildren<Label>()!.Text!)];
                // Two notices at once would cover each other, so at most one may be readable.
                Assert.That(seen, Has.Length.LessThan(2));
                foreach (string text in seen)
                    read[text] = read.GetValueOrDefault(text) + 0.1f;
            }
        }
    }
}
