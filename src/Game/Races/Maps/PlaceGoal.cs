using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Which places open the next race, and how far the player is with them. To win has words of its own.</summary>
public static class PlaceGoal
{
    /// <summary>In a race that is still closed: what has to be done before.</summary>
    public static string forClosed(int ranking, int reached, int count) => ranking == 1
        ? StringHelper.get("race_need_win", reached, count)
        : StringHelper.get("common_racingrank_need", ranking, reached, count);

    /// <summary>In the race that leads on.</summary>
    public static string forNext(int ranking, int reached, int count) => ranking == 1
        ? StringHelper.get("race_goal_win", reached, count)
        : StringHelper.get("common_racingrank_goal", ranking, reached, count);

    /// <summary>In the last race of the world, which leads nowhere: it is there to be won.</summary>
    public static string forLast() => forNext(ranking: 1, reached: 0, count: 1);

    /// <summary>Below a heading that tells what it is for.</summary>
    public static string brief(int ranking, int reached, int count) => ranking == 1
        ? StringHelper.get("race_goal_win_short", reached, count)
        : StringHelper.get("race_goal_short", ranking, reached, count);
}
