namespace Fernhoof.Races;

/// <summary>Everything that a race is set up from. Who enters a race fills it and has its scene loaded with it.</summary>
public class RaceSceneData : SceneLoadData
{
    /// <summary>Row of the race table, or in a spin race of the spin race table.</summary>
    public int raceId;

    /// <summary>The stall of the player's horse, from 1.</summary>
    public int myHorseNumber;

    public eTrackLength trackLength;

    /// <summary>Metres.</summary>
    public int realTrackLength;

    /// <summary>The runners in the order of their stalls: entry i has the number i + 1.</summary>
    public List<HorseData> horseDatas = [];

    public eRaceMode raceMode;
    public eGameWatchType controlMode;
    public eLeague leagueKind;

    /// <summary>How dangerous the ground is, 0 to 1.</summary>
    public float trackCondition;

    /// <summary>LeagueCheer in a race for the honour, whose mode is League all the same.</summary>
    public eRaceMode leagueCheerMode;

    /// <summary>The stadium, for its light.</summary>
    public int tourId;

    public eTrackStatus trackStatus;
    public eWeatherStatus weatherStatus;

    public class HorseData
    {
        public bool isMyHorse;
        public int horseNumber;
        public string horseName = "";
        public int horseLevel;
        public int iconId;
        public string horseUuid = "";
        public ePreferenceTrack preferenceTrack;
        public string avatarUrl = "";
        public string country = "";
    }

    /// <summary>Every runner is one of these, the player's too.</summary>
    public class AiHorseData : HorseData
    {
        public LocalAiHorse aiHorse = new();
    }
}
