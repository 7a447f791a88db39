/*
 * Builds the news strip and the lines that run across it. build nests the lines' parent in a
 * masked view inside a rounded box, then adds the UILeagueCast component, which later calls
 * buildLine for as many lines as it needs.
 */
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UILeagueCast
{
    private const float Speed = 70f;
    private const float High = 34f;

    /// <summary>Lines come from 400 right of the strip's own middle and leave 300 left of it, so that is where the strip lies.</summary>
    private const float Middle = 50f;

    internal static SceneObject build(string name, RectTransform rect)
    {
        // The shift moves a line's start from 400 to 350 and its end from -300 to -350, so the run
        // lies evenly about the view's middle.
        SceneObject lines = Ui.group("Lines", new RectTransform { AnchoredPosition = new Vector2(-Middle, 0f), SizeDelta = default });
        SceneObject view = Ui.group("View", RectTransform.Fill(46f, 0f, 16f), lines);
        view.Add(new RectMask());
        Box strip = Ui.box(name, rect, new BoxStyle { Radius = High * 0.5f, Top = Color.Hex(0x1D2460, 0.55f) }, Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 28f, 28f), "cup"), view);
        strip.IsTarget = false;
        strip.Owner.Add(new UILeagueCast { castPrefab = buildLine, castParent = lines });
        return strip.Owner;
    }

    private static SceneObject buildLine()
    {
        var line = new UILeagueCastItem { m_castSpeed = Speed, m_txtMsg = Ui.label("Text", RectTransform.Fill(), "", 18f, Color.White, Anchor.Left) };
        line.m_txtMsg.HasMarkup = false;
        // With the pivot at the left edge, a line keeps its place when startCast replaces the
        // width of 100 by that of the text.
        SceneObject tree = Ui.group("News", new RectTransform { Pivot = new(0f, 0.5f), SizeDelta = new(100f, High) }, line.m_txtMsg);
        tree.Add(line);
        return tree;
    }
}
