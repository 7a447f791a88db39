namespace MurvexHelper;

/// <summary>Names under which flags, counters and options are stored. Saved games hold them: never change a value.</summary>
public static class PlayerPrefsKey
{
    /// <summary>The player may have chosen another name than the one of his account.</summary>
    public const string PlayerName = "PlayerName";

    /// <summary>What the league service and the games service of this computer keep of the player.</summary>
    public const string LeagueService = "LeagueService";

    public const string GamesService = "GamesService";

    public const string PlayMoney = "PlayMoney";

    /// <summary>The last day that play money was paid for.</summary>
    public const string PlayMoneyDay = "PlayMoneyDay";

    /// <summary>Bought, and not handed over yet.</summary>
    public const string PaidGoods = "PaidGoods";

    /// <summary>Followed by the product.</summary>
    public const string StoreReceipt = "StoreReceipt_";

    /// <summary>A bet that has been paid for, value by value.</summary>
    public static readonly string[] SpinBet = ["raceId", "betGold", "isPlay", "betHorseNumber", "betChance", "betCash", "isStatSave", "isAdsWatch", "betPlace"];

    public const string ShowNarrativeScene = "ShowNarrativeScene";
    public const string IncomeNpcShowCount = "IncomeNpcShowCount";
    public const string TrackGuideShowCount = "TrackGuideShowCount";
    public const string PotentialClickShowCount = "PotentialClickShowCount";
    public const string RaceTargetStartClickHand = "RaceTargetStartClickHand";
    public const string RaceTargetRunClickHand = "RaceTargetRunClickHand";
    public const string GallopClickShowCount = "GallopClickShowCount";
    public const string SpinModeFirstClick = "SpinModeFirstClick";
    public const string SpinModeFirstStart = "SpinModeFirstStart";
    public const string SpinModeStart = "SpinModeStart";
    public const string SpinModeRace = "SpinModeFirstRace";
    public const string SpinChanceBetCount = "SpinChanceBetCount";
    public const string SpinCashBetCount = "SpinCashBetCount";
    public const string SpecialPackageFirstGoldCash = "SpecialPackageFirstGoldCash";
    public const string SpecialPackageFirstHorse01 = "SpecialPackageFirstHorse01";
    public const string SpecialPackageFirstHorse02 = "SpecialPackageFirstHorse02";
    /// <summary>The player knows that a chest waits for a free place.</summary>
    public const string ChestWaits = "ChestWaits";

    public const string OpenOptionWindowWithHightlightCloud = "OpenOptionWindowWithHightlightCloud";

    /// <summary>An eLanguage value; only there once the player has chosen one.</summary>
    public const string Language = "Language";

    public const string Bgm = "Bgm";
    public const string Sfx = "sfx";

    /// <summary>Percent, in the order of AudioGroup: effects, music, speech.</summary>
    public static readonly string[] Volumes = ["sfxVolume", "BgmVolume", "VoiceVolume"];

    public const string Vibration = "Vibration";
    public const string RaceCamera = "RaceCamera";
    public const string FullScreen = "FullScreen";
    public const string ShowATTScene = "ShowATTScene";
    public const string GraphicQuality = "GraphicQuality";

    private static readonly string[] s_ofPlayer = [PlayerName, LeagueService, GamesService, PlayMoney, PlayMoneyDay, PaidGoods, .. SpinBet];

    /// <summary>A text that belongs to the player, not to his computer: it goes with him wherever his farm goes.</summary>
    public static bool isOfPlayer(string key) => s_ofPlayer.Contains(key) || key.StartsWith(StoreReceipt, StringComparison.Ordinal);
}
