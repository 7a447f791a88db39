namespace Fernhoof.Farm;

/// <summary>Tries the children in a random order.</summary>
public sealed class HorsePrioritySelector : StackSelector
{
    /// <summary>With <see cref="useSeed"/> chance runs the same way each time, for the whole game.</summary>
    public int seed { get; init; }

    public bool useSeed { get; init; }

    protected override void OnWake()
    {
        if (useSeed)
            RandomSource.Current = new RandomSource(seed);
    }

    protected override void choose()
    {
        int[] order = [.. Enumerable.Range(0, Children.Count)];
        for (int i = order.Length; i > 0; i--)
        {
            int drawn = RandomSource.Current.Range(0, i);
            m_childrenExecutionOrder.Push(order[drawn]);
            (order[drawn], order[i - 1]) = (order[i - 1], order[drawn]);
        }
    }
}
