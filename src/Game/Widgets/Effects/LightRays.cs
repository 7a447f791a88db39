using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>Rays of light that turn slowly behind something praised.</summary>
public class LightRays : MeshGraphic
{
    private const int Count = 12;
    private const float TurnSpeed = 14f;

    // Share of the length up to which a ray is bright.
    private const float Core = 0.35f;

    private float m_turn;

    protected override void OnUpdate()
    {
        m_turn += TurnSpeed * Time.UnscaledDelta;
        Transform.LocalEuler = new(0f, 0f, m_turn);
    }

    protected override void Build(CanvasMesh mesh)
    {
        float length = this.Rect().Size.X * 0.5f;
        Color clear = Color.White.WithAlpha(0f);
        for (int i = 0; i < Count; i++)
        {
            float middle = i * MathF.Tau / Count;
            Vector2 tip = way(middle), inner = tip * Core;
            // Each half fades to the dark between two rays: an edge would look like cut paper.
            foreach (float side in (ReadOnlySpan<float>)[-1f, 1f])
            {
                Vector2 dark = way(middle + (side * MathF.PI / Count));
                mesh.Triangle((Vector2.Zero, Color.White), (inner, Color.White), (dark * Core, clear));
                mesh.Triangle((inner, Color.White), (dark * Core, clear), (dark, clear));
                mesh.Triangle((inner, Color.White), (dark, clear), (tip, clear));
            }
        }

        Vector2 way(float angle) => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * length;
    }
}
