/*
 * Checks the arithmetic of the masked number types where it differs from plain numbers or mixes
 * types.
 */
using Fernhoof.Base;

namespace Fernhoof.Tests;

public class MaskedNumberTests
{
    [Test]
    public void theyCalculateLikeTheNumbersTheyHold()
    {
        SafeInt seven = new(7), zero = new(0), minusOne = new(-1), smallest = new(int.MinValue);
        // Division by zero gives 0 and its remainder the dividend, where plain integers would
        // throw.
        Assert.That(((seven / zero).Value, (seven % zero).Value, (seven / minusOne).Value), Is.EqualTo((0, 7, -7)));
        Assert.That(((smallest / minusOne).Value, (smallest % minusOne).Value), Is.EqualTo((int.MinValue, 0)));
        // Mixed results round halves to the even number: 7.5 becomes 8 and 4.5 becomes 4.
        Assert.That(((new SafeInt(5) + new SafeFloat(2.5f)).Value, (new SafeLong(5) - new SafeFloat(0.5f)).Value), Is.EqualTo((8, 4L)));
        Assert.That((new SafeInt(3) == new SafeFloat(3f), new SafeLong(5) > new SafeInt(4)), Is.EqualTo((true, true)));
        Assert.That(((new SafeFloat(0.1f) * new SafeInt(3)).Value, default(SafeFloat).Value), Is.EqualTo((0.1f * 3, 0f)));

        seven.Dispose();
        Assert.That(seven.Value, Is.Zero);
    }
}
