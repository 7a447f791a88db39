using System.Numerics;

namespace Fernhoof.Base;

/// <summary>The tuning of the game that is not in its tables.</summary>
public class GameSettings : BaseGameSettings
{
    private static GameSettings? m_instance;

    [Serialized] private Pool m_pool = new();
    [Serialized] private RadialGainItemEvent m_radialGainItemEvent = new();
    [Serialized] private BezierGainItemEvent m_bezierGainItemEvent = new();
    [Serialized] private PartTimeJob m_partTimeJob = new();
    [Serialized] private Race m_race = new();
    [Serialized] private Farm m_farm = new();
    [Serialized] private UI m_ui = new();
    [Serialized] private Sound m_sound = new();
    [Serialized] private Social m_social = new();
    [Serialized] private SeasonPass m_seasonPass = new();

    public static GameSettings instance => m_instance ??= SettingsAsset.load<GameSettings>("Settings/GameSettings");

    public Pool pool => m_pool;
    public RadialGainItemEvent radialGainItemEvent => m_radialGainItemEvent;
    public BezierGainItemEvent bezierGainItemEvent => m_bezierGainItemEvent;
    public PartTimeJob partTimeJob => m_partTimeJob;
    public Race race => m_race;
    public Farm farm => m_farm;
    public UI ui => m_ui;
    public Sound sound => m_sound;
    public Social social => m_social;
    public SeasonPass seasonPass => m_seasonPass;

    /// <summary>Objects that are kept ready.</summary>
    public class Pool
    {
        public List<Data> datas = [];

        public class Data
        {
            public eResource resourceId;
            public CreatePoolData data = new();
        }
    }

    /// <summary>Gained things that burst out in a circle and then fly to their counter.</summary>
    public class RadialGainItemEvent
    {
        public float speed = 10;
        public int eventCount = 10;
        public Vector2 runDelay = new(0.1f, 0.3f);
        public float radialLength = 1;
        public Vector3 radialAxis = new(0, 0, -1);
        public float radialSmoothTime = 0.1f;
        public float radialMoveEndWait = 0.5f;
    }

    /// <summary>Gained things that fly to their counter in a curve.</summary>
    public class BezierGainItemEvent
    {
        public float speed = 10;
        public int eventCount = 10;
        public Vector2 runDelay = new(0.1f, 0.3f);
        public int randAngle = 1;
        public Vector2 centerCurveScale = new(0, 5);
        public Vector2 centerPositionRate = new(0.4f, 0.6f);
    }

    public class PartTimeJob
    {
        public DirtyHorseHoof dirtyHorseHoof = new();
        public NewHorseShoe newHorseShoe = new();
        public Tools tools = new();

        public class DirtyHorseHoof
        {
            public float totalScratchValue = 1;
            public float soilDropSpeed = 5;
            public float soilDropLength = 10;
        }

        public class NewHorseShoe
        {
            public float snapSpeed = 10;
        }

        public class Tools
        {
            public float moveSpeed = 10;
        }
    }

    public class Race
    {
        public float aiHorseStartSpeedRate = 0.8f;
        public float gallopSpaceDecelerationTime = 1;
        public int gallopGaugeCellCount = 10;
        public float gallopUseDelay = 1;
        public float normalToLastGallopRate = 0.5f;
        public OddsFormula oddsFormula = new();
        public float timeFromGoalToResult = 2;
        public RaceValue raceValue = new();
        public EnduranceRate enduranceRate = new();
        public StaminaRate staminaRate = new();
        public float photoGenicTime = 0.3f;
        public float statminaSpeedDown = 0.95f;
        public float balanceAcvantage = 0.25f;
        public float balanceAcvantageLength = 50;
        public float injuryRate = 0.2f;
        public float injuryStamina = 0.1f;

        /// <summary>Weights of the stats in the odds.</summary>
        public class OddsFormula
        {
            public float speedPercentage;
            public float gallopPercentage;
            public float accelerationPercentage;
            public float endurancePercentage;
            public float balancePercentage;
        }

        /// <summary>How stats become speed.</summary>
        public class RaceValue
        {
            public float speedSeed;
            public float speedRate;
            public float speedAverageRate;
            public float speedAccelRate;
            public float speedOffsetRate;
            public float speedStatRate;
            public float accelStatRate;
            public float EndEnduranceStatRate;
            public float FurlongEnduranceStatRate;
            public float enduranceRate;
            public float timeRate;
            public float minStart;
            public float maxStart;
            public float gaugeAddTime;
        }

        public class EnduranceRate
        {
            /// <summary>One for each section of the track.</summary>
            public float[] rate = [];
        }

        public class StaminaRate
        {
            /// <summary>One for each section of the track.</summary>
            public float[] rate = [];
        }
    }

    public class Farm
    {
        /// <summary>A horse in this condition or a worse one is pointed out before a race.</summary>
        public float showConditionToastNoticeBound = 95;

        /// <summary>How likely each stat gains a point when a horse is rolled, in the order of <see cref="eTraining"/>.</summary>
        public List<int> calcStatProbabilities = [];
    }

    public class UI
    {
        public UIColor color = new();
        public eHorseGrade maxShowPotentialGuideHorseGrade = eHorseGrade.S;

        public Color getCurrencyColor(eCurrency currency) => currency switch
        {
            eCurrency.Gold => Color.Parse(color.gold),
            eCurrency.Gem => Color.Parse(color.gem),
            _ => Color.White,
        };

        /// <summary>HTML colours.</summary>
        public class UIColor
        {
            public string gold = "white";
            public string gem = "white";
        }
    }

    public class Sound
    {
        public int horseIdle01PlayTimes = 3;
        public int maxPlayingIdle01Count = 2;
    }

    /// <summary>Texts for devices whose copy of the game is kept by their maker.</summary>
    public class Social
    {
        public string icloudPlayedTime = "";
        public string iosRestoreAllData = "";
    }

    public class SeasonPass
    {
        /// <summary>The end of a season is pointed out from this many days before.</summary>
        public int showCoolTimeDay = 4;
    }
}
