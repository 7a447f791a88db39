using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>What the interface tells about the race that is run now: the rows of its tables, whatever kind of race it is.</summary>
public static class RaceCourse
{
    public static RaceSceneData? data =>
        WorldScene.instance<RaceScene>()?.m_data ?? SceneHelper.instance.OrNull()?.loadData as RaceSceneData;

    public static bool isLeague => data?.raceMode == eRaceMode.League;

    /// <summary>A race against the best of a league, for nothing but the honour.</summary>
    public static bool isLeagueCheer => data is { raceMode: eRaceMode.League, leagueCheerMode: eRaceMode.LeagueCheer };

    public static bool isSpin => data?.raceMode == eRaceMode.Spin;

    public static RaceRow? raceRow => isSpin || data is not { } race ? null : GameTableHelper.instance.getRow<RaceRow>(eTable.Race, race.raceId);

    public static SpinRaceRow? spinRow => isSpin ? GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, data!.raceId) : null;

    public static eWeatherStatus weather => spinRow?.weather ?? raceRow?.weather ?? eWeatherStatus.None;

    public static string getLengthText(eTrackLength trackLength) =>
        StringHelper.get("label_track_length", (int)(findFurlongs(trackLength)?.getLength() ?? 0f));

    /// <summary>Metres of the marks along the track; the last one is the finish and does not count.</summary>
    public static IEnumerable<float> marksBeforeFinish()
    {
        eTrackLength trackLength = spinRow?.trackLength ?? raceRow?.trackLength ?? default(eTrackLength);
        float[] marks = findFurlongs(trackLength)?.distances.TakeWhile(static distance => distance > 0f).ToArray() ?? [];
        return marks.SkipLast(1);
    }

    private static RaceFurlongDistanceRow? findFurlongs(eTrackLength trackLength) =>
        GameTableHelper.instance.getRow<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)trackLength);
}
