/*
 * Scraping uses up a lump's remaining value and lets it sink a little; at zero, coDrop takes it
 * down over several frames. Then it reports to its DirtyHorseHoof, which counts the fallen lumps.
 * initialize has to come first, as it supplies that hoof and the amount from the settings.
 */
using System.Collections;
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>A lump of soil: it gives way while it is scraped, and falls when it was scraped enough.</summary>
public class HorseHoofSoil : ScratchObject
{
    private const float GivesWay = 0.05f;

    private float m_totalScratchValue = 1f;
    private bool m_isDropping;
    private DirtyHorseHoof? m_dirtyHorseHoof;

    public bool isDropping => m_isDropping;

    public void initialize(DirtyHorseHoof dirtyHorseHoof)
    {
        m_dirtyHorseHoof = dirtyHorseHoof;
        m_totalScratchValue = GameSettings.instance.partTimeJob.dirtyHorseHoof.totalScratchValue;
    }

    public override void scratch(float scratchValue)
    {
        if (m_isDropping)
            return;

        m_totalScratchValue -= scratchValue;
        Transform.Position -= new Vector3(0f, GivesWay * scratchValue, 0f);
        if (m_totalScratchValue <= 0f)
            StartRoutine(coDrop());
    }

    private IEnumerator coDrop()
    {
        // Set before the fall, so that scratch ignores the lump from here on.
        m_isDropping = true;
        GameSoundHelper.post(eSfxId.Job_Soil_drop);
        var settings = GameSettings.instance.partTimeJob.dirtyHorseHoof;
        for (float fallen = 0f; fallen < settings.soilDropLength;)
        {
            // The step follows the frame time, so the speed is the same at any frame rate; the
            // lump may pass the length by less than one step.
            float step = settings.soilDropSpeed * Time.Delta;
            fallen += step;
            Transform.Position -= new Vector3(0f, step, 0f);
            yield return null;
        }

        m_dirtyHorseHoof?.drop();
    }
}
