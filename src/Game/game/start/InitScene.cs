namespace Fernhoof;

/// <summary>The first scene. It starts the game's services and then chooses where the player goes.</summary>
public partial class InitScene : GameScene
{
    public LocalePlugin m_localePlugin = null!;

    public override void initialize()
    {
        base.initialize();
        createInitializeApp();
    }

    public void createInitializeApp()
    {
        var owner = new SceneObject("InitializeApp");
        var start = owner.AddComponent<InitializeApp>();
        owner.SetParent(Owner, keepWorld: false);
        start.initialize(this);
    }

    public void initializeLocalePlugin(Action callback) => m_localePlugin.initialize(DebugSettings.instance.language, callback);

    public void loadNextScene() => selectLoadScene();

    public void selectLoadScene()
    {
        if (LocalServer.instance.request<S2C_GetHorseCount>(new C2S_GetHorseCount()) is not { isSuccess: true } answer)
            askAgain(selectLoadScene);
        else if (answer.horseCount == 0)
            beginNewGame();
        else if (PlayerPrefsHelper.instance.hasKey(PlayerPrefsKey.ShowNarrativeScene))
            GameSceneHelper.getInstance().loadStartScene(isStartApp: true);
        else
            GameSceneHelper.getInstance().loadNarrativeScene();
    }

    /// <summary>A farm that could not be read is no reason to begin a new one unasked.</summary>
    private void beginNewGame()
    {
        if (!SaveNotices.isFarmLost)
        {
            requestFirstBorn();
            return;
        }

        GameUIHelper.getInstance().openOkCancelMsgBox(
            StringHelper.get("common_information"),
            StringHelper.get("save_lost"),
            eResource.UIMsgBoxCommon,
            () =>
            {
                SaveNotices.isFarmLost = false;
                requestFirstBorn();
            },
            World.Quit);
    }

    private void requestFirstBorn()
    {
        if (LocalServer.instance.request<S2C_FirstBorn>(new C2S_FirstBorn()) is { isSuccess: true })
            GameSceneHelper.getInstance().loadNarrativeScene();
        else
            askAgain(requestFirstBorn);
    }

    /// <summary>The server has told what is wrong. Without this the player would look at a dead screen.</summary>
    private void askAgain(Action tryAgain) => GameUIHelper.getInstance().openOkCancelMsgBox(
        StringHelper.get("common_information"), StringHelper.get("start_again"), eResource.UIMsgBoxCommon, tryAgain, World.Quit);
}
