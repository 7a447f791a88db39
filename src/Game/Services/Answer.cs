namespace Fernhoof.Services;

/// <summary>
/// One answer of an outside service. The first counts, a second is ignored, and silence becomes an answer of its own
/// after a while: nothing in the game ever waits for ever.
/// </summary>
public static class Answer
{
    public const float TimeLimit = 10f;

    /// <summary>What to hand to the service. <paramref name="silence"/> is the answer when none came in time.</summary>
    public static Action<T> once<T>(Action<T> done, T silence, float seconds = TimeLimit)
    {
        var world = World.Current;
        double end = world.Time.UnscaledElapsed + seconds;
        bool isAnswered = false;
        wait();
        return answer;

        void answer(T value)
        {
            if (isAnswered)
                return;

            isAnswered = true;
            done(value);
        }

        void wait()
        {
            if (isAnswered)
                return;

            if (world.Time.UnscaledElapsed >= end)
            {
                Log.Warning($"A service did not answer within {seconds} seconds.");
                answer(silence);
                return;
            }

            world.NextFrame(wait);
        }
    }
}
