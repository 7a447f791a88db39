/*
 * Keeps achievement progress and scores as one JSON text in the preferences. The setters only ever
 * raise a value, and each accepted change writes the whole record back at once.
 */
namespace Fernhoof.Online;

/// <summary>What the games service of this computer has been told of the player.</summary>
public sealed class GamesRecords
{
    public List<Achievement> achievements = [];
    public List<Score> scores = [];

    /// <summary>
    /// Every call builds a separate object from the stored text, or an empty one when the text
    /// yields none. Changes made to one are not seen by another that is already loaded.
    /// </summary>
    public static GamesRecords load() => JsonHelper.fromJson<GamesRecords>(PreferenceStore.Current.GetString(PlayerPrefsKey.GamesService, "")) ?? new GamesRecords();

    /// <summary>What was reached once stays.</summary>
    public void setProgress(string id, double progress)
    {
        Achievement? known = achievements.Find(achievement => achievement.id == id);
        if (known is null)
            achievements.Add(known = new Achievement { id = id });
        else if (known.progress >= progress)
            return;

        known.progress = progress;
        save();
    }

    /// <summary>The best one counts.</summary>
    public void setScore(string board, long value)
    {
        // With 500 stored, 400 and 500 return without a write and 600 replaces it. A board's first
        // score is stored whatever its value, even 0.
        Score? known = scores.Find(score => score.board == board);
        if (known is null)
            scores.Add(known = new Score { board = board });
        else if (known.value >= value)
            return;

        known.value = value;
        save();
    }

    private void save() => PreferenceStore.Current.SetString(PlayerPrefsKey.GamesService, RecordSerializer.ToJson(this));

    public sealed class Achievement
    {
        public string id = "";

        /// <summary>In per cent.</summary>
        public double progress;
    }

    public sealed class Score
    {
        public string board = "";
        public long value;
    }
}
