namespace Fernhoof.Farm;

/// <summary>What messages ask of the farm's controller.</summary>
public interface IFarmController
{
    void comebackHorsePosition(Action? arriveCallback);

    /// <summary>Reads the horses from the server anew.</summary>
    void FarmHorseRefresh();

    /// <summary>Enters a race and shows its start window.</summary>
    void requestRaceEnter(int raceId, eRaceMode mode, eLeague leagueKind);

    /// <summary>Plays the cut-scene that this visit to the farm was made for.</summary>
    void checkCutScene();

    /// <summary>Opens the options once, to point out how to keep a copy of the farm.</summary>
    void checkOptionWindowWithHightlight()
    {
    }
}
