/*
 * Turns each entry of the moves file into a PoseClip. Build picks the recorded gait that the move
 * names, settles length and number of keys, then fills every key with the gait's tracks, the
 * move's own tracks and the eyelids. TrackData.At reads a track between its keys, and Events adds
 * hoof beats and named events in order of time. The gaits are loaded once in the constructor and
 * shared by all moves.
 */
using System.Text.Json;

namespace Fernhoof.Content.Models.Horse;

/// <summary>
/// Builds the horse's clips: horse-gaits.json holds recorded moves, horse-moves.json says which clips the game has,
/// each a recorded move that is cut, slowed and overlaid with further motion.
/// </summary>
public sealed class HorseClips
{
    private const int MinKeys = 24;
    private const float BlinkTime = 0.12f;

    // The back of the eyeball is painted as the lid; it rolls over the top to the front.
    private const float LidTurn = 155;

    private readonly Dictionary<string, GaitData> _gaits;
    private readonly HorseSkeleton _skeleton;

    public HorseClips(string gaitsPath, HorseSkeleton skeleton)
    {
        _gaits = Read<GaitFile>(gaitsPath).Gaits;
        _skeleton = skeleton;
    }

    public PoseClip[] Build(string movesPath) => [.. Read<MoveFile>(movesPath).Clips.Select(move => Build(move.Key, move.Value))];

    private static T Read<T>(string path) =>
        JsonSerializer.Deserialize<T>(File.ReadAllText(path), HorseAnatomy.Json) ?? throw new InvalidDataException($"'{path}' is empty.");

    private PoseClip Build(string name, MoveData move)
    {
        if (!_gaits.TryGetValue(move.From, out var gait))
            throw new InvalidDataException($"Move '{name}': no recorded move is called '{move.From}'.");

        // What the move leaves out comes from the recorded gait.
        bool loop = move.Loop ?? gait.Loop;
        float duration = move.Duration ?? gait.Duration;
        int cycles = Math.Max(1, move.Cycles);
        // The largest of three counts wins: a gait of 20 keys run twice over 3 seconds gives 40,
        // above the minimum of 24 and the 30 for its length.
        int keys = Math.Max(gait.Keys * cycles, Math.Max(MinKeys, (int)(duration * 10)));
        // A held pose samples the gait at a single phase, so the gait's own key count does not
        // matter.
        if (move.Cut != null && move.Cut[0] == move.Cut[1])
            keys = Math.Max(MinKeys, (int)(duration * 8));

        var poses = new PoseKeys(_skeleton.Count, keys);
        float start = move.Cut?[0] ?? 0, end = move.Cut?[1] ?? 1;
        for (int key = 0; key < keys; key++)
        {
            // A loop stops one key short of 1, because phase 1 is the first key again: with 24
            // keys the last is at 23/24. A clip that plays once ends exactly at 1.
            float phase = key / (float)(loop ? keys : keys - 1);
            // With several cycles this goes beyond 1; At then wraps it for a looping gait and
            // holds the last key for any other.
            float place = start + (end - start) * phase * cycles;
            foreach (var track in gait.Tracks)
                Add(track, move.Strength * track.At(place, gait.Loop), poses, key);
            // The move's own tracks run over the whole clip, untouched by Cut, Cycles and
            // Strength.
            foreach (var track in move.Tracks)
                Add(track, track.At(phase, loop), poses, key);
            // Each blink rises to 1 at its phase and fades to 0 within BlinkTime on either side.
            // In a clip of 2 seconds, a phase 0.03 away is 0.06 seconds off, so the lid is half
            // closed.
            CloseEyes(move.EyesClosed ? 1 : move.Blinks.Sum(blink => Math.Max(0, 1 - Math.Abs(phase - blink) * duration / BlinkTime)), poses, key);
        }

        return new PoseClip
        {
            Name = name,
            Duration = duration,
            Loop = loop,
            KeyCount = keys,
            Stride = loop ? (move.Stride ?? gait.Stride) : 0,
            HairHang = move.HairHang,
            Fade = move.Fade,
            FadeOut = move.FadeOut,
            Tracks = poses.ToTracks(),
            Events = [.. Events(move, gait, duration).OrderBy(item => item.Time)],
        };
    }

    private void CloseEyes(float amount, PoseKeys poses, int key)
    {
        // Blinks close together can add up to more than 1, which would roll the lid too far.
        float turn = LidTurn * Math.Min(1, amount);
        poses.Add(_skeleton["eye_L"], "x", key, -turn);
        poses.Add(_skeleton["eye_R"], "x", key, turn);
    }

    private void Add(TrackData track, float value, PoseKeys poses, int key) => poses.Add(_skeleton[track.Bone], track.Axis, key, value);

    private static IEnumerable<ClipEvent> Events(MoveData move, GaitData gait, float duration)
    {
        foreach (var (hoof, phase) in gait.TouchDown ?? [])
        {
            // Spreads the beats over the cycles: phase 0.25 in the second of two cycles, in a clip
            // of 2 seconds, falls at 1.25 seconds.
            for (int cycle = 0; cycle < Math.Max(1, move.Cycles); cycle++)
                yield return new ClipEvent((phase + cycle) / Math.Max(1, move.Cycles) * duration, "hoof", hoof);
        }

        foreach (var item in move.Events)
            yield return new ClipEvent(item.At * duration, item.Name, "");
    }

    private sealed record GaitFile(Dictionary<string, GaitData> Gaits);

    private sealed record GaitData(bool Loop, float Duration, float Stride, int Keys, Dictionary<string, float>? TouchDown, TrackData[] Tracks);

    private sealed record MoveFile(Dictionary<string, MoveData> Clips);

    private sealed record EventData(float At, string Name);

    private sealed class MoveData
    {
        public required string From { get; init; }
        public float? Duration { get; init; }
        public bool? Loop { get; init; }
        public float? Stride { get; init; }

        /// <summary>Start and end phase of the recorded move; start after end plays it backwards, both equal hold one pose.</summary>
        public float[]? Cut { get; init; }

        /// <summary>How often the recorded move runs within the clip.</summary>
        public int Cycles { get; init; } = 1;

        /// <summary>Factor on all angles and shifts of the recorded move.</summary>
        public float Strength { get; init; } = 1;

        public float HairHang { get; init; } = 0.7f;
        public float Fade { get; init; } = 0.25f;
        public float FadeOut { get; init; }

        /// <summary>Phases at which the horse blinks.</summary>
        public float[] Blinks { get; init; } = [];
        public bool EyesClosed { get; init; }
        public TrackData[] Tracks { get; init; } = [];
        public EventData[] Events { get; init; } = [];
    }

    private sealed record TrackData(string Bone, string Axis, float[] Keys)
    {
        public float At(float phase, bool loop)
        {
            // A looping track has as many spans as keys, the last leading back to the first; any
            // other has one fewer. With 4 looping keys, phase 1.25 wraps to 0.25 and lands on key
            // 1.
            float place = loop ? (phase - MathF.Floor(phase)) * Keys.Length : Math.Clamp(phase, 0, 1) * (Keys.Length - 1);
            // Rounding can lift a wrapped phase to exactly 1, which would point past the last key.
            int key = Math.Min((int)place, Keys.Length - 1);
            float t = place - key;
            // The length is added before the remainder because C# gives a negative one for -1.
            float Near(int step) => Keys[loop ? (key + step + Keys.Length) % Keys.Length : Math.Clamp(key + step, 0, Keys.Length - 1)];
            float a = Near(-1), b = Near(0), c = Near(1), d = Near(2);
            // A Catmull-Rom curve: it gives b at t = 0 and c at t = 1, so it passes through the
            // keys, but it may swing beyond them in between.
            return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        }
    }
}
