/*
 * Checks two widgets with simulated input: a panel that can be dragged and folds on a tap, and an
 * object that rolls from one thing to the next. Both are built by hand below the main safe area,
 * with only the parts they need, and judged by where things end up.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Objects;
using Fernhoof.Unused;

namespace Fernhoof.Tests;

public class DragTests : InterfaceFixture
{
    [Test]
    public void aPanelStaysOnTheScreenAndFoldsWhenItIsTapped()
    {
        var told = new List<bool>();
        var widget = new UIDragWidget { m_parent = new RectTransform { SizeDelta = new(200f, 100f) } };
        var panel = new SceneObject("Panel", widget.m_parent) { Components = [new Image(), widget] };
        panel.SetParent(Ui.mainSafeArea!, keepWorld: false);
        widget.setDraggingPlane(Ui.mainSafeArea!);
        widget.setFoldCallback(told.Add, defaultValue: true);

        Host.Drag("Panel", -5000f, 120f);
        // Pulled far past the left edge, the panel stops with its middle at 100, half of its width
        // of 200, so that it stays wholly in view.
        Vector2 place = CanvasRoot.WorldToScreen(widget.m_parent.Position);
        Assert.That(place.X, Is.EqualTo(100f).Within(1f));
        Assert.That(place.Y, Is.EqualTo(480f).Within(1f));

        Host.Click(panel);
        Host.Click(panel);
        // Folding starts from true, so the first tap tells false and the second true. The drag
        // before them must not count as a tap, or there would be a third entry.
        Assert.That(told, Is.EqualTo(new[] { false, true }));
    }

    [Test]
    public void twoQuickClicksRollOnce()
    {
        SceneObject[] things = [thing("First", 0f), thing("Second", 0f)];
        var rolling = new UIRollingObject
        {
            m_mask = new SceneObject("Mask", new RectTransform()) { Components = [new RectMask()], Children = things },
            m_position = new SceneObject("Places", new RectTransform()) { Children = [thing("Exit", 80f), thing("Shown", 0f), thing("Waiting", -80f)] },
        };
        new SceneObject("Rolling", new RectTransform()) { Children = [rolling.m_mask, rolling.m_position], Components = [rolling] }
            .SetParent(Ui.mainSafeArea!, keepWorld: false);
        Host.Frame();

        rolling.onClick();
        Host.Frame();
        // One frame after the first click, while the roll is still going on.
        rolling.onClick();
        Host.Run(0.5f);

        // After one roll First waits hidden at -80 and Second is shown at 0. With only two things,
        // a second roll would have brought First back.
        Assert.That(things.Select(static thing => (thing.ActiveSelf, thing.Rect().AnchoredPosition.Y)), Is.EqualTo(new[] { (false, -80f), (true, 0f) }));
    }

    private static SceneObject thing(string name, float y) => new(name, new RectTransform { SizeDelta = new(80f), AnchoredPosition = new(0f, y) });
}
