using Fernhoof.Client;
using Fernhoof.Home;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>What the player must hear about the saved farm.</summary>
public class SaveNotices : MonoSingleton<SaveNotices>
{
    private readonly PreferenceStore m_store = PreferenceStore.Current;
    private UIMsgBox? m_failure;
    private UIMsgBox? m_question;

    /// <summary>The player has dismissed the notice, and saving has not worked since.</summary>
    private bool m_isFailureKnown;

    private bool isFailureNew => m_store.IsFailing && !m_isFailureKnown;

    /// <summary>
    /// The player has come to the end of something: to the farm itself, or to what a race has brought. Elsewhere a box would
    /// stop a race, or be gone with its scene before it is read.
    /// </summary>
    private static bool isAtRest =>
        UIHelper.instance.windowHelper.getCurrentWindow() is (UIFarmMainMiddle { isPhotoMode: false } or UIRaceResult2Window)
        && AndroidBackButton.instance.isFree;

    /// <summary>Shows what went wrong while the farm was loaded, then calls back.</summary>
    public void tell(Action done)
    {
        World.ClosingAsked = askBeforeLoss;
        if (m_store.Problems.Contains(StorageProblem.PreviousCopyUsed) && !m_store.Problems.Contains(StorageProblem.StartedNew) && !SavedFarm.isLost)
            GameUIHelper.getInstance().openCenterMsgBoxFromCode("common_information", "save_previous", eResource.UIMsgBoxCommon, tellFailing);
        else
            tellFailing();

        void tellFailing()
        {
            if (isFailureNew)
                tellFailure(done);
            else
                done();
        }
    }

    /// <summary>Says that the farm could not be saved.</summary>
    /// <param name="dismissed">When the player has read it.</param>
    /// <param name="parent">What the box must lie over; null for the windows of the game.</param>
    public void tellFailure(Action? dismissed = null, SceneObject? parent = null) =>
        m_failure = GameUIHelper.getInstance().openMsgBoxWithData(new UIMsgBoxData
        {
            name = nameof(UIMsgBox),
            resPath = GameUIHelper.getPath(eResource.UIMsgBoxCommon),
            title = StringHelper.get("common_information"),
            body = StringHelper.get("save_failed"),
            isInactiveCurrent = false,
            isMsgBox = true,
            parent = parent,
            okCallback = () =>
            {
                m_isFailureKnown = true;
                dismissed?.Invoke();
            },
        });

    protected override void OnEnabled() => m_store.ProblemFound += listen;

    protected override void OnDisabled() => m_store.ProblemFound -= listen;

    protected override void OnUpdate()
    {
        // One more try: there may be room again.
        if (isFailureNew && !m_failure.IsAlive() && isAtRest && !LocalServer.instance.saveUsedDBs())
            tellFailure();
    }

    private void listen(StorageProblem problem)
    {
        if (problem == StorageProblem.SaveFailed)
            m_isFailureKnown = false;
    }

    /// <summary>Who closes the window twice means it, and gets out of a game that can't ask.</summary>
    private bool askBeforeLoss()
    {
        if (m_question.IsAlive() || LocalServer.instance.saveUsedDBs())
            return false;

        m_question = GameUIHelper.getInstance().openQuitMsgBox();
        return m_question.IsAlive();
    }
}
