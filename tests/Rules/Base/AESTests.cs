/*
 * Checks that AES.Decode restores what AES.Encode wrote, and that unreadable text or an unusable
 * pair gives an empty text instead of an exception.
 */
using MurvexHelper;

namespace Fernhoof.Tests;

public class AESTests
{
    private static readonly Crypto m_crypto = new("AAECAwQFBgcICQoLDA0ODw==", "EBESExQVFhcYGRobHB0eHw==");

    /// <summary>
    /// Padding fills whole blocks of 16 bytes: 15 bytes become 16, or 24 Base64 characters, while
    /// 16 become 32, or 44.
    /// </summary>
    [TestCase("fifteen letters", 24)]
    [TestCase("sixteen letters!", 44)]
    [TestCase("말 🐎 Süd", 24)]
    [TestCase("", 0)]
    public void comesBackWhole(string text, int length)
    {
        string cipher = AES.Encode(text, m_crypto);
        Assert.That(cipher, Has.Length.EqualTo(length));
        Assert.That(AES.Decode(cipher, m_crypto), Is.EqualTo(text));
    }

    [TestCase("not Base64!")]
    [TestCase("AAAA")]
    [TestCase("AAECAwQFBgcICQoLDA0ODw==")]
    public void unreadableTextIsEmpty(string text) => Assert.That(AES.Decode(text, m_crypto), Is.Empty);

    [Test]
    public void unusablePairGivesNothing()
    {
        Assert.That(AES.Encode("text", Crypto.empty()), Is.Empty);
        Assert.That(AES.Encode("text", new Crypto("AAAA", m_crypto.key)), Is.Empty);
    }
}
