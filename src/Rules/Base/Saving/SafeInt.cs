/*
 * Keeps an int as a mask and the number XORed with it, and joins the two when Value is read.
 * Operators take the plain numbers through Value, calculate, and build a new SafeInt, whose
 * constructor uses the Value setter and so draws a fresh mask from SafeMath. Whole-number results
 * wrap on overflow, and sums with a SafeFloat are rounded back to an int. Equality, order and hash
 * work on the plain number.
 */
using System.Globalization;

namespace Fernhoof.Base;

/// <summary>
/// A whole number that never stands in memory as itself, so that a search for a known amount does not find it.
/// Each written value gets a new mask.
/// </summary>
public struct SafeInt : IDisposable, IEquatable<SafeInt>
{
    /// <summary>
    /// The mask. In a default or disposed number both fields are 0, and 0 ^ 0 reads as 0.
    /// </summary>
    private int offset;
    private int value;

    public int Value
    {
        readonly get => value ^ offset;
        set
        {
            // The mask comes first, since the getter undoes the XOR with this same field. Masks
            // are odd, so the stored bits differ from the number: 100 under mask 7 is kept as 99,
            // and 99 ^ 7 gives 100 again.
            offset = SafeMath.newMask();
            this.value = value ^ offset;
        }
    }

    public SafeInt(int value)
    {
        Value = value;
    }

    /// <summary>Wipes the number; it then reads as 0.</summary>
    public void Dispose()
    {
        offset = 0;
        value = 0;
    }

    public override readonly string ToString() => Value.ToString(CultureInfo.CurrentCulture);

    /// <summary>
    /// Two equal numbers usually carry different masks, so a hash of the fields would break
    /// lookups.
    /// </summary>
    public override readonly int GetHashCode() => Value.GetHashCode();

    public override readonly bool Equals(object? obj) => obj is SafeInt other && Equals(other);

    public readonly bool Equals(SafeInt other) => Value.Equals(other.Value);

    public static SafeInt operator ++(SafeInt number) => new(unchecked(number.Value + 1));

    public static SafeInt operator --(SafeInt number) => new(unchecked(number.Value - 1));

    /// <summary>
    /// Wraps without an exception: 2147483647 + 1 gives -2147483648.
    /// </summary>
    public static SafeInt operator +(SafeInt left, SafeInt right) => new(unchecked(left.Value + right.Value));
    public static SafeInt operator -(SafeInt left, SafeInt right) => new(unchecked(left.Value - right.Value));
    public static SafeInt operator *(SafeInt left, SafeInt right) => new(unchecked(left.Value * right.Value));
    /// <summary>
    /// A zero divisor doesn't throw: 7 / 0 gives 0, and 7 % 0 below gives 7.
    /// </summary>
    public static SafeInt operator /(SafeInt left, SafeInt right) => new(SafeMath.divide(left.Value, right.Value));
    public static SafeInt operator %(SafeInt left, SafeInt right) => new(SafeMath.remainder(left.Value, right.Value));

    // Computed as float and rounded; halves go to the even neighbour.
    public static SafeInt operator +(SafeInt left, SafeFloat right) => new(SafeMath.toInt(left.Value + right.Value));
    public static SafeInt operator -(SafeInt left, SafeFloat right) => new(SafeMath.toInt(left.Value - right.Value));
    public static SafeInt operator *(SafeInt left, SafeFloat right) => new(SafeMath.toInt(left.Value * right.Value));
    /// <summary>
    /// 7 / 2 is 3.5 here and becomes 4; with a SafeInt divisor the fraction is cut off, giving 3.
    /// </summary>
    public static SafeInt operator /(SafeInt left, SafeFloat right) => new(SafeMath.toInt(left.Value / right.Value));
    public static SafeInt operator %(SafeInt left, SafeFloat right) => new(SafeMath.toInt(left.Value % right.Value));

    public static bool operator ==(SafeInt left, SafeInt right) => left.Value == right.Value;
    public static bool operator !=(SafeInt left, SafeInt right) => left.Value != right.Value;
    public static bool operator <(SafeInt left, SafeInt right) => left.Value < right.Value;
    public static bool operator >(SafeInt left, SafeInt right) => left.Value > right.Value;
    public static bool operator <=(SafeInt left, SafeInt right) => left.Value <= right.Value;
    public static bool operator >=(SafeInt left, SafeInt right) => left.Value >= right.Value;

    /// <summary>
    /// The int becomes a float first, which is exact up to 16777216: 16777217 counts as equal to
    /// 16777216.
    /// </summary>
    public static bool operator ==(SafeInt left, SafeFloat right) => left.Value == right.Value;
    public static bool operator !=(SafeInt left, SafeFloat right) => left.Value != right.Value;
    public static bool operator <(SafeInt left, SafeFloat right) => left.Value < right.Value;
    public static bool operator >(SafeInt left, SafeFloat right) => left.Value > right.Value;
    public static bool operator <=(SafeInt left, SafeFloat right) => left.Value <= right.Value;
    public static bool operator >=(SafeInt left, SafeFloat right) => left.Value >= right.Value;

    /// <summary>
    /// The int widens to long, so no digits are lost.
    /// </summary>
    public static bool operator ==(SafeInt left, SafeLong right) => left.Value == right.Value;
    public static bool operator !=(SafeInt left, SafeLong right) => left.Value != right.Value;
    public static bool operator <(SafeInt left, SafeLong right) => left.Value < right.Value;
    public static bool operator >(SafeInt left, SafeLong right) => left.Value > right.Value;
    public static bool operator <=(SafeInt left, SafeLong right) => left.Value <= right.Value;
    public static bool operator >=(SafeInt left, SafeLong right) => left.Value >= right.Value;
}
