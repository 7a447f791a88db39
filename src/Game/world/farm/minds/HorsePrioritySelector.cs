/*
 * Shuffles the indices of the children and pushes them onto the execution order.
 */
namespace Fernhoof;

/// <summary>Tries the children in a random order.</summary>
public sealed class HorsePrioritySelector : StackSelector
{
    protected override void choose()
    {
        int[] order = [.. Enumerable.Range(0, Children.Count)];
        // Each drawn index is swapped behind the shrinking range, so none is pushed twice; without
        // children nothing is pushed.
        for (int i = order.Length; i > 0; i--)
        {
            int drawn = RandomSource.Current.Range(0, i);
            m_childrenExecutionOrder.Push(order[drawn]);
            (order[drawn], order[i - 1]) = (order[i - 1], order[drawn]);
        }
    }
}
