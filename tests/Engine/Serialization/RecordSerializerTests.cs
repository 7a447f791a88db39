/*
 * Checks the JSON that RecordSerializer writes and reads for the small classes at the end. Their
 * fields are chosen to show which ones are written and which values remain when a text lacks them.
 * Texts are compared whole, so the order of fields and the form of numbers count as well.
 */
using System.Numerics;
using System.Text.Json;
using Engine.Serialization;

namespace Fernhoof.Tests.Engine.Serialization;

public class RecordSerializerTests
{
    [Test]
    public void writesDeclaredFieldsBaseFirst()
    {
        var stable = new Stable { m_best = new Racer { m_id = 3, m_speed = 9.5f } };
        // The list is declared as one of Animal, so only m_id is written for this Racer and its
        // speed is lost. m_best is declared as Racer and keeps both.
        stable.m_animals.Add(new Racer { m_id = 7, m_speed = 1f });

        Assert.That(RecordSerializer.ToJson(stable), Is.EqualTo(
            """{"m_name":"Süd 말","m_kind":2,"m_opened":638500000000000001,"m_animals":[{"m_id":7}]"""
            + ""","m_best":{"m_id":3,"m_speed":9.5},"m_place":{"x":0.1,"y":0,"z":-2},"m_notes":null}"""));
    }

    [Test]
    public void roundTripKeepsEveryDigit()
    {
        // long.MaxValue would lose digits on the way through a double. The literal 16777217 is
        // already rounded to 16777216 as a float, and that is what must return.
        var stable = new Stable { m_place = new Vector3(0.1f, 1e-30f, 16777217f), m_opened = long.MaxValue };

        Stable copy = RecordSerializer.FromJson<Stable>(RecordSerializer.ToJson(stable))!;

        Assert.That(copy.m_place, Is.EqualTo(stable.m_place));
        Assert.That(copy.m_opened, Is.EqualTo(long.MaxValue));
    }

    [Test]
    public void everyKindOfNumberReturnsAsItWas()
    {
        var numbers = new Numbers { m_float = 0.7f, m_double = -2.625, m_int = int.MinValue, m_unsigned = ulong.MaxValue, m_shares = [0.25f, 1e-9f] };
        // The texts before and after are compared by writing once more, so the list is checked by
        // its contents.
        Assert.That(RecordSerializer.ToJson(RecordSerializer.FromJson<Numbers>(RecordSerializer.ToJson(numbers))!), Is.EqualTo(
            """{"m_float":0.7,"m_double":-2.625,"m_int":-2147483648,"m_unsigned":18446744073709551615,"m_shares":[0.25,1E-09]}"""));
    }

    [Test]
    public void olderAndNewerTextsKeepConstructorValues()
    {
        // An unknown field is skipped with all it holds, and a null name doesn't replace the one
        // from the constructor. Missing fields keep their defaults.
        Stable stable = RecordSerializer.FromJson<Stable>(
            """{"m_later":{"a":[1,2]},"m_name":null,"m_best":{"m_speed":2},"m_animals":[{}]}""")!;

        Assert.That(stable.Name, Is.EqualTo("Süd 말"));
        Assert.That(stable.m_opened, Is.EqualTo(638500000000000001));
        Assert.That(stable.m_best!.m_id, Is.EqualTo(42), "a nested record keeps its defaults too");
        Assert.That(stable.m_animals.Single().m_id, Is.EqualTo(42));
    }

    [Test]
    public void overwriteLeavesWhatTheTextLacks()
    {
        var racer = new Racer { m_id = 1, m_speed = 5f };
        RecordSerializer.Overwrite(racer, """{"m_speed":6}""");
        Assert.That((racer.m_id, racer.m_speed), Is.EqualTo((1, 6f)));
    }

    /// <summary>
    /// In turn: a text cut short, words for a number, a number for words, half a surrogate pair in
    /// a value and in a name, a second record after the first, a list, and no JSON at all.
    /// </summary>
    [TestCase("""{"m_opened":12""")]
    [TestCase("""{"m_opened":"soon"}""")]
    [TestCase("""{"m_name":3}""")]
    [TestCase("""{"m_notes":"\ud83d"}""")]
    [TestCase("""{"m_\ud83d":1}""")]
    [TestCase("""{} {}""")]
    [TestCase("""[1]""")]
    [TestCase("nonsense")]
    public void refusesWhatIsNoSuchRecord(string text) =>
        Assert.That(() => RecordSerializer.FromJson<Stable>(text), Throws.InstanceOf<JsonException>());

    /// <summary>
    /// Unlike a broken text, an empty one gives null and throws nothing.
    /// </summary>
    [Test]
    public void emptyTextIsNoRecord() => Assert.That(RecordSerializer.FromJson<Stable>(""), Is.Null);

    private enum Kind
    {
        Pony = 2,
    }

    private class Animal
    {
        /// <summary>
        /// Not zero, so a test can tell a kept default from a field that was never set.
        /// </summary>
        public int m_id = 42;
        /// <summary>
        /// Public, but the attribute keeps it out of the text.
        /// </summary>
        [NonSerialized] public int m_cached = 1;
        /// <summary>
        /// Left out as well: it is private and lacks the Serialized attribute that m_name has.
        /// </summary>
        private readonly int m_hidden = 5;

        public int Sum => m_cached + m_hidden;
    }

    private sealed class Racer : Animal
    {
        public float m_speed;
    }

    private abstract class Building
    {
        /// <summary>
        /// The attribute brings a field that isn't public into the text. The letters beyond ASCII
        /// must be written as they are, not escaped.
        /// </summary>
        [Serialized] protected string m_name = "Süd 말";

        public string Name => m_name;
    }

    private sealed class Stable : Building
    {
        /// <summary>
        /// Static fields, delegates and dictionaries are missing from the expected text, so this
        /// one, m_changed and m_index are not written.
        /// </summary>
        public static int s_count = 3;
        public Kind m_kind = Kind.Pony;
        public long m_opened = 638500000000000001;
        public List<Animal> m_animals = [];
        public Racer? m_best = new();
        public Vector3 m_place = new(0.1f, 0f, -2f);
        public Action? m_changed = static () => { };
        public Dictionary<string, int> m_index = [];
        /// <summary>
        /// A text that is null is written as null and not left out.
        /// </summary>
        public string? m_notes = null;
    }

    private sealed class Numbers
    {
        public float m_float;
        public double m_double;
        public int m_int;
        public ulong m_unsigned;
        public List<float> m_shares = [];
    }
}
