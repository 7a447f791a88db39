namespace Fernhoof.Tests;

/// <summary>Tells two texts apart as a person would: the lines that went and came, with the two before them.</summary>
public static class LineChanges
{
    private const int Before = 2;

    public static string tell(string old, string now)
    {
        (string[] was, string[] @is) = (old.Split('\n'), now.Split('\n'));
        int[,] common = countCommon(was, @is);
        var told = new List<string>();
        int shown = 0;
        for (int i = 0, k = 0; i < was.Length || k < @is.Length;)
        {
            if (i < was.Length && k < @is.Length && was[i] == @is[k])
            {
                (i, k) = (i + 1, k + 1);
                continue;
            }

            for (int near = Math.Max(shown, i - Before); near < i; near++)
                told.Add("  " + was[near]);
            bool isGone = k == @is.Length || (i < was.Length && common[i + 1, k] >= common[i, k + 1]);
            told.Add(isGone ? "- " + was[i++] : "+ " + @is[k++]);
            shown = i;
        }

        return string.Join('\n', told);
    }

    /// <summary>How many lines both have in common, in one order, from each pair of lines on.</summary>
    private static int[,] countCommon(string[] one, string[] other)
    {
        int[,] common = new int[one.Length + 1, other.Length + 1];
        for (int i = one.Length - 1; i >= 0; i--)
        {
            for (int k = other.Length - 1; k >= 0; k--)
                common[i, k] = one[i] == other[k] ? common[i + 1, k + 1] + 1 : Math.Max(common[i + 1, k], common[i, k + 1]);
        }

        return common;
    }
}
