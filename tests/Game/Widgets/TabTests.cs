/*
 * Checks the tab bar and the button that can be switched off, by clicks on real controls in the
 * interface of the fixture. A bar gets its items as children, must be initialized once they are in
 * place, and then reports each change of tab through m_setTabEvent.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Graphics;
using Engine.Maths;
using Engine.Objects;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class TabTests : InterfaceFixture
{
    [Test]
    public void oneTabIsChosenAndItsPageSeen()
    {
        var chosen = new List<int>();
        var bar = new UITab { m_selectInfo = { bgColor = Theme.Star }, m_setTabEvent = chosen.Add };
        UITabItem[] items = [.. Enumerable.Range(1, 3).Select(makeItem)];
        var top = new SceneObject("Bar", new RectTransform()) { Components = [bar], Children = [.. items.Select(static item => item.Owner)] };
        top.SetParent(GameUIHelper.getInstance().mainSafeArea!, keepWorld: false);
        bar.initialize();

        bar.setTab(1);
        // Choosing the tab that is already open reports nothing, hence 1 and 3 below and not 1, 1,
        // 3.
        bar.setTab(1);
        Host.Click("Tab3");

        Assert.That(chosen, Is.EqualTo(new[] { 1, 3 }));
        Assert.That(items.Select(static item => item.m_content!.Owner.ActiveSelf), Is.EqualTo(new[] { false, false, true }));

        // Takes an id, not an index: id 2 is items[1]. Only the colour follows, while the page of
        // id 3 stays open.
        bar.setActiveInfo(2);
        Assert.That(items.Select(static item => item.m_bg!.Color == Theme.Star), Is.EqualTo(new[] { false, true, false }));
        Assert.That(items[2].m_content!.Owner.ActiveSelf, "only the mark moves");
    }

    [Test]
    public void aButtonThatIsSwitchedOffIsGreyAndDeaf()
    {
        int clicks = 0;
        Button button = Fernhoof.Widgets.Ui.button("Buy", new RectTransform { SizeDelta = new(200f, 60f) }, "Buy", () => clicks++);
        UIInteractableButton buy = Fernhoof.Widgets.Ui.interactable(button);
        Color colour = button.GetComponent<Box>()!.Color;
        // Switched off before the button joins the interface, so the state has to last through
        // that. The colour was read before, to prove later that it comes back exactly.
        buy.setInteractable(false);
        button.Owner.SetParent(GameUIHelper.getInstance().mainSafeArea!, keepWorld: false);

        Host.Click(button);
        Assert.That((clicks, button.GetComponent<Box>()!.Color != colour), Is.EqualTo((0, true)));

        buy.setInteractable(true);
        Host.Click(button);
        Assert.That((clicks, button.GetComponent<Box>()!.Color == colour), Is.EqualTo((1, true)));
    }

    private static UITabItem makeItem(int id)
    {
        var item = new UITabItem { m_id = id, m_content = new UITabContent() };
        // The item is made before its button, because the button needs item.onClick, and is added
        // to the button's object last. Ids 1 to 3 stand at x = 130, 260 and 390, so they don't
        // overlap and a click meets one tab.
        Button button = Fernhoof.Widgets.Ui.tab($"Tab{id}", RectTransform.At(Anchor.Center, id * 130f, 0f, 120f, 50f), "", item.onClick);
        item.m_bg = button.GetComponent<Box>();
        new SceneObject("Page", new RectTransform()) { Components = [item.m_content] }.SetParent(button.Owner, keepWorld: false);
        return button.Owner.Add(item);
    }
}
