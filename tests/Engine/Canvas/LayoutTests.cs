/*
 * Checks the sizes and places that the canvas and its layouts give to their children, with numbers
 * that can be worked out by hand. Layout components do their work in Host.Frame, so a test must
 * run a frame after each change before it reads a result. Stretched rectangles follow their parent
 * without one.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Canvas.Layout;
using Engine.Objects;

namespace Fernhoof.Tests.Engine.Canvas;

public class LayoutTests : CanvasFixture
{
    /// <summary>
    /// The canvas is never smaller than 1280 x 720 units, so the smaller of the two ratios decides.
    /// For 2560 x 1080 these are 2 and 1.5: 2560 / 1.5 gives 1706.667 units across and 1080 / 1.5
    /// gives 720. For 1024 x 768 the width decides with 0.8, and 768 / 0.8 is 960.
    /// </summary>
    [TestCase(1280, 720, 1280f, 720f)]
    [TestCase(1024, 768, 1280f, 960f)]
    [TestCase(2560, 1080, 1706.667f, 720f)]
    [TestCase(1600, 1000, 1280f, 800f)]
    public void CanvasFitsWidthOnNarrowAndHeightOnWideScreens(int width, int height, float across, float upright)
    {
        var corner = Show(Area("Corner", RectTransform.At(Anchor.TopRight, -10f, -20f, 100f, 50f)));
        Screen.Resize(width, height);
        Host.Frame();

        Assert.That(Vector2.Distance(Root.Rect().Size, new(across, upright)), Is.LessThan(0.01f));
        // Positions in the world are divided by the unit to get canvas units. They count from the
        // middle of the canvas, so the top right corner is at half its width and height.
        var place = corner.Transform.Position / CanvasRoot.Unit;
        Assert.That(Vector2.Distance(new(place.X, place.Y), new((across / 2f) - 10f, (upright / 2f) - 20f)), Is.LessThan(0.01f));
    }

    [Test]
    public void StretchedChildrenFollowTheirParent()
    {
        // The margins are left, top, right and bottom: 200 - 10 - 30 is 160 across, and 200 - 20 -
        // 40 is 140 upright.
        var inner = new SceneObject("Inner", RectTransform.Fill(10f, 20f, 30f, 40f));
        var outer = Show(new SceneObject("Outer", RectTransform.At(Anchor.Center, 0f, 0f, 200f, 200f)) { Children = [inner] });
        Assert.That(inner.Rect().Size, Is.EqualTo(new Vector2(160f, 140f)));

        outer.Rect().Size = new(300f, 100f);
        Assert.That(inner.Rect().Size, Is.EqualTo(new Vector2(260f, 40f)));
        // The unequal margins push the middle aside: (10 - 30) / 2 is -10 across, and (40 - 20) /
        // 2 is 10 upwards. OffsetMin holds the left and lower margins, OffsetMax the right and
        // upper ones with a minus.
        Assert.That(inner.Rect().LocalPosition, Is.EqualTo(new Vector3(-10f, 10f, 0f)));
        Assert.That(inner.Rect().OffsetMin, Is.EqualTo(new Vector2(10f, 40f)));
        Assert.That(inner.Rect().OffsetMax, Is.EqualTo(new Vector2(-30f, -20f)));
    }

    [Test]
    public void ChangingTheParentCanKeepTheSeenPlace()
    {
        var moved = Show(Area("Moved", RectTransform.At(Anchor.TopLeft, 50f, -50f, 10f, 10f)));
        var other = Show(Area("Other", RectTransform.At(Anchor.BottomRight, 0f, 0f, 300f, 300f)));
        other.Transform.LocalScale = new(2f);
        var before = moved.Transform.Position;
        // Here the seen place is kept by default. The new parent is scaled by 2 and sits in
        // another corner, so the local numbers have to change for the world position to stay.
        moved.SetParent(other);
        Assert.That(Vector3.Distance(moved.Transform.Position, before), Is.LessThan(1e-4f));
    }

    [Test]
    public void ColumnsFitTheirContentAndGrowWithIt()
    {
        var row = new SceneObject("Row", RectTransform.At(Anchor.TopLeft, 0f, 0f, 10f, 40f))
        {
            Components = [new HorizontalLayout { Spacing = 5f, ChildHeight = ChildSize.Fill }],
            Children =
            [
                new("Icon", RectTransform.At(Anchor.TopLeft, 0f, 0f, 40f, 10f)),
                new("Name", RectTransform.At(Anchor.TopLeft, 0f, 0f, 1f, 1f)) { Components = [new LayoutElement { Grow = 1f }] },
                new("Price", RectTransform.At(Anchor.TopLeft, 0f, 0f, 60f, 10f)),
            ],
        };
        // The column is 300 wide with 20 of padding on both sides, which leaves 260 for the row.
        // Icon, Price and two gaps of 5 take 110 of that, and Name grows from 1 to the other 150.
        // Price then starts at 40 + 5 + 150 + 5 = 200.
        var column = Show(new SceneObject("Column", RectTransform.At(Anchor.TopLeft, 0f, 0f, 300f, 0f))
        {
            Components =
            [
                new VerticalLayout { Spacing = 10f, Padding = new(20f, 8f), ChildWidth = ChildSize.Fill },
                new ContentFitter { Height = true },
            ],
            Children = [row, new("Second", RectTransform.At(Anchor.TopLeft, 0f, 0f, 10f, 30f))],
        });
        Host.Frame();

        Assert.That(column.Rect().Height, Is.EqualTo(8f + 40f + 10f + 30f + 8f));
        Assert.That(row.Rect().Width, Is.EqualTo(260f));
        Assert.That(row.Find("Name")!.Rect().Size, Is.EqualTo(new Vector2(150f, 40f)));
        Assert.That(row.Find("Price")!.Rect().AnchoredPosition.X, Is.EqualTo(200f));

        column.Children[1].SetActive(false);
        Host.Frame();
        // A hidden child takes its gap with it: 8 + 40 + 8 is 56. The third child then adds a gap
        // of 10 and its own 100, which makes 166.
        Assert.That(column.Rect().Height, Is.EqualTo(56f));

        new SceneObject("Third", RectTransform.At(Anchor.TopLeft, 0f, 0f, 10f, 100f)).SetParent(column, keepWorld: false);
        Host.Frame();
        Assert.That(column.Rect().Height, Is.EqualTo(166f));
    }

    [Test]
    public void GridsBreakRowsAtTheirWidth()
    {
        var cells = Enumerable.Range(0, 5).Select(static i => new SceneObject($"Cell{i}", new RectTransform())).ToArray();
        // Three cells and two gaps need 320 of the 330, a fourth would need 430. Five cells so
        // make two rows, 50 + 10 + 50 high.
        var grid = Show(new SceneObject("Grid", RectTransform.At(Anchor.TopLeft, 0f, 0f, 330f, 0f))
        {
            Components = [new GridLayout { CellSize = new(100f, 50f), Spacing = new(10f) }, new ContentFitter { Height = true }],
            Children = cells,
        });
        Host.Frame();

        Assert.That(grid.Rect().Height, Is.EqualTo(110f));
        // The last cell is the second in the second row. Its left edge is at 110 and its top at 60
        // below the upper edge, and half a cell more leads to its middle.
        Assert.That(cells[4].Rect().AnchoredPosition, Is.EqualTo(new Vector2(160f, -85f)));
    }

    [Test]
    public void WrappedTextMakesItsColumnHigher()
    {
        var text = new Label { Text = "ten letters", Size = 20f, Wraps = true };
        var column = Show(new SceneObject("Column", RectTransform.At(Anchor.TopLeft, 0f, 0f, 200f, 0f))
        {
            Components = [new VerticalLayout { ChildWidth = ChildSize.Fill, ChildHeight = ChildSize.Preferred }, new ContentFitter { Height = true }],
            Children = [new("Text", new RectTransform()) { Components = [text] }],
        });
        Host.Frame();
        // Measured before the text changes, because the height of one line depends on the font.
        // The longer text must then make the column that height times its number of lines.
        float oneLine = column.Rect().Height;

        text.Text = "a text of several words that needs some more lines than one";
        Host.Frame();
        Assert.That(text.Layout.LineCount, Is.GreaterThan(1));
        Assert.That(column.Rect().Height, Is.EqualTo(oneLine * text.Layout.LineCount).Within(0.1f));
    }
}
