/*
 * Switches the mating button and, while it is off, tells the reason in a bar above the foal's
 * card. setMatingEnabled does both; it asks findObstacle for the reason, which also notes the busy
 * horse in m_busy. The countdown reads m_busy whenever it writes the time left.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

// Why the two can't be brought together now.
public partial class UIMatingWindow
{
    private readonly ItemCountdown m_busyTime;

    private SceneObject m_obstacle = null!;
    private Label m_obstacleText = null!;
    private LocalMyHorse? m_busy;

    /// <summary>
    /// The label doesn't exist yet at this point, so the callback looks it up when it runs.
    /// </summary>
    public UIMatingWindow() => m_busyTime = new ItemCountdown(
        (_, hours, minutes, seconds) => m_obstacleText.Text = StringHelper.get("mating_busy_time", m_busy?.name, StringHelper.toDuration(hours, minutes, seconds)));

    private void setMatingEnabled(bool isEnabled)
    {
        m_mating.setInteractable(isEnabled);
        m_busyTime.stop();
        // This must come before the countdown starts, as it sets m_busy. If just the gold is
        // short, there is no reason to tell: the button is off, but no bar appears.
        string? reason = isEnabled ? null : findObstacle();
        m_obstacle.SetActive(reason is not null);
        if (reason is not null && !m_busyTime.start(m_busy?.uuid ?? "", m_busy?.itemEvent ?? eItemEvent.None))
            m_obstacleText.Text = reason;
    }

    private string? findObstacle()
    {
        m_busy = null;
        LocalMyHorse[] pair = [.. new[] { mare, stallion }.OfType<LocalMyHorse>()];
        if (pair.Length < 2)
            return null;
        // The order decides which reason is told: chances before injury, injury before work, and
        // the mare before the stallion.
        if (Array.Find(pair, static horse => horse.mateChance <= 0) is { } tired)
            return StringHelper.get("mating_no_chance", tired.name);
        if (Array.Find(pair, static horse => horse.isHurt) is { } hurt)
            return StringHelper.get("mating_hurt", hurt.name);

        m_busy = Array.Find(pair, static horse => !horse.isIdle);
        return m_busy is null ? null : m_busy.itemEvent switch
        {
            eItemEvent.TrainingDone => StringHelper.get("mating_trained", m_busy.name),
            // She waits with it until somebody looks.
            eItemEvent.Child => StringHelper.get("horse_state_care_end"),
            _ => StringHelper.get("mating_busy", m_busy.name),
        };
    }

    private SceneObject obstacle()
    {
        m_obstacle = Ui.box("Obstacle", RectTransform.At(Anchor.Bottom, 0f, 178f, 620f, 46f), Theme.Toast,
            m_obstacleText = Ui.bold("Text", RectTransform.Fill(16f, 2f, 16f, 2f), "", 21f)).Owner;
        // The reasons contain the names of horses, which must not be read as markup.
        m_obstacleText.HasMarkup = false;
        m_obstacle.SetActive(false);
        return m_obstacle;
    }
}
