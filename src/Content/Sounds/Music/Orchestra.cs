/*
 * Mixes the notes of a score into two channels whose end runs into their beginning. Each note's
 * sound comes from its instrument or from those played before, and is added to left, right and a
 * third buffer that feeds the echoes. The echoes go in after the last note, and the level is set
 * last because they add power of their own.
 */
using Engine.Maths;

namespace Fernhoof.Content.Sounds.Music;

/// <summary>Plays a score in a hall. What still rings at the end is heard at the beginning, so that the piece can go round.</summary>
public sealed class Orchestra
{
    /// <summary>
    /// The key holds hundredths of a second: 0.496 and 0.504 both give 50 and share the sound that
    /// was played first. Mixing only reads its samples.
    /// </summary>
    private readonly Dictionary<(string, float, int), Signal> _played = [];
    private readonly RandomSource _dice = new(5);

    public (float[] Left, float[] Right) Play(Score score)
    {
        int length = (int)(score.Seconds * Signal.Rate);
        float[] left = new float[length], right = new float[length], hall = new float[length];
        foreach (var note in score.Notes)
        {
            if (!Instruments.All.TryGetValue(note.Instrument, out var player))
                throw new ScoreException(0, $"Nobody plays '{note.Instrument}'.");
            var sound = Sound(player, note, note.Length * 60f / score.Tempo);
            // People are never quite together.
            float start = (note.Start * 60f / score.Tempo) + _dice.Range(0f, 0.008f);
            float loud = player.Volume * note.Strength * _dice.Range(0.9f, 1f);
            // The squares of both sides add up to loud squared, so a note is as strong at any
            // place: 0 gives each side about 0.71 of it, -1 gives all to the left.
            float toLeft = MathF.Sqrt((1f - player.Place) / 2f) * loud, toRight = MathF.Sqrt((1f + player.Place) / 2f) * loud;
            int at = (int)(start * Signal.Rate);
            for (int i = 0; i < sound.Samples.Length; i++)
            {
                // In a piece of 76800 samples, sample 800 of a note that starts at 76000 lands on
                // 0.
                int place = (at + i) % length;
                left[place] += sound.Samples[i] * toLeft;
                right[place] += sound.Samples[i] * toRight;
                hall[place] += sound.Samples[i] * loud * player.Room;
            }
        }
        AddHall(hall, left, right);
        Level(left, right);
        return (left, right);
    }

    private Signal Sound(Instruments.Player player, ScoreNote note, float seconds)
    {
        var key = (note.Instrument, note.Pitch, (int)MathF.Round(seconds * 100f));
        if (!_played.TryGetValue(key, out var sound))
            _played[key] = sound = player.Play(note.Pitch, seconds);
        return sound;
    }

    private static void AddHall(float[] hall, float[] left, float[] right)
    {
        var (echoLeft, echoRight) = Reverb.Of(hall, 1.8f);
        for (int i = 0; i < echoLeft.Length; i++)
        {
            // The echoes outlast the piece by 1.8 seconds; the remainder brings them round, more
            // than once if the piece is shorter.
            left[i % left.Length] += echoLeft[i] * 0.8f;
            right[i % right.Length] += echoRight[i] * 0.8f;
        }
    }

    private static void Level(float[] left, float[] right)
    {
        double power = 0;
        for (int i = 0; i < left.Length; i++)
            power += (left[i] * left[i]) + (right[i] * right[i]);
        // All pieces are equally loud to the ear; single tops are bent softly.
        float gain = 0.16f / (float)Math.Sqrt(power / (2.0 * left.Length));
        // Tanh keeps samples within -1 and 1: 0.16 hardly changes, 2 becomes 0.96.
        for (int i = 0; i < left.Length; i++)
        {
            left[i] = MathF.Tanh(left[i] * gain);
            right[i] = MathF.Tanh(right[i] * gain);
        }
    }
}
