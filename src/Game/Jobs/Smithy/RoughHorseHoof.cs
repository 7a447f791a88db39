/*
 * Wears the horn by lowering the alpha of its colour; below zero the horn is hidden and the scene
 * goes on to AddHorseShoe.
 */
using Engine.Rendering;
using Fernhoof.Client;

namespace Fernhoof.Jobs;

/// <summary>Horn that has grown too long. It wears off under the rasp.</summary>
public class RoughHorseHoof : ScratchObject
{
    /// <summary>
    /// From alpha 1, ten units of scratching reach 0, and the next bit ends the work.
    /// </summary>
    private const float WearPerMetre = 0.1f;

    public Renderer m_renderer = null!;

    private Color m_color = Color.White;

    public float progress => Math.Clamp(1f - m_color.A, 0f, 1f);

    public void initialize()
    {
        Owner.SetActive(true);
        m_color = m_renderer.Materials[0].Color;
    }

    public void scratching(float scratchValue)
    {
        // Already worn off: the message is not posted again.
        if (m_color.A < 0f)
            return;

        m_color = m_color.WithAlpha(m_color.A - (WearPerMetre * scratchValue));
        if (m_color.A >= 0f)
        {
            m_renderer.Materials[0].Color = m_color;
            return;
        }

        Owner.SetActive(false);
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eSmithyCase.AddHorseShoe));
    }
}
