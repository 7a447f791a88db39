namespace Fernhoof.Missions;

/// <summary>What missions ask about the game as it stands, whoever reports the action. The program's start tells who knows.</summary>
public abstract class MissionFacts
{
    public static MissionFacts? current { get; set; }

    /// <summary>Null without such a building.</summary>
    public abstract int? findBuildingLevel(int childType);

    /// <inheritdoc cref="findBuildingLevel"/>
    public abstract int? findBuildingSlots(int childType);

    /// <summary>Whether the player owns a grown horse of this grade or better.</summary>
    public abstract bool hasGrownHorse(eHorseGrade grade);

    /// <summary>Credits races that were run before the mission began.</summary>
    public abstract void creditRaces(LocalMission mission, MainMissionRow mainMissionRow);
}
