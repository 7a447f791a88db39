using Fernhoof.Horses;
using Fernhoof.Races;

namespace Fernhoof.Unused;

/// <summary>Lets the player leaf through his horses to find the one for a race.</summary>
public class UIRaceStartSelectMyHorse : Disposable
{
    public UIHorseProfile? m_profile;

    private string m_horseUuid = "";

    public string horseUuid => m_horseUuid;

    /// <summary>Told what becomes of the race.</summary>
    public Action<eRaceStartStatus, object?>? cbReturnRaceEvent { get; set; }

    /// <summary>Told what becomes of the horse.</summary>
    public Action<eItemEvent, object?>? cbReturnHorseEvent { get; set; }

    public void initialize(string currentHorseUuid, Action<eRaceStartStatus, object?>? cbReturn)
    {
        m_horseUuid = currentHorseUuid;
        cbReturnRaceEvent = cbReturn;
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            m_profile.OrNull()?.Dispose();
    }

    /// <summary>A horse in the order in which horses are offered.</summary>
    public sealed class SortData
    {
        public bool isCurrentHorse;
        public LocalMyHorse? horse;
    }
}
