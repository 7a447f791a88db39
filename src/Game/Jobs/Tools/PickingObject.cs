using System.Numerics;
using Engine.Input;
using Engine.Physics;
using Engine.Rendering;

namespace Fernhoof.Jobs;

/// <summary>
/// A tool that the player takes up with the pointer and leads over the work. It stays at its distance from the camera, and
/// where it was gripped it stays under the pointer.
/// </summary>
public class PickingObject : Component
{
    public Collider m_pickCollider = null!;

    /// <summary>The part that does the work; null when it is all of the tool.</summary>
    public SceneObject? m_workPoint;

    /// <summary>Off while the tool may not be led.</summary>
    public bool m_isActivePicking = true;

    protected Vector3 m_oriPosition;
    protected Vector3 m_pickingOffset;

    public bool isPicking { get; protected set; }

    /// <summary>Where the part is that does the work.</summary>
    public Vector3 workPosition => (m_workPoint ?? Owner).Transform.Position;

    /// <summary>Brings the tool here; a hand that takes it up on the way ends that.</summary>
    internal BaseMove? arrival { get; set; }

    /// <summary>It stands where it belongs: that is its distance from now on.</summary>
    public virtual void initialize() => m_oriPosition = Transform.Position;

    public virtual void update()
    {
        if (!m_isActivePicking || Camera.Main is not { } camera)
            return;

        if (InputState.Current.WasPressed() && !GraphicHelper.isPointerOverUi() && GraphicHelper.isPicking(camera, m_pickCollider))
            take(GraphicHelper.mouseToWorldPosition(camera, m_oriPosition.Z));
        else if (InputState.Current.WasReleased())
            isPicking = false;

        if (isPicking)
            Transform.Position = GraphicHelper.mouseToWorldPosition(camera, m_oriPosition.Z) + m_pickingOffset;
    }

    /// <summary>Takes the tool out of the player's hand, for good.</summary>
    public void letGo()
    {
        stopArrival();
        m_isActivePicking = false;
        isPicking = false;
    }

    protected void take(Vector3 hand)
    {
        stopArrival();
        m_pickingOffset = Transform.Position - hand;
        isPicking = true;
    }

    protected override void OnUpdate()
    {
        update();
        // Let go beside the window, it could never be taken up again.
        if (m_isActivePicking && !isPicking && arrival is null && Camera.Main is { } camera && !GraphicHelper.isInCamera(camera, Owner))
            comeBack();
    }

    private void stopArrival()
    {
        arrival?.stop();
        arrival = null;
    }

    private void comeBack()
    {
        arrival = new LerpMove
        {
            startPosition = Transform.Position,
            destPosition = m_oriPosition,
            moveObject = Owner,
            speed = GameSettings.instance.partTimeJob.tools.moveSpeed,
        };
        arrival.move(this);
    }
}
