/*
 * Packs the player's stored flags, counters and texts into JSON and unpacks such a copy into the
 * store again. getCloudData and setCloudData name the flags and counters one by one, so a new one
 * needs a field in CloudData and a line in both methods. Texts are chosen by
 * PlayerPrefsKey.isOfPlayer instead and replaced as a whole. incValue stands apart and counts how
 * often a hint was shown.
 */
namespace Fernhoof.Client;

/// <summary>The stored flags of this game. Some of them travel with a copy of the game.</summary>
public class GamePlayerPrefsHelper : PlayerPrefsHelper
{
    /// <summary>
    /// Flags that count as on while nothing is stored. OptionHelper has the same default for Bgm,
    /// Sfx and Vibration, and the two must agree, or a copy would switch off what the player still
    /// has on.
    /// </summary>
    private static readonly string[] s_switchedOn =
    [
        PlayerPrefsKey.Bgm,
        PlayerPrefsKey.Sfx,
        PlayerPrefsKey.Vibration,
        PlayerPrefsKey.ShowNarrativeScene,
    ];

    public static GamePlayerPrefsHelper getInstance() => getInstance<GamePlayerPrefsHelper>();

    /// <summary>
    /// Flags that were never stored go into the copy with their defaults, so loading it writes
    /// those as real values.
    /// </summary>
    public override string getCloudData(Crypto crypto) => JsonHelper.toJson(new CloudData
    {
        Bgm = getFlag(PlayerPrefsKey.Bgm),
        Sfx = getFlag(PlayerPrefsKey.Sfx),
        Vibration = getFlag(PlayerPrefsKey.Vibration),
        ShowNarrativeScene = getFlag(PlayerPrefsKey.ShowNarrativeScene),
        IncomeNpcShowCount = getInt(PlayerPrefsKey.IncomeNpcShowCount),
        TrackGuideShowCount = getInt(PlayerPrefsKey.TrackGuideShowCount),
        PotentialClickShowCount = getInt(PlayerPrefsKey.PotentialClickShowCount),
        RaceTargetStartClickHand = getFlag(PlayerPrefsKey.RaceTargetStartClickHand),
        RaceTargetRunClickHand = getFlag(PlayerPrefsKey.RaceTargetRunClickHand),
        GallopClickShowCount = getInt(PlayerPrefsKey.GallopClickShowCount),
        SpinModeFirstClick = getFlag(PlayerPrefsKey.SpinModeFirstClick),
        SpinModeFirstStart = getFlag(PlayerPrefsKey.SpinModeFirstStart),
        SpinChanceBetCount = getInt(PlayerPrefsKey.SpinChanceBetCount),
        SpinCashBetCount = getInt(PlayerPrefsKey.SpinCashBetCount),
        SpecialPackageFirstGoldCash = getFlag(PlayerPrefsKey.SpecialPackageFirstGoldCash),
        SpecialPackageFirstHorse01 = getFlag(PlayerPrefsKey.SpecialPackageFirstHorse01),
        SpecialPackageFirstHorse02 = getFlag(PlayerPrefsKey.SpecialPackageFirstHorse02),
        OpenOptionWindowWithHightlightCloud = getFlag(PlayerPrefsKey.OpenOptionWindowWithHightlightCloud),
        texts = [.. PreferenceStore.Current.TextKeys.Where(PlayerPrefsKey.isOfPlayer).Select(static key => new Text { key = key, value = PreferenceStore.Current.GetString(key, "") })],
    }, crypto);

    /// <summary>
    /// Overwrites flags and counters without comparing: a count of 1 in the copy replaces a 3 in
    /// the store. Just the store changes; OptionHelper takes its options from there when its
    /// initialize runs.
    /// </summary>
    public override void setCloudData(string data, Crypto crypto)
    {
        // A copy that yields null leaves the store untouched.
        if (JsonHelper.fromJson<CloudData>(data, crypto) is not { } copy)
            return;

        put(PlayerPrefsKey.Bgm, copy.Bgm);
        put(PlayerPrefsKey.Sfx, copy.Sfx);
        put(PlayerPrefsKey.Vibration, copy.Vibration);
        put(PlayerPrefsKey.ShowNarrativeScene, copy.ShowNarrativeScene);
        put(PlayerPrefsKey.IncomeNpcShowCount, copy.IncomeNpcShowCount);
        put(PlayerPrefsKey.TrackGuideShowCount, copy.TrackGuideShowCount);
        put(PlayerPrefsKey.PotentialClickShowCount, copy.PotentialClickShowCount);
        put(PlayerPrefsKey.RaceTargetStartClickHand, copy.RaceTargetStartClickHand);
        put(PlayerPrefsKey.RaceTargetRunClickHand, copy.RaceTargetRunClickHand);
        put(PlayerPrefsKey.GallopClickShowCount, copy.GallopClickShowCount);
        put(PlayerPrefsKey.SpinModeFirstClick, copy.SpinModeFirstClick);
        put(PlayerPrefsKey.SpinModeFirstStart, copy.SpinModeFirstStart);
        put(PlayerPrefsKey.SpinChanceBetCount, copy.SpinChanceBetCount);
        put(PlayerPrefsKey.SpinCashBetCount, copy.SpinCashBetCount);
        put(PlayerPrefsKey.SpecialPackageFirstGoldCash, copy.SpecialPackageFirstGoldCash);
        put(PlayerPrefsKey.SpecialPackageFirstHorse01, copy.SpecialPackageFirstHorse01);
        put(PlayerPrefsKey.SpecialPackageFirstHorse02, copy.SpecialPackageFirstHorse02);
        put(PlayerPrefsKey.OpenOptionWindowWithHightlightCloud, copy.OpenOptionWindowWithHightlightCloud);
        // An empty list isn't null: it removes the player's texts and puts nothing in their place.
        if (copy.texts is { } texts)
            replaceTexts(texts);
    }

    /// <summary>For hints that are shown a few times: counts up and answers true until the most is reached.</summary>
    public bool incValue(string key, int maxValue)
    {
        // With a maximum of 3, stored counts of 0, 1 and 2 answer true and go up to 1, 2 and 3;
        // from then on the answer is false and nothing is written.
        int value = getInt(key);
        if (value >= maxValue)
            return false;

        setIntLater(key, value + 1);
        return true;
    }

    /// <summary>
    /// Texts that the copy lacks must go too, so the old ones are deleted before the new are
    /// written; otherwise leftovers would mix with the loaded state.
    /// </summary>
    private static void replaceTexts(List<Text> texts)
    {
        PreferenceStore store = PreferenceStore.Current;
        foreach (string key in store.TextKeys.Where(PlayerPrefsKey.isOfPlayer))
            store.DeleteKey(key);
        // The same test as for deleting, so a key in the copy that isn't the player's is passed
        // over and can't change other texts.
        foreach (Text text in texts.Where(static text => PlayerPrefsKey.isOfPlayer(text.key)))
            store.SetString(text.key, text.value);
    }

    private static void put(string key, int value) => PreferenceStore.Current.SetInt(key, value);

    private static void put(string key, bool value) => put(key, value ? 1 : 0);

    /// <summary>
    /// A missing Bgm reads as true, a missing SpinModeFirstClick as false.
    /// </summary>
    private bool getFlag(string key) => getBool(key, s_switchedOn.Contains(key));

    /// <summary>The stored format of the flags: names and order stay.</summary>
    public class CloudData
    {
        public bool AutoGpgGameCentreLogin;
        public bool Bgm;
        public bool Sfx;
        public bool Vibration;
        public bool ShowNarrativeScene;
        public int IncomeNpcShowCount;
        public int TrackGuideShowCount;
        public int PotentialClickShowCount;
        public bool RaceTargetStartClickHand;
        public bool RaceTargetRunClickHand;
        public int GallopClickShowCount;
        public bool SpinModeFirstClick;
        public bool SpinModeFirstStart;
        public int SpinChanceBetCount;
        public int SpinCashBetCount;
        public bool SpecialPackageFirstGoldCash;
        public bool SpecialPackageFirstHorse01;
        public bool SpecialPackageFirstHorse02;
        public bool OpenOptionWindowWithHightlightCloud;

        /// <summary>The player's name, points, money and all else that is his. Null in older copies, which leave that as it is.</summary>
        public List<Text>? texts;
    }

    public class Text
    {
        public string key = "";
        public string value = "";
    }
}
