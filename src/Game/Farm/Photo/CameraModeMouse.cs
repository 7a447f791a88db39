/*
 * Turns pointer input into a wanted direction and a field of view for the camera. Drags change
 * only m_cameraAngle and the goal m_cameraForward; a routine that runs beside OnUpdate eases the
 * camera towards that goal. The order is initialize, which keeps the camera and its first field of
 * view, then begin, which makes the present view the middle and lets input in. While pause is set,
 * neither input nor the routine touches the camera.
 */
using System.Collections;
using System.Numerics;
using Engine.Input;
using Engine.Rendering;

namespace Fernhoof.Farm;

/// <summary>Looks round with a drag and zooms with the wheel, never far from where the camera looked at first.</summary>
public class CameraModeMouse : Component
{
    private readonly Option m_option = new();
    /// <summary>
    /// Degrees either way from the view that begin took as the middle.
    /// </summary>
    private readonly fMinMax m_boundAngleX = new(-40f, 40f);
    private readonly fMinMax m_boundAngleY = new(-40f, 40f);
    private Camera? m_camera;
    private Vector3 m_cameraAngle;
    private Vector3 m_lastPanPosition;
    private Vector3 m_oriCameraForward;
    private Vector3 m_cameraForward;
    private float m_oriCameraFov;
    private bool m_isPanning;
    private Routine? m_coSmoothRotation;

    /// <summary>Nobody turns the camera or zooms.</summary>
    public bool pause { get; set; }

    public void initialize(Camera camera)
    {
        pause = true;
        m_camera = camera;
        m_oriCameraFov = camera.FieldOfView;
        // setZoomCamera clamps between these two, and Math.Clamp throws when the lower bound is
        // above the upper one.
        if (Logx.isActive)
            Logx.assert(m_option.minFov < m_oriCameraFov, "minFov must be less than m_oriCameraFov");
    }

    /// <summary>The present view is the middle from now on.</summary>
    public void begin()
    {
        if (m_camera is null)
            return;

        pause = false;
        // The goal starts at the present view, so the routine has nothing to turn until the player
        // drags.
        m_oriCameraForward = m_cameraForward = m_camera.Transform.Forward;
        m_cameraAngle = m_lastPanPosition = Vector3.Zero;
        m_isPanning = false;
        startSmoothRotation();
    }

    /// <summary>
    /// Gives the first field of view back but leaves the rotation as it is. The routine lives on
    /// and idles, since pause is set.
    /// </summary>
    public void end()
    {
        pause = true;
        if (m_camera is not null)
            m_camera.FieldOfView = m_oriCameraFov;
    }

    /// <summary>
    /// Takes the view as the new middle, just as begin does, and undoes the zoom as well. It has to
    /// come after the camera was moved, or the old view would stay the middle.
    /// </summary>
    public void reset()
    {
        begin();
        if (m_camera is not null)
            m_camera.FieldOfView = m_oriCameraFov;
    }

    public void resume() => startSmoothRotation();

    public void startSmoothRotation()
    {
        // Two routines at once would both turn the camera in the same frame, each with its own
        // velocity.
        m_coSmoothRotation?.Stop();
        m_coSmoothRotation = StartRoutine(coSmoothRotation());
    }

    /// <param name="panPosition">Where the pointer is, in pixels.</param>
    public void setRotationCamera(Vector3 panPosition)
    {
        Vector2 screen = m_camera!.PixelSize;
        // Shares of the screen since the last call, so a drag turns equally far at any resolution.
        // 192 pixels to the right on a width of 1920 give x = -0.1, which adds 8 degrees to the Y
        // angle.
        float x = (m_lastPanPosition.X - panPosition.X) / screen.X, y = (m_lastPanPosition.Y - panPosition.Y) / screen.Y;
        // Seen from behind, up and down change places.
        bool isAhead = Vector3.Cross(m_camera.Transform.Right, Vector3.UnitZ).Y < 0f;
        m_cameraAngle.Y = Math.Clamp(m_cameraAngle.Y - (x * m_option.rotationSpeed.X), m_boundAngleY.min, m_boundAngleY.max);
        m_cameraAngle.X = Math.Clamp(
            m_cameraAngle.X + (y * m_option.rotationSpeed.Y * (isAhead ? 1f : -1f)), m_boundAngleX.min, m_boundAngleX.max);
        // Turns the first forward by the whole angle, not the present one by a step, so that the
        // bounds keep counting from the middle.
        m_cameraForward = Vector3.Transform(m_oriCameraForward, Rotations.FromEuler(m_cameraAngle));
        m_lastPanPosition = panPosition;
    }

    /// <param name="offset">Above 0 shows more.</param>
    public void setZoomCamera(float offset) =>
        m_camera!.FieldOfView = Math.Clamp(m_camera.FieldOfView + (m_option.zoomSpeed * offset), m_option.minFov, m_oriCameraFov);

    public void updateMouse()
    {
        InputState input = InputState.Current;
        var pointer = new Vector3(input.Pointer, 0f);
        bool isOverInterface = GraphicHelper.isPointerOverUi();
        if (!input.IsDown())
        {
            m_isPanning = false;
        }
        else if (input.WasPressed())
        {
            // A press that starts on the interface never becomes a drag, even when the pointer
            // leaves it later. Keeping the position here makes the first step count from the
            // press.
            m_isPanning = !isOverInterface;
            m_lastPanPosition = pointer;
        }
        else if (m_isPanning && !isOverInterface)
        {
            setRotationCamera(pointer);
        }

        // A notch of the wheel away from the player brings the horse nearer.
        if (MathF.Abs(input.Wheel.Y) > 1e-6f && !isOverInterface)
            setZoomCamera(input.Wheel.Y * -0.1f);
    }

    protected override void OnUpdate()
    {
        if (m_camera.IsAlive() && !pause)
            updateMouse();
    }

    private IEnumerator coSmoothRotation()
    {
        // Carried from frame to frame by Damp; a restarted routine begins again at rest.
        Vector3 velocity = Vector3.Zero;
        while (m_camera.IsAlive())
        {
            if (!pause)
            {
                Vector3 forward = Smoothing.Damp(m_camera.Transform.Forward, m_cameraForward, ref velocity, m_option.rotationSmoothTime, Time.Delta);
                m_camera.Transform.Rotation = Rotations.Look(forward);
            }

            yield return null;
        }
    }

    public sealed record Option
    {
        /// <summary>Degrees for a drag over the whole screen.</summary>
        public Vector2 rotationSpeed = new(80f, 80f);

        /// <summary>Seconds.</summary>
        public float rotationSmoothTime = 0.15f;

        /// <summary>Degrees.</summary>
        public float minFov = 30f;

        public float zoomSpeed = 20f;
    }
}
