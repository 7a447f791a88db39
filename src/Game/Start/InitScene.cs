using Fernhoof.Horses;
using Fernhoof.Jobs;
using Fernhoof.Player;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>The first scene. It starts the game's services and then chooses where the player goes.</summary>
public partial class InitScene : GameScene
{
    public bool m_isCheckPermission = true;
    public LocalePlugin m_localePlugin = null!;

    public IPerformanceTuner tuner { get; set; } = new NoPerformanceTuner();

    public bool isCheckPermission => m_isCheckPermission;

    public override void initialize()
    {
        base.initialize();
        startTuner();
        createInitializeApp();
    }

    public void createInitializeApp()
    {
        var owner = new SceneObject("InitializeApp");
        var start = owner.AddComponent<InitializeApp>();
        owner.SetParent(Owner, keepWorld: false);
        start.initialize(this);
    }

    public void initializeLocalePlugin(Action callback) => m_localePlugin.initialize(callback);

    public void loadNextScene() => selectLoadScene();

    public void selectLoadScene()
    {
        if (requestGetHorseCount() is not { } horseCount)
            askAgain(selectLoadScene);
        else if (horseCount == 0)
            beginNewGame();
        else if (PlayerPrefsHelper.instance.hasKey(PlayerPrefsKey.ShowNarrativeScene))
            GameSceneHelper.getInstance().loadStartScene(isStartApp: true);
        else
            GameSceneHelper.getInstance().loadNarrativeScene();
    }

    /// <summary>Null when the server can't tell: that is no reason to begin a new game.</summary>
    public int? requestGetHorseCount() =>
        LocalServer.instance.request<S2C_GetHorseCount>(new C2S_GetHorseCount()) is { isSuccess: true } answer ? answer.horseCount : null;

    public void requestFirstBorn()
    {
        if (LocalServer.instance.request<S2C_FirstBorn>(new C2S_FirstBorn()) is { isSuccess: true })
            GameSceneHelper.getInstance().loadNarrativeScene();
        else
            askAgain(requestFirstBorn);
    }

    /// <summary>What the player owns is known.</summary>
    public void requestSetInventory() => selectLoadScene();

    /// <summary>Begins with the naming of a foal.</summary>
    public void loadStallScene(string matingHorseUuid) => GameSceneHelper.getInstance().loadStallScene(matingHorseUuid, eStallCase.FoalNaming);

    /// <summary>A farm that could not be read is no reason to begin a new one unasked.</summary>
    private void beginNewGame()
    {
        if (!SavedFarm.isLost)
        {
            requestFirstBorn();
            return;
        }

        GameUIHelper.getInstance().openStartMsgBox("save_lost", "save_lost_new", () =>
        {
            SavedFarm.giveUp();
            requestFirstBorn();
        }, "label_quit", World.Quit);
    }

    private void startTuner()
    {
        Log.Trace($"Android Performance Tuner started with code: {tuner.start()}");
        tuner.telemetryUploaded += static name => Log.Trace($"Telemetry uploaded with request name: {name}");
    }

    /// <summary>The server has told what is wrong. Without this the player would look at a dead screen.</summary>
    private void askAgain(Action tryAgain) =>
        GameUIHelper.getInstance().openStartMsgBox("start_again", "start_again_yes", tryAgain, "label_quit", World.Quit);
}
