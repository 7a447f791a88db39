using Engine.Rendering;

namespace Fernhoof.Races;

/// <summary>The gauge that a gallop is drawn from.</summary>
public enum eGallopGauge
{
    Normal,
    Last,
}

/// <summary>
/// What the race tells its interface. The interface answers as a player does: with taps and gallops. A race without one
/// runs all the same.
/// </summary>
public interface IRaceHud
{
    // Taps and gallop of the player.
    void setGallopGauge(eGallopGauge gauge, float value) { }
    void setGallopDash(eHorseStatus status) { }
    void setActiveRunTab() { }
    void setCountDown() { }
    void startRaceTab(bool isEnabled) { }
    void moveRaceTab() { }
    void setDicisionBar(eRaceTabRegion region) { }
    void setActiveRaceTargetGuide(bool isActive, bool isToggleRaceInfo) { }
    void setActiveRaceInfo(bool isActive) { }

    // How the runners are.
    void setDecision(int horseNumber, eRaceTabRegion region) { }
    void setStartMyZone(int horseNumber, bool isEnabled) { }
    void setInjury(int horseNumber) { }
    void setActiveInjury(bool isActive) { }
    void setStamina(int horseNumber) { }
    void setActiveStamina(bool isActive) { }
    void setCurStaminaValue(float stamina) { }

    // The phases of the race.
    void beginCutSceneCase() { }

    /// <summary>The opening was seen: the player's horse gets its marker.</summary>
    void setCreateHud() { }
    void beginReadyCase() { }
    void beginCountDownCase(int raceId) { }
    void endCoundDownCase() { }
    void beginRunCase(int horseCount, int raceId, int realTrackLength) { }
    void endRunCase() { }
    void beginReplayCase() { }

    /// <summary>The photo of the finish belongs to the interface from now on; null when none was taken.</summary>
    void beginResultCase(Texture? screenShot) { }

    /// <summary>Once a step while the runners move.</summary>
    void setSpeedText() { }

    /// <summary>Orders the name plates of a league race by place.</summary>
    void SortHudChildren() { }

    /// <summary>Orders the name plates of a league race by depth.</summary>
    void SortHudChildrenZ() { }

    // The course of the race.
    void setEnableHud(bool isEnabled) { }
    void setEnableTournamentInfo(bool isEnabled) { }
    void setEnableRaceUIAfterStart() { }
    void setDisableRaceUIAfterEndline() { }
    void setDisableRaceUIAfterEnd() { }
    void setRaceCameraUIEnable(bool isEnabled) { }
    void setGoalCamerEnable(bool isEnabled) { }
    void takeGoalPhoto() { }
    void takeGoalPhotoMine() { }
    void onSkip() { }
}
