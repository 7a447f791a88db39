namespace MurvexHelper;

/// <summary>Names under which flags, counters and options are stored. Saved games hold them: never change a value.</summary>
public static class PlayerPrefsKey
{
    /// <summary>The player may have chosen another name than the one of his account.</summary>
    public const string PlayerName = "PlayerName";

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
}
