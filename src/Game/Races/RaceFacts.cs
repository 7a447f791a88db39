using Fernhoof.Client;

namespace Fernhoof.Races;

/// <summary>What screens ask of races as such.</summary>
public static class RaceFacts
{
    extension(GameHelper)
    {
        /// <summary>A starting number from 1 to the number of runners.</summary>
        public static int drawRaceHorseNumber(int horseCount) => RandomSource.Current.Range(1, horseCount + 1);

        public static int calcCrownByRanking(int ranking) => RaceRules.calcCrownByRanking(ranking);

        public static int getRealTrackLength(eTrackLength trackLength) => RaceRules.getRealTrackLength(trackLength);
    }
}
