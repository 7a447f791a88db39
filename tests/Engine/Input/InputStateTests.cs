/*
 * Feeds clicks and key presses into an InputState before any frame has begun, then steps through
 * frames and notes what each one reports. It shows that input arriving all at once is handed out
 * over several frames.
 */
using System.Numerics;
using Engine.Input;

namespace Fernhoof.Tests.Engine.Input;

public class InputStateTests
{
    [Test]
    public void aQuickDoubleClickIsSeenAsTwoClicksInTheRightPlaces()
    {
        var input = new InputState();
        input.Click(new Vector2(10f, 10f));
        input.Click(new Vector2(90f, 10f));

        var presses = new List<float>();
        var releases = new List<float>();
        // Ten frames are more than two clicks need. The pointer is read in the same frame as the
        // press or release, since it has to stand where that click was made.
        for (int frame = 0; frame < 10; frame++)
        {
            input.BeginFrame();
            if (input.WasPressed())
                presses.Add(input.Pointer.X);
            if (input.WasReleased())
                releases.Add(input.Pointer.X);
        }

        Assert.That(presses, Is.EqualTo(new[] { 10f, 90f }));
        Assert.That(releases, Is.EqualTo(new[] { 10f, 90f }));
    }

    /// <summary>Else Escape would open and shut a window for as long as it is held.</summary>
    [Test]
    public void aHeldKeyRepeatsForWhoTypesAndIsPressedOnce()
    {
        var input = new InputState();
        // Three presses without a release are what a held key sends.
        input.Press(Key.Backspace);
        input.Press(Key.Backspace);
        input.Press(Key.Backspace);
        int typed = 0, pressed = 0;
        for (int frame = 0; frame < 5; frame++)
        {
            input.BeginFrame();
            // A frame adds at most one, so a total of three means the repeats were spread over
            // three frames.
            typed += input.WasTyped(Key.Backspace) ? 1 : 0;
            pressed += input.WasPressed(Key.Backspace) ? 1 : 0;
        }

        Assert.That((typed, pressed), Is.EqualTo((3, 1)));
    }
}
