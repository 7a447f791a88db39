namespace Fernhoof.Content.Sounds;

/// <summary>A room: echoes that run round four paths and mix with one another until they fade.</summary>
internal static class Reverb
{
    private static readonly int[] s_paths = [1559, 1931, 2377, 2833, 3253, 3697, 4093, 4513];

    /// <summary>Only the echoes, for the left and the right ear.</summary>
    public static (float[] Left, float[] Right) Of(float[] dry, float seconds)
    {
        int length = dry.Length + (int)(seconds * Signal.Rate);
        float[] left = new float[length], right = new float[length];
        int count = s_paths.Length;
        float[][] lines = [.. s_paths.Select(static path => new float[path])];
        float[] kept = [.. s_paths.Select(path => MathF.Pow(0.001f, path / (seconds * Signal.Rate)))];
        float[] dull = new float[count], heard = new float[count];
        for (int i = 0; i < length; i++)
        {
            float input = i < dry.Length ? dry[i] * 0.35f : 0f, sum = 0f;
            for (int line = 0; line < count; line++)
            {
                // Walls swallow the highest notes first.
                float echo = lines[line][i % s_paths[line]];
                dull[line] += (echo - dull[line]) * 0.55f;
                heard[line] = dull[line] * kept[line];
                sum += heard[line];
            }
            sum *= 2f / count;
            for (int line = 0; line < count; line++)
                lines[line][i % s_paths[line]] = input + heard[line] - sum;
            left[i] = heard[0] + heard[2] - heard[5] + heard[6];
            right[i] = heard[1] + heard[3] - heard[4] + heard[7];
        }
        return (left, right);
    }
}
