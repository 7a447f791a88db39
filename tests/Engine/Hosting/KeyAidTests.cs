/*
 * Checks that KeyAids changes the keyboard shortcuts for the game and puts them back, using
 * Settings in place of the system. Take changes the current values and GiveBack restores the
 * chosen ones, so the tests compare m_now after each call.
 */
using Engine.Hosting;

namespace Fernhoof.Tests.Engine.Hosting;

/// <summary>The question about sticky keys, on a made-up Windows.</summary>
public class KeyAidTests
{
    /// <summary>
    /// Refused is Usual without the bits 0x0C, and Used is Usual with the lowest bit set. Take
    /// leaves a value with that bit as it is.
    /// </summary>
    private const uint Usual = 0x1FE, Used = 0x1FF, Refused = 0x1F2;

    [TestCase(Usual, Refused)]
    [TestCase(Used, Used)]
    [TestCase(Refused, Refused)]
    public void theShortcutsAreGoneOnlyWhileTheGameHasTheKeyboard(uint chosen, uint inGame)
    {
        var system = new Settings(chosen);

        KeyAids.Take(system, static () => true);
        Assert.That(system.m_now, Is.All.EqualTo(inGame));
        KeyAids.GiveBack(system);
        Assert.That(system.m_now, Is.All.EqualTo(chosen));
    }

    [Test]
    public void nothingIsTakenWhenNobodyCouldGiveItBack()
    {
        var system = new Settings(Usual);
        // Take changes nothing when this function answers false.
        KeyAids.Take(system, static () => false);
        Assert.That(system.m_now, Is.All.EqualTo(Usual));
    }

    /// <summary>The one whose game was killed finds his own choice again, not what the game found at its start.</summary>
    [Test]
    public void whatThePlayerChoseMeanwhileIsKept()
    {
        var system = new Settings(Usual);
        KeyAids.Take(system, static () => true);
        // GiveBack has to read the choice anew, since a value remembered from Take would bring
        // back Usual.
        system.m_chosen = Refused;
        KeyAids.GiveBack(system);
        Assert.That(system.m_now, Is.All.EqualTo(Refused));
    }

    private sealed class Settings(uint chosen) : IKeyAids
    {
        /// <summary>
        /// One entry for each aid, found by its number. Write changes only these and never
        /// m_chosen.
        /// </summary>
        public readonly uint[] m_now = [chosen, chosen];
        public uint m_chosen = chosen;

        public uint Read(KeyAid aid) => m_now[(int)aid];

        public uint ReadChosen(KeyAid aid) => m_chosen;

        public void Write(KeyAid aid, uint switches) => m_now[(int)aid] = switches;
    }
}
