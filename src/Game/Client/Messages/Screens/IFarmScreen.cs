using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>What messages ask of the farm's interface.</summary>
public interface IFarmScreen
{
    // What the player does.
    void beginCameraMode();

    void endCameraMode();

    /// <summary>While paused, an idle player does not make the horses play on their own.</summary>
    void pauseScreenModeChecker(bool isPause);

    /// <summary>Another horse was chosen.</summary>
    void refreshCurrentHorse();

    /// <summary>Enters a race and shows its start window.</summary>
    void enterRace(int raceId, eRaceMode mode, eLeague league);

    /// <summary>Plays the cut-scene that this visit to the farm was made for.</summary>
    void checkCutScene();

    /// <summary>Opens the options once, to point out how to keep a copy of the farm.</summary>
    void pointAtCopies();

    void setHorseLevelExp(LevelExp levelExp);

    void setWaitMsg(string message);

    // Menus.
    void setFarmMenuStatusChange(eMainMenu menu);

    /// <summary>Chooses a tab of the lower bar.</summary>
    void setBottomTab(eMainMenu menu);

    void changeFarmUiHorseHouseTab(eHorseHouseTab tab, string horseUuid);

    /// <summary>Opens the map of a country on one of its races.</summary>
    void setRaceAuto(int worldId, int tourId, int raceId);

    /// <summary>Opens a league, after signing in when that is needed.</summary>
    void setLeagueMode(int raceId, int leagueType);

    /// <summary>For the lower bar: an <see cref="eMessageUI"/> and what belongs to it.</summary>
    void recvMessage(object message, object? data);

    // What is seen.
    void changeGlovalVolume(VolumePosition position);

    void setSubCameraEnable(VolumePosition position, bool isEnabled);

    void setEnableTouchEffect(bool isEnabled);

    void setEnableTopUI(bool isEnabled);

    void setEnableBottomUI(bool isEnabled);

    void setIOSBlackEnable(bool isEnabled);

    void setInstanceNotice(string message);

    // What this farm's interface shows in other ways, or has no use for.
    void setHorseSelfPlay(bool isHorseSelfPlay) { }

    void setFrontCameraEnable(bool isEnabled) { }

    void setUiCameraProjection() { }
}
