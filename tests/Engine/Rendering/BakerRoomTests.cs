/*
 * Checks when a BakerRoom says that it is over its limit. Take adds an area, IsOver compares the
 * sum with a limit that depends on the window, and Clear empties the room but keeps what it has
 * learnt about being too small.
 */
using Engine.Rendering.Painting;

namespace Fernhoof.Tests.Engine.Rendering;

public class BakerRoomTests
{
    /// <summary>What fits at one size of the window fits at every size.</summary>
    [TestCase(1280, 720)]
    [TestCase(1920, 1080)]
    [TestCase(3840, 2160)]
    public void growsWithTheWindow(int width, int height)
    {
        var room = new BakerRoom();
        for (int i = 0; i < 27; i++)
            room.Take(width, height);
        Assert.That(room.IsOver(width, height), Is.False);

        // This adds two windows' worth, so the limit lies between 27 and 29 windows.
        room.Take(width, height * 2);
        Assert.That(room.IsOver(width, height));
    }

    [Test]
    public void growsWhenItIsFullAgainSoon()
    {
        var room = new BakerRoom();
        Assert.That(fill(), Is.True);
        Assert.That(fill(), Is.True, "too little room");
        Assert.That(fill(), Is.False, "so now there is more");

        bool fill()
        {
            room.Clear();
            // Forty windows are too much at first. Only after being over twice in a row does the
            // same amount fit.
            room.Take(1280, 720 * 40);
            return room.IsOver(1280, 720);
        }
    }
}
