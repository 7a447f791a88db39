/*
 * Tests a scrolling list of sample buttons: snapping to an entry, changing the number of entries,
 * and telling a drag from a click. Each test calls fill first, which builds the list under the
 * main safe area and sets m_list. The entries share one static click counter, and getTop measures
 * where an entry stands in the view.
 */
using Engine.Canvas;
using Engine.Objects;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class ListTests : InterfaceFixture
{
    /// <summary>
    /// A row and its gap take 70, so 40 rows are 40 * 60 + 39 * 10 = 2790 high, far more than the
    /// view of 500, while 3 rows are 200 and fit.
    /// </summary>
    private const float RowHeight = 60f;
    private const float Spacing = 10f;

    private SampleList m_list = null!;

    [TestCase(40)]
    [TestCase(3)]
    public void anEntryComesToTheTopAsFarAsTheListGoes(int count)
    {
        fill(count);
        float firstTop = getTop(0);
        m_list.snapToVertical(Math.Min(20, count - 1), isImmediately: true);
        Host.Run(0.1f);

        // With 40 entries, entry 20 must stand where entry 0 stood. With 3 there is nothing to
        // scroll, so entry 0 must not have moved.
        Assert.That(getTop(count > 3 ? 20 : 0), Is.EqualTo(firstTop).Within(1f));

        bool isDone = false;
        // Three moves are started in one frame. The callback of the first must still come, and
        // with 3 entries the missing scroll range must not turn the position into NaN or infinity.
        m_list.setHorizontalNomalize(count - 1, isImmediately: false, () => isDone = true);
        m_list.scrollToBottom(0.2f);
        m_list.snapToVerticalSmooth(1, 0.2f);
        Host.Run(1f);
        Assert.That(isDone);
        Assert.That(float.IsFinite(m_list.contentLocalPosition.Y));
    }

    [Test]
    public void entriesKeepTheirObjectsWhenTheListChangesItsLength()
    {
        fill(5);
        UIScrollItem first = m_list.getItem(0)!;
        Assert.That(m_list.getItem(4)!.itemIndex, Is.EqualTo(4));

        // Entries 0, 2, 3, 4 are left, then the list grows to six and shrinks to two from the end.
        // Position 1 therefore holds the entry whose itemIndex is still 2: indices are not
        // renumbered.
        m_list.removeItem<SampleItem>(m_list.getItem(1));
        m_list.setCapacity<SampleItem>(6, 0);
        m_list.setCapacity<SampleItem>(2, 0);
        Host.Frame();

        Assert.That(m_list.getItem(0), Is.SameAs(first));
        Assert.That(m_list.getItem(1)!.itemIndex, Is.EqualTo(2));
        Assert.That(m_list.scrollRect.Content.Owner.Children, Has.Count.EqualTo(2));
    }

    [Test]
    public void draggingOverAButtonScrollsAndDoesNotClick()
    {
        fill(40);
        Host.Drag("Entry2", 0f, 150f);
        Assert.That(m_list.scrollRect.VerticalPosition, Is.LessThan(1f));
        Assert.That(SampleItem.Clicks, Is.Zero);

        // Lets the scrolling come to rest. Entry8 starts at 8 * 70 = 560, below the view of 500,
        // until the drag has brought it up.
        Host.Run(3f);
        Host.Click("Entry8");
        Assert.That(SampleItem.Clicks, Is.EqualTo(1));
    }

    private float getTop(int index)
    {
        // The top edge goes from the item's space through world space into the view's, so the
        // result changes as the content scrolls.
        UIScrollItem item = m_list.getItem(index)!;
        return m_list.scrollRect.View.InverseTransformPoint(item.Transform.TransformPoint(new(0f, item.Rect().Rect.Top, 0f))).Y;
    }

    private void fill(int count)
    {
        // The counter is static and would otherwise carry clicks over from an earlier test.
        SampleItem.Clicks = 0;
        SceneObject list = Fernhoof.Widgets.Ui.list("List", new RectTransform { SizeDelta = new(400f, 500f) }, Spacing).Owner;
        m_list = list.Add(new SampleList { m_itemPrefabs = [SampleItem.build] });
        list.SetParent(GameUIHelper.getInstance().mainSafeArea!, keepWorld: false);
        for (int i = 0; i < count; i++)
            m_list.addItem<SampleItem>(new UIScrollItem.BaseData());
        Host.Frame();
    }

    private sealed class SampleList : UIScrollView;

    private sealed class SampleItem : UIScrollItem
    {
        public static int Clicks { get; set; }

        public static SceneObject build()
        {
            var item = new SampleItem();
            return Fernhoof.Widgets.Ui.button("Entry", RectTransform.TopBar(RowHeight), "", item.onClick).Owner.Add(item);
        }

        public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
        {
            base.initialize(scrollView, baseData, itemIndex);
            // Gives each entry its own name, by which the host finds what to drag or click.
            Owner.Name = $"Entry{itemIndex}";
        }

        public override void onClick() => Clicks++;
    }
}
