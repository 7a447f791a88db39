using System.Security.Cryptography;

namespace Engine.Maths;

/// <summary>The one source of chance. Seed it to play the same game again.</summary>
public sealed class RandomSource
{
    private readonly Random _random;

    public RandomSource() : this(RandomNumberGenerator.GetInt32(int.MaxValue))
    {
    }

#pragma warning disable RS0030 // this is the source that everybody else is sent to
    public RandomSource(int seed) => _random = new Random(seed);
#pragma warning restore RS0030

    public static RandomSource Current { get; set; } = new();

    /// <summary>From 0 to 1, both included.</summary>
    public float Value => (float)_random.NextDouble();

    /// <summary>A whole number from minimum up to, but never, maximum. An empty range gives the minimum.</summary>
    public int Range(int minimum, int maximum)
    {
        if (minimum == maximum)
            return minimum;

        // Bounds in the wrong order still name a range; the second one stays the excluded one.
        return minimum < maximum
            ? (int)_random.NextInt64(minimum, maximum)
            : (int)_random.NextInt64((long)maximum + 1, (long)minimum + 1);
    }

    /// <summary>A number from minimum to maximum, both included.</summary>
    public float Range(float minimum, float maximum) => minimum + (maximum - minimum) * Value;

    /// <summary>Puts the items in a random order, each order equally likely.</summary>
    public void Shuffle<T>(IList<T> items)
    {
        for (int last = items.Count - 1; last > 0; last--)
        {
            int other = Range(0, last + 1);
            (items[last], items[other]) = (items[other], items[last]);
        }
    }
}
