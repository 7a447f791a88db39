/*
 * Sends quick input to a real window and checks that the game sees each part of it once and in
 * order. Hand is both sender and observer: in its update it sends messages at set frames and
 * writes down what InputState reports in that and later frames. The test then compares the whole
 * list.
 */
using Engine.Hosting;
using Engine.Input;
using Engine.Objects;

namespace Fernhoof.Tests.Engine.Hosting;

/// <summary>Clicks, types and turns the wheel in a real window, all between two looks at the input, as on a slow machine. The pointer is elsewhere by then.</summary>
[SingleThreaded]
public class QuickClickTests
{
    private const string Title = "Click me";

    [Test]
    public void nothingIsMissedAndAClickStaysWhereItWasMade()
    {
        WindowMessages.NeedDisplay();
        using var host = new WindowHost(new WindowOptions { Title = Title, Width = 640, Height = 400 });
        var hand = new Hand();
        host.World.Add(new SceneObject("Hand") { Components = [hand] });

        for (int i = 0; i < 20; i++)
            host.Frame();

        // The click is sent 150 from the top, but the pointer's height counts from the bottom: 400
        // - 150 = 250. Three steps of the wheel up and one down add up to 2.
        Assert.That(hand.Seen, Is.EqualTo(new[] { "button down at 120|250", "button up at 120|250", "key down", "key up", "wheel 2" }));
    }

    private sealed class Hand : Component
    {
        private int m_frame;

        public List<string> Seen { get; } = [];

        protected override void OnUpdate()
        {
            m_frame++;
            if (m_frame == 3)
                WindowMessages.SendClick(Title, 120, 150);
            if (m_frame == 10)
                WindowMessages.SendKey(Title, 36);
            if (m_frame == 15)
            {
                foreach (bool isUp in new[] { true, true, true, false })
                    WindowMessages.SendWheel(Title, isUp);
            }

            var input = InputState.Current;
            // These are separate checks with the press before the release, so both are noted in
            // the right order even if one frame reports them together.
            if (input.WasPressed())
                Seen.Add($"button down at {(int)input.Pointer.X}|{(int)input.Pointer.Y}");
            if (input.WasReleased())
                Seen.Add($"button up at {(int)input.Pointer.X}|{(int)input.Pointer.Y}");
            if (input.WasPressed(Key.Enter))
                Seen.Add("key down");
            if (input.WasReleased(Key.Enter))
                Seen.Add("key up");
            if (input.Wheel != default)
                Seen.Add($"wheel {input.Wheel.Y}");
        }
    }
}
