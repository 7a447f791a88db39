using System.Collections;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The scene of every race: builds stadium, gate and runners from the set-up that it was loaded with.</summary>
public partial class RaceScene : GameScene, IGraphicScene, IRaceWorld
{
    private const int SnowTexture = 7294;
    private static readonly Color WetGround = Color.Hex(0xB4B4AC);
    private static readonly Color HeavyGround = Color.Hex(0xDAD3C4);

    /// <summary>The set-up, when the scene was not loaded with it.</summary>
    public RaceSceneData? m_data;

    private SceneObject? m_horsesPosition;
    private Stadium m_stadium = null!;
    private ModelRenderer? m_trackMat;
    private FinishLights? m_finishLights;
    private RaceResultPosition? m_resultPosition;
    private bool m_isLeft;

    public RaceSceneData data => m_data!;

    public bool isLeague => RaceCourse.isLeague;

    public int raceId => data.raceId;

    public int horseCount => RaceHorseHelper.instance.horseCount;

    public int realTrackLength => m_stadium.realTrackLength;

    public GateManager? Gate { get; private set; }

    /// <summary>The runners move.</summary>
    public bool isRun { get; set; }

    /// <summary>Where the fireworks rise.</summary>
    public SceneObject? goalFireCrackerDummy { get; private set; }

    public PostVolume? volume { get; private set; }

    /// <summary>Where a race begins.</summary>
    protected virtual eRaceCase firstCase => eRaceCase.CutScene;

    // The interface joins the scene a few frames later, and the first phase already speaks to it.
    private bool isLoading => data.sceneName_Add.Length > 0 && !SceneHelper.isNullInstance()
        && ReferenceEquals(SceneHelper.instance.loadData, data) && !SceneHelper.instance.isLoaded;

    public override void initialize()
    {
        base.initialize();
        m_data ??= (RaceSceneData)SceneHelper.instance.loadData;
        volume = World.FindComponent<PostVolume>();
        GameHelper.setVolumeGraphicQuality(volume);
        HorseSceneSetParam();

        m_stadium = GameResourceHelper.spawn<Stadium>(eResource.Stadium)!;
        m_stadium.Owner.SetParent(Owner, keepWorld: false);
        m_stadium.Transform.ResetLocal();
        m_stadium.initialize(data.trackLength, data.realTrackLength);
        RaceHorseHelper.instance.initialize(m_horsesPosition ?? Owner, m_stadium, data);
        dress();

        if (isLoading)
            StartRoutine(coBegin());
        else
            initStateMachine<RaceStateMachine>((int)firstCase);
    }

    /// <summary>
    /// A race only goes on, and not once it is left: what asks for a phase that is over comes too late, such as a second end
    /// of the opening.
    /// </summary>
    public override void setStateMachineCase(int key, params object?[]? args)
    {
        if (!m_isLeft && key > getCurState())
            base.setStateMachineCase(key, args);
    }

    public override void Dispose(bool disposing)
    {
        // It stands for a moment yet, and would be heard on the farm.
        m_isLeft = true;
        isRun = false;
        if (disposing && !RaceHorseHelper.isNullInstance())
            RaceHorseHelper.instance.Dispose();
        if (disposing && !LocalServer.isNullInstance())
            LocalServer.instance.saveUsedDBs();
        base.Dispose(disposing);
    }

    /// <summary>What is only there to be seen.</summary>
    protected virtual void dress()
    {
        if (GameResourceHelper.getInstance().instantateNotPool<GateManager>((int)eResource.StartGate) is { } gate)
        {
            Gate = gate;
            gate.Owner.SetParent(Owner, keepWorld: false);
            gate.Transform.ResetLocal();
            SceneObject start = RaceHorseHelper.instance.getStartPosition();
            gate.Transform.LocalPosition = start.Transform.Position;
            gate.Transform.LocalRotation = start.Transform.LocalRotation;
        }

        UpdateTextureTrack();
        reportSpin();
    }

    private IEnumerator coBegin()
    {
        while (isLoading)
            yield return null;
        initStateMachine<RaceStateMachine>((int)firstCase);
    }

    private void HorseSceneSetParam()
    {
        m_horsesPosition = Owner.FindDescendant("Horses");
        m_trackMat = Owner.FindDescendant("TrackN002")?.GetComponent<ModelRenderer>();
        m_finishLights = Owner.FindDescendant("FinishLights")?.GetComponent<FinishLights>();
        goalFireCrackerDummy = Owner.FindDescendant("GoalFirecrackerDummy");
        m_resultPosition = Owner.FindDescendant("RaceResultPosition")?.GetComponent<RaceResultPosition>();
    }

    /// <summary>The ground of this race: turf, sand or all-weather, with what the sky let fall on it.</summary>
    private void UpdateTextureTrack()
    {
        GameTableHelper tables = GameTableHelper.instance;
        (int texture, ePreferenceTrack ground) = data.raceMode == eRaceMode.Spin
            ? tables.getRow<SpinRaceRow>(eTable.SpinRaceTable, raceId) is { } spin ? (spin.resourceId, spin.trackType) : default
            : tables.getRow<RaceRow>(eTable.Race, raceId) is { } race ? (race.resourceId, race.trackType) : default;
        if (texture == 0)
            return;

        World.FindComponent<HoofDust>()?.setGround(ground, data.weatherStatus);
        if (m_trackMat is not { Materials.Count: > 0 } track)
            return;

        bool isSnowing = data.weatherStatus == eWeatherStatus.Snow;
        Material surface = track.Materials[0].Clone();
        surface.Texture = GameResourceHelper.getInstance().getMaterial<Texture>(isSnowing ? SnowTexture : texture);
        if (data.weatherStatus == eWeatherStatus.Rain)
        {
            surface.Color = WetGround;
            surface.Shine = 0.35f;
        }
        else if (data.trackStatus == eTrackStatus.Bad)
        {
            surface.Color = HeavyGround;
        }

        track.Materials[0] = surface;
    }

    private void reportSpin()
    {
        if (data.raceMode != eRaceMode.Spin)
            return;

        PlayerPrefsHelper store = PlayerPrefsHelper.instance;
        FirebaseAnalytics.logEvent(eAnalystics.SpinMode_start);
        if (!store.getBool("SpinModeFirstStart"))
        {
            store.setBool("SpinModeFirstStart", true);
            FirebaseAnalytics.logEvent(eAnalystics.SpinMode_firststart);
        }

        if (store.getInt("SpinCashBetCount") <= 0)
            FirebaseAnalytics.logIdEvent(eAnalystics.SpinMode_spincount_Id, store.getInt("SpinChanceBetCount"));
        else
            FirebaseAnalytics.logEvent(eAnalystics.SpinMode_spincash);
        store.setInt("SpinCashBetCount", 0);
        store.setInt("SpinChanceBetCount", 0);
    }
}
