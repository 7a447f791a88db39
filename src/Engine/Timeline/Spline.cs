/*
 * Turns a distance along a Catmull-Rom curve into a place or a direction. The constructor samples
 * the curve and sums the straight steps between samples into a table. At looks a distance up
 * there, converts it to curve time, in which each span takes 1, and AtTime blends the four points
 * around it.
 */
using System.Numerics;

namespace Engine.Timeline;

/// <summary>A smooth line through points, measured, so that one can travel along it at an even speed.</summary>
public sealed class Spline
{
    private const int SamplesPerSpan = 16;

    private readonly Vector3[] _points;
    private readonly float[] _distances;

    public Spline(IEnumerable<Vector3> points, bool closed = false)
    {
        _points = [.. points];
        if (_points.Length < 2)
            throw new ArgumentException($"A spline needs two points or more, not {_points.Length}.", nameof(points));
        // Must be set before the table is built, since Spans and Point read it.
        IsClosed = closed;
        _distances = new float[(Spans * SamplesPerSpan) + 1];
        for (int i = 1; i < _distances.Length; i++)
            _distances[i] = _distances[i - 1] + Vector3.Distance(AtSample(i - 1), AtSample(i));
    }

    public bool IsClosed { get; }
    public float Length => _distances[^1];

    private int Spans => IsClosed ? _points.Length : _points.Length - 1;

    /// <summary>Catmull-Rom between two middle points of four.</summary>
    public static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float t) =>
        0.5f * ((2f * from) + ((to - before) * t)
            + (((2f * before) - (5f * from) + (4f * to) - after) * t * t)
            + (((3f * from) - before - (3f * to) + after) * t * t * t));

    /// <summary>The place after a distance from the start; round and round on a closed line, else held at the ends.</summary>
    public Vector3 At(float distance)
    {
        // Floor wraps negative distances too: -1 on a closed line of length 10 gives 9.
        distance = IsClosed ? distance - (MathF.Floor(distance / Length) * Length) : Math.Clamp(distance, 0f, Length);
        int index = Array.BinarySearch(_distances, distance);
        if (index < 0)
            index = ~index;
        // Distance 0 is found at index 0, yet the step needs an entry before it.
        index = Math.Clamp(index, 1, _distances.Length - 1);
        float span = _distances[index] - _distances[index - 1];
        return AtTime((index - 1 + (span <= 0f ? 0f : (distance - _distances[index - 1]) / span)) / SamplesPerSpan);
    }

    public Vector3 DirectionAt(float distance)
    {
        var ahead = At(distance + 0.05f) - At(distance - 0.05f);
        return ahead.LengthSquared() < 1e-12f ? Vector3.UnitZ : Vector3.Normalize(ahead);
    }

    private Vector3 AtSample(int sample) => AtTime((float)sample / SamplesPerSpan);

    private Vector3 AtTime(float time)
    {
        // The end stays in the last span: time 2 of 2 spans becomes span 1 with t = 1.
        int span = Math.Min((int)time, Spans - 1);
        return Between(Point(span - 1), Point(span), Point(span + 1), Point(span + 2), time - span);
    }

    /// <summary>
    /// In C# -1 % 4 is -1, so adding the length gives 3, the last point. An open line repeats its
    /// end points instead.
    /// </summary>
    private Vector3 Point(int index) => IsClosed
        ? _points[((index % _points.Length) + _points.Length) % _points.Length]
        : _points[Math.Clamp(index, 0, _points.Length - 1)];
}
