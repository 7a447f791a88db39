using System.Collections;
using Fernhoof.Client;

namespace Fernhoof.Horses;

/// <summary>A bead for each of a horse's hidden gifts. The next one blinks while it waits to be awakened.</summary>
public class UIPotential : Component
{
    private const int BeadCount = 4;
    private const float BlinkTime = 0.5f;

    public List<Bead> m_beads = [];

    private string m_itemUuid = "";
    private Routine? m_coPotentialReady;

    public string itemUuid => m_itemUuid;

    public void setPotential(string horseUuid) => setPotential(ItemHelper.instance.findSelectHorseByUuid(horseUuid));

    public void setPotential(LocalMyHorse? horse)
    {
        if (horse is null)
            return;

        m_itemUuid = horse.uuid;
        if (m_beads.Count < BeadCount)
            return;

        stopBlink();
        setActiveBack(horse.grade, horse.quality);
        for (int i = 0; i < m_beads.Count; i++)
        {
            m_beads[i].icon.SetActive(i < (int)horse.potential);
            m_beads[i].glow.Enabled = false;
        }

        if (isClosed(horse))
            startBlink(horse);
    }

    /// <summary>As many beads as a horse of this kind has gifts.</summary>
    public void setActiveBack(eHorseGrade grade, eHorseQuality quality)
    {
        if (GameTableHelper.instance.findHorseGradeRow(grade, quality) is not { } row)
            return;

        for (int i = 0; i < m_beads.Count; i++)
            m_beads[i].back.SetActive(i < row.potentialCount);
    }

    /// <summary>A gift was awakened.</summary>
    public void setItemEvent(eItemEvent _, object? horseUuid)
    {
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid as string) is not { } horse)
            return;

        stopBlink();
        findBead(horse)?.icon.SetActive(true);
    }

    protected override void OnEnabled()
    {
        // Hiding the beads ended the blinking.
        if (m_coPotentialReady is null)
            return;

        stopBlink();
        if (ItemHelper.instance.findSelectHorseByUuid(m_itemUuid) is { subEvent: eItemEvent.ReadyPotential } horse)
            startBlink(horse);
    }

    private static bool isClosed(LocalMyHorse horse) => horse.potenSlot.Exists(slot => slot.slot == (int)horse.potential && slot.isClose);

    private Bead? findBead(LocalMyHorse horse) => m_beads.ElementAtOrDefault((int)horse.potential - 1);

    private void startBlink(LocalMyHorse horse)
    {
        if (findBead(horse) is { } bead)
            m_coPotentialReady = StartRoutine(coBlink(bead.glow));
    }

    private void stopBlink()
    {
        m_coPotentialReady?.Stop();
        m_coPotentialReady = null;
    }

    private static IEnumerator coBlink(Graphic glow)
    {
        try
        {
            while (true)
            {
                glow.Enabled = !glow.Enabled;
                yield return Wait.RealSeconds(BlinkTime);
            }
        }
        finally
        {
            glow.Enabled = false;
        }
    }

    /// <param name="back">Shown for a gift that the horse may have.</param>
    /// <param name="icon">Shown when it has come so far.</param>
    /// <param name="glow">Blinks while it waits.</param>
    public sealed record Bead(SceneObject back, SceneObject icon, Graphic glow);
}
