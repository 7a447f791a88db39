/*
 * Stores a float as two fields, a mask and the number's bits combined with it by XOR. Setting
 * Value draws a mask and replaces both fields; reading it combines them again. Operators,
 * comparisons and hashing go through Value, because equal numbers can have different stored bits.
 * Each arithmetic operator returns a new instance, which is masked anew.
 */
using System.Globalization;

namespace Fernhoof.Base;

/// <summary>
/// A number that never stands in memory as itself, so that a search for a known amount does not find it.
/// Each written value gets a new mask.
/// </summary>
public struct SafeFloat : IDisposable, IEquatable<SafeFloat>
{
    // The bits are masked, not the number: sums would lose digits.
    private float offset;
    /// <summary>
    /// Means nothing without its offset: the two must change together.
    /// </summary>
    private float value;

    public float Value
    {
        // XOR with the same mask restores the bits exactly. For 1.5, bits 3FC00000 under mask
        // 0000FFFF are stored as 3FC0FFFF, and the second XOR gives 3FC00000 back.
        readonly get => BitConverter.Int32BitsToSingle(BitConverter.SingleToInt32Bits(value) ^ BitConverter.SingleToInt32Bits(offset));
        set
        {
            int mask = SafeMath.newMask();
            offset = BitConverter.Int32BitsToSingle(mask);
            // The left side is the field; the value on the right is the number being set.
            this.value = BitConverter.Int32BitsToSingle(BitConverter.SingleToInt32Bits(value) ^ mask);
        }
    }

    public SafeFloat(float value)
    {
        Value = value;
    }

    /// <summary>Wipes the number; it then reads as 0.</summary>
    public void Dispose()
    {
        // Zero XOR zero is zero, which is also why a default instance reads as 0. Only this copy
        // of the struct is wiped.
        offset = 0;
        value = 0;
    }

    public override readonly string ToString() => Value.ToString(CultureInfo.CurrentCulture);

    /// <summary>
    /// Hashes the unmasked number, so that equal numbers share a hash whatever their masks.
    /// </summary>
    public override readonly int GetHashCode() => Value.GetHashCode();

    public override readonly bool Equals(object? obj) => obj is SafeFloat other && Equals(other);

    /// <summary>
    /// Float's Equals counts NaN as equal to NaN, unlike the == operator below.
    /// </summary>
    public readonly bool Equals(SafeFloat other) => Value.Equals(other.Value);

    /// <summary>
    /// A float has 24 significant bits, so at 16,777,216 adding 1 changes nothing.
    /// </summary>
    public static SafeFloat operator ++(SafeFloat number) => new(number.Value + 1);

    public static SafeFloat operator --(SafeFloat number) => new(number.Value - 1);

    public static SafeFloat operator +(SafeFloat left, SafeFloat right) => new(left.Value + right.Value);
    public static SafeFloat operator -(SafeFloat left, SafeFloat right) => new(left.Value - right.Value);
    public static SafeFloat operator *(SafeFloat left, SafeFloat right) => new(left.Value * right.Value);
    /// <summary>
    /// Dividing by zero does not throw; it gives an infinity, or NaN for 0 / 0.
    /// </summary>
    public static SafeFloat operator /(SafeFloat left, SafeFloat right) => new(left.Value / right.Value);
    /// <summary>
    /// The remainder takes the sign of the left side: -7 % 3 is -1.
    /// </summary>
    public static SafeFloat operator %(SafeFloat left, SafeFloat right) => new(left.Value % right.Value);

    /// <summary>
    /// The result is a SafeFloat, so a large whole number on the right can lose its last digits.
    /// </summary>
    public static SafeFloat operator +(SafeFloat left, SafeInt right) => new(left.Value + right.Value);
    public static SafeFloat operator -(SafeFloat left, SafeInt right) => new(left.Value - right.Value);
    public static SafeFloat operator *(SafeFloat left, SafeInt right) => new(left.Value * right.Value);
    public static SafeFloat operator /(SafeFloat left, SafeInt right) => new(left.Value / right.Value);
    public static SafeFloat operator %(SafeFloat left, SafeInt right) => new(left.Value % right.Value);

    public static bool operator ==(SafeFloat left, SafeInt right) => left.Value == right.Value;
    public static bool operator !=(SafeFloat left, SafeInt right) => left.Value != right.Value;
    public static bool operator <(SafeFloat left, SafeInt right) => left.Value < right.Value;
    public static bool operator >(SafeFloat left, SafeInt right) => left.Value > right.Value;
    public static bool operator <=(SafeFloat left, SafeInt right) => left.Value <= right.Value;
    public static bool operator >=(SafeFloat left, SafeInt right) => left.Value >= right.Value;

    /// <summary>
    /// Compares the unmasked numbers exactly, with no tolerance: 0.1 added ten times need not equal
    /// 1. With NaN on either side, only != is true.
    /// </summary>
    public static bool operator ==(SafeFloat left, SafeFloat right) => left.Value == right.Value;
    public static bool operator !=(SafeFloat left, SafeFloat right) => left.Value != right.Value;
    public static bool operator <(SafeFloat left, SafeFloat right) => left.Value < right.Value;
    public static bool operator >(SafeFloat left, SafeFloat right) => left.Value > right.Value;
    public static bool operator <=(SafeFloat left, SafeFloat right) => left.Value <= right.Value;
    public static bool operator >=(SafeFloat left, SafeFloat right) => left.Value >= right.Value;

    public static bool operator ==(SafeFloat left, SafeLong right) => left.Value == right.Value;
    public static bool operator !=(SafeFloat left, SafeLong right) => left.Value != right.Value;
    public static bool operator <(SafeFloat left, SafeLong right) => left.Value < right.Value;
    public static bool operator >(SafeFloat left, SafeLong right) => left.Value > right.Value;
    public static bool operator <=(SafeFloat left, SafeLong right) => left.Value <= right.Value;
    public static bool operator >=(SafeFloat left, SafeLong right) => left.Value >= right.Value;
}
