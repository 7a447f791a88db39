/*
 * Simulates a fixed set of snippets and draws each as a turning quad. burst places them all anew
 * and sets the clock to zero, OnUpdate moves them and asks for a new mesh, and Build draws them
 * from their current state. Once the clock reaches Life, both do nothing until the next burst.
 */
using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>Paper snippets that burst up from below and flutter down over the whole rectangle, for a while.</summary>
public class Confetti : MeshGraphic
{
    private const int Count = 110;
    private const float Life = 5.5f;
    private const float Gravity = 560f;

    // Snippets fall at this pace once the burst is over.
    private const float FallSpeed = 130f;

    private static readonly Color[] s_colors = [Theme.Star, Theme.Bad, Theme.Calm, Theme.Go, Theme.Magic, Theme.Warm];

    private readonly Snippet[] m_snippets = new Snippet[Count];
    /// <summary>
    /// Starts at the end of its life, so nothing is drawn before the first burst.
    /// </summary>
    private float m_time = Life;

    /// <summary>For objects that are only shown to celebrate.</summary>
    public bool isBurstWhenShown { get; init; }

    public void burst()
    {
        Vector2 size = this.Rect().Size;
        RandomSource random = RandomSource.Current;
        for (int i = 0; i < Count; i++)
        {
            // Even snippets start at the left and fly right, odd ones the reverse.
            bool isLeft = i % 2 == 0;
            m_snippets[i] = new Snippet(
                new((isLeft ? -0.52f : 0.52f) * size.X, -0.45f * size.Y),
                new((isLeft ? 1f : -1f) * random.Range(80f, size.X * 0.95f), random.Range(0.75f, 1.4f) * size.Y),
                random.Range(7f, 14f), random.Range(0f, MathF.Tau), random.Range(3f, 9f), s_colors[i % s_colors.Length]);
        }

        m_time = 0f;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (isBurstWhenShown)
            burst();
    }

    protected override void OnUpdate()
    {
        if (m_time >= Life)
            return;

        float step = Time.UnscaledDelta;
        m_time += step;
        for (int i = 0; i < Count; i++)
        {
            // By reference, since a copy of the struct would lose the changes.
            ref Snippet snippet = ref m_snippets[i];
            // Gravity slows the rise and then pulls down, but never faster than FallSpeed. A
            // snippet that starts at 1000 climbs for about 1.8 seconds.
            float rise = Math.Max(snippet.speed.Y - (Gravity * step), -FallSpeed);
            snippet.speed = new(snippet.speed.X * MathF.Exp(-1.5f * step), rise);
            snippet.place += snippet.speed * step;
            snippet.turn += snippet.spin * step;
        }

        // Also reached on the step that passes Life, so Build can leave the mesh empty.
        MarkChanged();
    }

    protected override void Build(CanvasMesh mesh)
    {
        if (m_time >= Life)
            return;

        // Opaque until about 0.83 seconds are left, then fading: 0.5 seconds before the end it is
        // 0.6.
        float alpha = Math.Clamp((Life - m_time) * 1.2f, 0f, 1f);
        foreach (Snippet snippet in m_snippets)
        {
            // Turning paper is seen from its edge now and then.
            Vector2 side = new Vector2(MathF.Cos(snippet.turn * 0.4f), MathF.Sin(snippet.turn * 0.4f)) * snippet.size;
            // At right angles to side. It shrinks to nothing and flips as the cosine passes zero.
            Vector2 up = new Vector2(-side.Y, side.X) * (0.6f * MathF.Cos(snippet.turn));
            Vector2 at = snippet.place;
            mesh.Quad(at - side - up, at + side - up, at + side + up, at - side + up, snippet.color.WithAlpha(alpha));
        }
    }

    private record struct Snippet(Vector2 place, Vector2 speed, float size, float turn, float spin, Color color);
}
