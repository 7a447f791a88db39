/*
 * Keeps a long as a 64-bit mask and the number XORed with it, for amounts beyond the range of
 * SafeInt. Reads go through the Value getter, and writes through its setter, which the constructor
 * uses too, so a calculated result gets its own mask. The right operand may be a SafeLong, a
 * SafeInt or a SafeFloat, and arithmetic gives a SafeLong in each case. Whole-number paths stay in
 * 64 bits and wrap on overflow; those with a SafeFloat pass through float and lose digits of large
 * numbers.
 */
using System.Globalization;

namespace Fernhoof.Base;

/// <summary>
/// A large whole number that never stands in memory as itself, so that a search for a known amount does not find it.
/// Each written value gets a new mask.
/// </summary>
public struct SafeLong : IDisposable, IEquatable<SafeLong>
{
    /// <summary>
    /// A plain copy of the struct takes both fields along, so it has the same mask until one of the
    /// two is written.
    /// </summary>
    private long offset;
    private long value;

    public long Value
    {
        readonly get => value ^ offset;
        set
        {
            // Two int masks are joined, one for each half. Both are odd, so the upper half is
            // changed too, even for a small number whose upper half is all zeros. The XOR below
            // needs the new mask already in place.
            offset = SafeMath.newLongMask();
            this.value = value ^ offset;
        }
    }

    public SafeLong(long value)
    {
        Value = value;
    }

    /// <summary>Wipes the number; it then reads as 0.</summary>
    public void Dispose()
    {
        // Both fields must be cleared together: one left over would be read as the number.
        offset = 0;
        value = 0;
    }

    public override readonly string ToString() => Value.ToString(CultureInfo.CurrentCulture);

    public override readonly int GetHashCode() => Value.GetHashCode();

    /// <summary>
    /// A boxed SafeInt or plain long is not equal here, even with the same amount; the == operators
    /// below do compare across types.
    /// </summary>
    public override readonly bool Equals(object? obj) => obj is SafeLong other && Equals(other);

    public readonly bool Equals(SafeLong other) => Value.Equals(other.Value);

    public static SafeLong operator ++(SafeLong number) => new(unchecked(number.Value + 1));

    public static SafeLong operator --(SafeLong number) => new(unchecked(number.Value - 1));

    public static SafeLong operator +(SafeLong left, SafeLong right) => new(unchecked(left.Value + right.Value));
    public static SafeLong operator -(SafeLong left, SafeLong right) => new(unchecked(left.Value - right.Value));
    public static SafeLong operator *(SafeLong left, SafeLong right) => new(unchecked(left.Value * right.Value));
    /// <summary>
    /// Dividing the smallest long by -1 would throw in plain C#; SafeMath gives the smallest long
    /// back. A divisor of 0 gives 0.
    /// </summary>
    public static SafeLong operator /(SafeLong left, SafeLong right) => new(SafeMath.divide(left.Value, right.Value));
    /// <summary>
    /// The sign follows the dividend: -7 % 2 gives -1. A divisor of 0 gives the dividend.
    /// </summary>
    public static SafeLong operator %(SafeLong left, SafeLong right) => new(SafeMath.remainder(left.Value, right.Value));

    public static SafeLong operator +(SafeLong left, SafeInt right) => new(unchecked(left.Value + right.Value));
    public static SafeLong operator -(SafeLong left, SafeInt right) => new(unchecked(left.Value - right.Value));
    /// <summary>
    /// The int widens before the calculation: 3000000 * 1000 gives 3000000000, which an int could
    /// not hold.
    /// </summary>
    public static SafeLong operator *(SafeLong left, SafeInt right) => new(unchecked(left.Value * right.Value));
    public static SafeLong operator /(SafeLong left, SafeInt right) => new(SafeMath.divide(left.Value, right.Value));
    public static SafeLong operator %(SafeLong left, SafeInt right) => new(SafeMath.remainder(left.Value, right.Value));

    // Computed as float and rounded; halves go to the even neighbour.
    public static SafeLong operator +(SafeLong left, SafeFloat right) => new(SafeMath.toLong(left.Value + right.Value));
    /// <summary>
    /// Even subtracting 0 goes through float, which has 24 significant bits: 1000000001 comes back
    /// as 1000000000.
    /// </summary>
    public static SafeLong operator -(SafeLong left, SafeFloat right) => new(SafeMath.toLong(left.Value - right.Value));
    public static SafeLong operator *(SafeLong left, SafeFloat right) => new(SafeMath.toLong(left.Value * right.Value));
    public static SafeLong operator /(SafeLong left, SafeFloat right) => new(SafeMath.toLong(left.Value / right.Value));
    public static SafeLong operator %(SafeLong left, SafeFloat right) => new(SafeMath.toLong(left.Value % right.Value));

    public static bool operator ==(SafeLong left, SafeInt right) => left.Value == right.Value;
    public static bool operator !=(SafeLong left, SafeInt right) => left.Value != right.Value;
    public static bool operator <(SafeLong left, SafeInt right) => left.Value < right.Value;
    public static bool operator >(SafeLong left, SafeInt right) => left.Value > right.Value;
    public static bool operator <=(SafeLong left, SafeInt right) => left.Value <= right.Value;
    public static bool operator >=(SafeLong left, SafeInt right) => left.Value >= right.Value;

    /// <summary>
    /// Compared as floats, so large neighbours can count as equal: 1000000001 equals 1000000000
    /// here, but not in the SafeLong comparison below.
    /// </summary>
    public static bool operator ==(SafeLong left, SafeFloat right) => left.Value == right.Value;
    public static bool operator !=(SafeLong left, SafeFloat right) => left.Value != right.Value;
    public static bool operator <(SafeLong left, SafeFloat right) => left.Value < right.Value;
    public static bool operator >(SafeLong left, SafeFloat right) => left.Value > right.Value;
    public static bool operator <=(SafeLong left, SafeFloat right) => left.Value <= right.Value;
    public static bool operator >=(SafeLong left, SafeFloat right) => left.Value >= right.Value;

    public static bool operator ==(SafeLong left, SafeLong right) => left.Value == right.Value;
    public static bool operator !=(SafeLong left, SafeLong right) => left.Value != right.Value;
    public static bool operator <(SafeLong left, SafeLong right) => left.Value < right.Value;
    public static bool operator >(SafeLong left, SafeLong right) => left.Value > right.Value;
    public static bool operator <=(SafeLong left, SafeLong right) => left.Value <= right.Value;
    public static bool operator >=(SafeLong left, SafeLong right) => left.Value >= right.Value;
}
