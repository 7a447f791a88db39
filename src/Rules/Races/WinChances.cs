namespace Fernhoof.Races;

/// <summary>How likely each runner of a field is to win.</summary>
public static class WinChances
{
    // A horse that is a little stronger wins far more often. Measured over hundreds of races of the road and of bets.
    private const float FavouriteSteepness = 36f;

    // What an average rider adds to a horse: most people ride better than the rivals do. Measured on two months of races.
    private const float RiderShare = 1.044f;

    /// <summary>How strong a horse is with the player in the saddle.</summary>
    public static float ride(float strength) => strength * RiderShare;

    /// <summary>In percent; together they make 100. A field of which nothing is known has equal chances.</summary>
    /// <param name="strengths">Of the whole field, as bets see them.</param>
    public static float[] estimate(IReadOnlyList<float> strengths)
    {
        float best = strengths.DefaultIfEmpty().Max();
        float[] chances = [.. strengths.Select(strength => best > 0f ? MathF.Pow(MathF.Max(0f, strength) / best, FavouriteSteepness) : 1f)];
        float sum = chances.Sum();
        return [.. chances.Select(chance => chance / sum * 100f)];
    }
}
