/*
 * Measures a sound as a listener would: it is padded to at least one window, sent through two
 * filters that imitate head and ears, and its strongest window is turned into decibels. The
 * filters are only lists of five coefficients, which Filter applies.
 */
using Fernhoof.Content.Sounds;

namespace Fernhoof.Tests.Content.Sounds;

/// <summary>How loud people find a sound (ITU-R BS.1770): LUFS, of which 10 more are twice as loud.</summary>
internal static class Loudness
{
    private const float Window = 0.4f;

    /// <summary>The loudest 0.4 seconds, played to both ears.</summary>
    public static double Of(Signal sound, float volume = 1f)
    {
        double[] heard = Filter(Filter(Pad(sound.Samples), Shelf()), HighPass());
        int window = (int)(Window * Signal.Rate);
        // Starts a little above zero, as silence would otherwise lead to the logarithm of 0.
        double power = 0, most = 1e-12;
        for (int i = 0; i < heard.Length; i++)
        {
            power += heard[i] * heard[i];
            // Keeps a running sum: what leaves the window is taken off again, so no window is
            // added up anew.
            if (i >= window)
                power -= heard[i - window] * heard[i - window];
            most = Math.Max(most, power);
        }

        // The 2 stands for both ears. Volume is squared because power is: a volume of 0.5 lowers
        // the result by about 6.
        return -0.691 + (10 * Math.Log10(2 * most / window * volume * volume));
    }

    /// <summary>
    /// A short sound is judged with silence after it: 0.1 seconds fill a quarter of the window and
    /// so count about 6 lower.
    /// </summary>
    private static double[] Pad(float[] samples) =>
        [.. samples.Select(static sample => (double)sample), .. new double[Math.Max(0, (int)(Window * Signal.Rate) - samples.Length)]];

    // The head makes high notes louder.
    private static double[] Shelf()
    {
        double gain = Math.Pow(10, 3.99984385397 / 20), k = Math.Tan(Math.PI * 1681.9744509555319 / Signal.Rate), q = 0.7071752369554193, band = Math.Pow(gain, 0.499666774155);
        double scale = 1 + (k / q) + (k * k);
        return [(gain + (band * k / q) + (k * k)) / scale, 2 * ((k * k) - gain) / scale, (gain - (band * k / q) + (k * k)) / scale, 2 * ((k * k) - 1) / scale, (1 - (k / q) + (k * k)) / scale];
    }

    // Ears hear little of the lowest.
    private static double[] HighPass()
    {
        double k = Math.Tan(Math.PI * 38.13547087613982 / Signal.Rate), q = 0.5003270373253953, scale = 1 + (k / q) + (k * k);
        return [1, -2, 1, 2 * ((k * k) - 1) / scale, (1 - (k / q) + (k * k)) / scale];
    }

    private static double[] Filter(double[] samples, double[] by)
    {
        double[] result = new double[samples.Length];
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            // The first three coefficients weigh the input, the last two the earlier results,
            // which are subtracted.
            double y = (by[0] * samples[i]) + (by[1] * x1) + (by[2] * x2) - (by[3] * y1) - (by[4] * y2);
            (x2, x1, y2, y1) = (x1, samples[i], y1, y);
            result[i] = y;
        }

        return result;
    }
}
