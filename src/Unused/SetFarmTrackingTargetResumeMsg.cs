using Fernhoof.Farm;

namespace Fernhoof.Unused;

/// <summary>The farm camera follows again, or no more.</summary>
public class SetFarmTrackingTargetResumeMsg(bool isResumed) : Msg
{
    public bool m_toggle = isResumed;

    public override void action() => WorldScene.instance<IFarmWorld>()?.setTrackingTargetResume(m_toggle);
}
