using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>Rays of light that turn slowly behind something praised.</summary>
public class LightRays : MeshGraphic
{
    private const int Count = 12;
    private const float TurnSpeed = 14f;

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
            float middle = i * MathF.Tau / Count, half = MathF.PI / Count * 0.55f;
            Vector2 way(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
            mesh.Triangle((Vector2.Zero, Color.White), (way(middle - half) * length, clear), (way(middle + half) * length, clear));
        }
    }
}
