/*
 * Presses a button with a PressMotion 98 to the right of its centre, 2 inside its edge at 200 / 2
 * = 100, and holds it for a moment. Whatever the motion does meanwhile, the release must still
 * count as a click.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Input;
using Fernhoof.Tests.Engine.Canvas;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class PressMotionTests : CanvasFixture
{
    [Test]
    public void aButtonAnswersUpToItsEdge()
    {
        int clicks = 0;
        Show(Area("Button", RectTransform.At(Anchor.Center, 0f, 0f, 200f, 80f), new Button { Clicked = () => clicks++ }, new PressMotion()));
        InputState.Current.MoveTo((Screen.Size / 2f) + new Vector2(98f, 0f));
        InputState.Current.Press();
        Host.Run(0.1f);
        InputState.Current.Release();
        Host.Run(0.1f);
        Assert.That(clicks, Is.EqualTo(1));
    }
}
