using Engine.Rendering;

namespace Fernhoof.Jobs;

/// <summary>The player's view of his work. In a narrow window it opens wider: the tools lie at the side of the picture.</summary>
public class JobEye : Component
{
    private const float Narrowest = 4f / 3f;

    private float m_fieldOfView;

    protected override void OnWake() => m_fieldOfView = GetComponent<Camera>()!.FieldOfView;

    protected override void OnUpdate()
    {
        Camera camera = GetComponent<Camera>()!;
        camera.FieldOfView = Camera.Widen(m_fieldOfView, MathF.Max(1f, Narrowest / camera.Aspect));
    }
}
