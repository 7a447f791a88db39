/*
 * Shows the result at one mark in steps. initDecision writes the length and hides the rest,
 * setActiveReady shows that the mark is next, and setDecision starts the routine that trades the
 * ring for the light and then reveals icon and word. setDecisionValues sets picture and word at
 * once, without the routine. Labels, ring and light may be null, but the icon has to be there.
 */
using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>How a horse that runs by itself tapped at a mark of the track.</summary>
public partial class UIDicision : Component
{
    private const float RevealTime = 0.5f;

    private Image m_imgDicision = null!;
    private Label? m_txtLength;
    private Label? m_txtDicision;
    private Sprite?[] m_sprite = [];
    private SceneObject? m_ready;
    private SceneObject? m_enterLight;

    public void initDecision(string length)
    {
        if (m_txtLength is not null)
            m_txtLength.Text = length;
        setActiveDicisionText(false);
        setActiveDicisionIcon(false);
        setActiveReady(false);
        setActiveEnterLight(false);
    }

    /// <summary>The mark lights up, and a moment later tells how it went.</summary>
    public void setDecision(eRaceTabRegion region) => StartRoutine(coDecision(region));

    /// <summary>
    /// Switches the group round the label, not the label itself.
    /// </summary>
    public void setActiveDicisionText(bool isActive) => m_txtDicision?.Owner.Parent?.SetActive(isActive);

    public void setActiveDicisionIcon(bool isActive) => m_imgDicision.Owner.SetActive(isActive);

    public void setActiveReady(bool isActive) => m_ready?.SetActive(isActive);

    public void setActiveEnterLight(bool isActive) => m_enterLight?.SetActive(isActive);

    /// <summary>
    /// Whatever is neither Perfect nor Good is shown as a miss.
    /// </summary>
    public void setDecisionValues(eRaceTabRegion region)
    {
        (int sprite, string code) = region switch
        {
            eRaceTabRegion.Perfect => (0, "common_perfect"),
            eRaceTabRegion.Good => (1, "common_good"),
            _ => (2, "common_miss"),
        };
        // An index beyond the array gives null instead of an exception, as with the empty array
        // that the field starts with.
        m_imgDicision.Sprite = m_sprite.ElementAtOrDefault(sprite);
        if (m_txtDicision is not null)
            m_txtDicision.Text = StringHelper.get(code);
    }

    private IEnumerator coDecision(eRaceTabRegion region)
    {
        setActiveReady(false);
        setActiveEnterLight(true);
        yield return Wait.Seconds(RevealTime);
        // The light is not put out, so it stays on together with the icon.
        setActiveDicisionIcon(true);
        setActiveDicisionText(true);
        setDecisionValues(region);
        // Shrunk first, so that the icon springs from 0.3 to its full size within a quarter of a
        // second.
        m_imgDicision.Transform.LocalScale = new(0.3f);
        m_imgDicision.Animate().ScaleTo(1f, 0.25f, Ease.BackOut);
    }
}
