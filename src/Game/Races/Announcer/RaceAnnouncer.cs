/*
 * Builds the announcer as one object that holds the voice and a behaviour tree, which runs through
 * the calls of a race once, in sequence. Filler talk that lasts until a mark alternates with the
 * call at that mark. All tasks share one RaceTalk, so a sentence used by one is not soon repeated
 * by another.
 */
using Engine.Behaviour;

namespace Fernhoof.Races;

/// <summary>The announcer of a race: what he says, in its order.</summary>
public static class RaceAnnouncer
{
    // Metres before the finish at which the leader comes out of the last turn, and where the call of it begins.
    private const float HomeStraight = Stadium.GoalX + CourseShape.HalfStraight;
    private const float LastTurn = HomeStraight + 45f;

    public static SceneObject build()
    {
        // The voice must sit on the same object as the tree, because the tasks fetch it from their
        // owner when they wake.
        return new SceneObject("Announcer")
        {
            Components = [new RaceVoice(), new BehaviourTree { Repeats = false, Root = new Sequence { Children = [.. program(new RaceTalk())] } }],
        };
    }

    private static IEnumerable<BehaviourTask> program(RaceTalk talk)
    {
        yield return once(eAnnounceType.Stadium, eRaceCase.CutScene);
        yield return once(eAnnounceType.Start, eRaceCase.CutScene);
        yield return once(eAnnounceType.Gate, eRaceCase.Run);
        // A divide of 3 puts the mark a third of the way in: on 1200 metres, 400 run and 800 to
        // go.
        yield return until(eAnnounceType.Random1_1_3, 3f);
        yield return at(eAnnounceType.Pass_1_3, 3f);
        yield return until(eAnnounceType.Random1_1_2, 2f);
        // Skipped when half the track is less than LastTurn + 60, as the corner call would follow
        // at once.
        yield return at(eAnnounceType.Pass_1_2, 2f, leastToGo: LastTurn + 60f);
        yield return until(eAnnounceType.Random1_1_2, toGo: LastTurn);
        yield return at(eAnnounceType.LastConrer, toGo: LastTurn);
        yield return at(eAnnounceType.Straight, toGo: HomeStraight - 50f);
        yield return until(eAnnounceType.RandomLast, toGo: 200f);
        yield return at(eAnnounceType.LastMetres, toGo: 200f);
        // Filler stops 20 metres before its mark, so here 25 metres before the finish.
        yield return until(eAnnounceType.RandomLast, toGo: 5f);
        yield return once(eAnnounceType.EndLine, eRaceCase.Run);
        yield return once(eAnnounceType.Places, eRaceCase.Run);
        yield return once(eAnnounceType.Result, eRaceCase.Result);

        HorseAnnounceStart once(eAnnounceType type, eRaceCase raceCase) => new()
        {
            m_announceType = type,
            m_raceCase = raceCase,
            m_talk = talk,
            m_sfList = type == eAnnounceType.Stadium ? [eSfxId.Race_Preview_sound] : [],
            m_bgmList = [eBgmId.Race_01, eBgmId.Race_02],
        };

        HorseAnnounceStart at(eAnnounceType type, float divide = 1f, float toGo = 0f, float leastToGo = 0f)
        {
            // A toGo other than 0 overrides divide.
            HorseAnnounceStart task = once(type, eRaceCase.Run);
            (task.m_divide, task.m_distanceCheck, task.m_leastToGo) = (divide, toGo, leastToGo);
            return task;
        }

        HorseAnnounceCheakRepeat until(eAnnounceType type, float divide = 1f, float toGo = 0f) => new()
        {
            m_announceType = type,
            m_raceCase = eRaceCase.Run,
            m_divide = divide,
            m_distanceCheck = toGo,
            m_talk = talk,
        };
    }
}
