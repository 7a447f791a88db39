using System.Collections;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Takes the photo of the finish: the player's horse alone, with its place, name and time. Then the race has its result.</summary>
public partial class UIRaceScreenShotWindow : UIGameWindow
{
    private const float Patience = 3f;

    /// <summary>Alpha a second.</summary>
    public float m_flashSpeed = 3f;

    private SceneObject m_myRanking = null!;
    private Label m_horseName = null!;
    private Label m_ranking = null!;
    private Label m_raceTime = null!;
    private SceneObject m_logo = null!;
    private Image m_flash = null!;
    private bool m_isDone;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        RaceHorseHelper.instance.setActiveOnlyMyHorse();
        GameMsgHelper.post(new SetHorseHudEnable(false));
        setMyRanking();
        // On the shared host: whatever happens to this window, the race must get to its result.
        CoroutineHelper.instance.StartRoutine(coTakePhoto());
    }

    /// <summary>There is nothing to go back to.</summary>
    public override void back()
    {
    }

    private void setMyRanking()
    {
        RaceHorseHelper race = RaceHorseHelper.instance;
        int index = race.getFinalRanking().FindIndex(entry => entry.horseNumber == race.myHorseNumber);
        bool isKnown = race.getMyHorse() is not null && index >= 0;
        m_myRanking.SetActive(isKnown);
        if (!isKnown)
            return;

        m_raceTime.Text = StringHelper.getRaceTime(race.getFinalRanking()[index].raceTime);
        m_ranking.Text = StringHelper.getBigRanking(index + 1);
        m_horseName.Text = race.getMyHorse()!.horseName;
    }

    private IEnumerator coTakePhoto()
    {
        // The runners that left must be gone from the picture.
        yield return null;
        Texture? photo = null;
        bool isTaken = false;
        screenCapture(texture =>
        {
            // Too late for this race: nobody else would give it back.
            if (m_isDone)
                texture?.Dispose();
            photo = texture;
            isTaken = true;
        });

        double latest = World.Current.Time.UnscaledElapsed + Patience;
        yield return Wait.Until(() => isTaken || World.Current.Time.UnscaledElapsed > latest);
        yield return flash();
        m_isDone = true;
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Result, photo));
    }

    private static void screenCapture(Action<Texture?> taken)
    {
        string path = GraphicHelper.getScreenShotFullPath(GameSettings.instance.app.screenShotFileName);
        CoroutineHelper.instance.StartRoutine(GraphicHelper.coCaptureScreenShot(path, taken));
    }

    private IEnumerator flash() => CoroutineHelper.coChangeValue(0f, 1f, m_flashSpeed, (alpha, _) =>
    {
        if (m_flash.IsAlive())
            m_flash.Color = Color.White.WithAlpha(alpha);
    });
}
