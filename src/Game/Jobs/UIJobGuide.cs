using System.Numerics;
using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>
/// Tells what to do in a job and how much of it is done. When the player does nothing, a hand shows the way from the tool to
/// the work.
/// </summary>
public partial class UIJobGuide : Component
{
    // The hand comes soon at the beginning of a step, later while the player seems to know the way.
    private const float FirstPatience = 1.2f;
    private const float Patience = 5f;
    private const float StrokeTime = 1.5f;

    public Label m_step = null!;
    public Label m_text = null!;
    public Box m_progress = null!;

    /// <summary>As large as the screen; the hand moves on it.</summary>
    public SceneObject m_ground = null!;

    private UIClickHand? m_hand;
    private float m_idle;
    private float m_patience = FirstPatience;

    private bool isHandShown => m_hand is not null && m_hand.Owner.ActiveSelf;

    /// <param name="text">What to do now.</param>
    /// <param name="step">Number of the step, from 1.</param>
    /// <param name="steps">Of so many.</param>
    public void show(string text, int step, int steps)
    {
        Owner.SetActive(true);
        m_text.Text = text;
        m_step.Text = StringHelper.get("job_step", step, steps);
        m_progress.FillAmount = 0f;
        (m_idle, m_patience) = (0f, FirstPatience);
        if (step > 1)
            GameSoundHelper.post(eSfxId.SF_Message_ok);
        this.Animate().Unscaled().ScaleTo(1.08f, 0.1f).Then().ScaleTo(1f, 0.2f, Ease.BackOut);
    }

    protected override void OnUpdate()
    {
        if (WorldScene.instance<IJobPlace>() is not { } place)
            return;

        m_progress.FillAmount += (place.stepProgress - m_progress.FillAmount) * MathF.Min(Time.Delta * 12f, 1f);
        if (place.tool.OrNull() is not { isPicking: false } tool || place.workPlace is not { } work || Camera.Main is not { } camera)
        {
            if (place.tool is { isPicking: true })
                m_patience = Patience;
            rest();
            return;
        }

        m_idle += Time.Delta;
        if (m_idle >= m_patience)
            point(camera, tool.workPosition, work);
    }

    private void rest()
    {
        m_idle = 0f;
        if (isHandShown)
            m_hand!.setActive(false);
    }

    /// <summary>Again and again from the tool to the work.</summary>
    private void point(Camera camera, Vector3 tool, Vector3 work)
    {
        m_hand ??= UIClickHand.create(m_ground, Vector3.Zero, UIClickHand.eDir.Left, UIClickHand.eMotion.Maintain);
        if (m_hand is null)
            return;
        if (!isHandShown)
            m_hand.setActive(true);

        float share = (m_idle - m_patience) % StrokeTime / StrokeTime;
        UIHelper.worldToCanvasPosition(camera, m_ground.Rect(), Vector3.Lerp(tool, work, Ease.InOut.Apply(share * 1.3f)), m_hand.Owner);
    }
}
