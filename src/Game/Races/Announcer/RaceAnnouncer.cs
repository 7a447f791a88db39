using Engine.Behaviour;

namespace Fernhoof.Races;

/// <summary>The announcer of a race: what he says, in its order.</summary>
public static class RaceAnnouncer
{
    // The turn for home ends here; the announcer needs the way before it.
    private const float HomeStraight = 500f;

    public static SceneObject build()
    {
        var country = new SharedValue<int>();
        return new SceneObject("Announcer")
        {
            Components = [new RaceVoice(), new BehaviourTree { Repeats = false, Root = new Sequence { Children = [.. program(country)] } }],
        };
    }

    private static IEnumerable<BehaviourTask> program(SharedValue<int> country)
    {
        yield return once(eAnnounceType.Stadium, eRaceCase.CutScene, country);
        yield return once(eAnnounceType.Start, eRaceCase.CutScene, country);
        yield return once(eAnnounceType.Gate, eRaceCase.Run, country);
        yield return until(eAnnounceType.Random1_1_3, 3f, 0f);
        yield return once(eAnnounceType.Pass_1_3, eRaceCase.Run, country);
        yield return until(eAnnounceType.Random1_1_2, 2f, 0f);
        yield return once(eAnnounceType.Pass_1_2, eRaceCase.Run, country);
        yield return until(eAnnounceType.Random1_1_2, 1f, HomeStraight);
        yield return once(eAnnounceType.LastConrer, eRaceCase.Run, country);
        yield return once(eAnnounceType.Straight, eRaceCase.Run, country);
        yield return until(eAnnounceType.RandomLast, 1f, 20f);
        yield return once(eAnnounceType.EndLine, eRaceCase.Finish, country);
        yield return once(eAnnounceType.Result, eRaceCase.Result, country);
    }

    private static HorseAnnounceStart once(eAnnounceType type, eRaceCase raceCase, SharedValue<int> country) => new()
    {
        m_announceType = type,
        m_raceCase = raceCase,
        selectWorld = country,
        m_sfList = type == eAnnounceType.Stadium ? [eSfxId.Race_Preview_sound] : [],
        m_bgmList = [eBgmId.Race_01, eBgmId.Race_02],
    };

    private static HorseAnnounceCheakRepeat until(eAnnounceType type, float divide, float distanceCheck) => new()
    {
        m_announceType = type,
        m_raceCase = eRaceCase.Run,
        m_divide = divide,
        m_distanceCheck = distanceCheck,
    };
}
