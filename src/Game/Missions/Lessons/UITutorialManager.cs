using System.Collections;
using Fernhoof.Client;
using Fernhoof.Rewards;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>
/// Leads a new player. A lesson is a chain of steps; each step lies on a part of some screen and reports here when that
/// part is shown. The step whose turn it is comes in front of a dark veil, with a guide who explains it. This lives as long
/// as the game, once a player has something left to learn.
/// </summary>
public partial class UITutorialManager : MonoSingleton<UITutorialManager>, IUISceneService, IBackKeyGuard
{
    private readonly Dictionary<int, TutorialObject> m_tutorialObjects = [];

    /// <summary>Where lessons go on that another one has interrupted.</summary>
    private readonly Dictionary<eTutorialType, int> m_interrupted = [];

    private int m_curId;
    private int m_endTutorialId;
    private eTutorialType m_tutorialStatus;
    private eTutorialType m_curTutorialType;
    private UIExTutorial? m_exResource;

    /// <summary>Where the guide and the way out stand.</summary>
    public enum eAnchor
    {
        LT,
        LB,
        RB,
        CT,
        RT,
    }

    /// <summary>Null where nobody is taught any more.</summary>
    public static UITutorialManager? orNull => isNullInstance() ? null : instance;

    /// <summary>Lessons that were seen to their last step, or left.</summary>
    public eTutorialType tutorialStatus
    {
        get => m_tutorialStatus;
        set => m_tutorialStatus = value;
    }

    /// <summary>The first lesson ended away from the farm; the gifts of the first day still wait.</summary>
    public bool isNeedOpenLoginRewardWindow { get; set; }

    public eTutorialId curId => (eTutorialId)m_curId;

    public static void create(eTutorialType tutorialStatus)
    {
        if (!isNullInstance() || GameResourceHelper.getInstance().instantateNotPool<UITutorialManager>((int)eResource.UITutorialManager) is not { } manager)
            return;

        manager.setActiveChilds(false);
        manager.tutorialStatus = tutorialStatus;
    }

    /// <summary>The game goes on from its start, perhaps on another farm: no lesson of the one before is left half done.</summary>
    public void startAgain(eTutorialType tutorialStatus)
    {
        destroyStep(m_curId);
        m_tutorialObjects.Clear();
        m_interrupted.Clear();
        (m_curId, m_curTutorialType, m_tutorialStatus) = (0, eTutorialType.None, tutorialStatus);
    }

    /// <summary>A new scene's interface is there.</summary>
    public void initialize() => setActiveBlock(false);

    void IUISceneService.initCanvas() => initialize();

    void IUISceneService.initScene()
    {
    }

    void IUISceneService.Dispose()
    {
    }

    public bool isComplete(eTutorialType types) => (m_tutorialStatus & types) == types;

    public bool isCurTutorialStatus(eTutorialType type) => type == m_curTutorialType;

    /// <summary>A step is shown: the back key would lead away from it. One that waits for its screen holds nobody.</summary>
    public bool isRunning() => m_tutorialObjects.ContainsKey(m_curId);

    public void onNext() => setNextId();

    public void SetTutorialEnable(bool isEnable) => Owner.SetActive(isEnable);

    public void setActiveBlock(bool isActive) => m_block.SetActive(isActive);

    public void setCurrentId(eTutorialId id)
    {
        m_curId = (int)id;
        checkCreateContent(m_curId);
    }

    public void addTutorialStatus(eTutorialType type) => m_tutorialStatus |= type;

    /// <summary>The lesson has been seen.</summary>
    public void end()
    {
        checkOpenLoginRewardWindow();
        addTutorialStatus(m_curTutorialType);
        m_curTutorialType = eTutorialType.None;
    }

    /// <summary>Begins a lesson, or goes on with it, unless it runs already.</summary>
    public void checkBegin(eTutorialType type)
    {
        if (type == m_curTutorialType)
            return;

        getTable().findStartEnd(type, out int start, out int end);
        SetTutorialEnable(true);
        GameServer.getInstance().requestCallback<S2C_BeginTutorial>(new C2S_BeginTutorial { tutorialType = type }, null);
        // Who let the jockey ride his first race sees the stable before he learns to ride; he isn't welcomed to the farm again.
        if (m_curTutorialType != eTutorialType.None)
            m_interrupted[m_curTutorialType] = m_curId;
        m_curTutorialType = type;
        m_endTutorialId = end;
        m_curId = m_interrupted.Remove(type, out int step) ? step : start;
        checkCreateContent(m_curId);
    }

    /// <summary>A step's part of the screen is shown; with isCurrent it is that step's turn at once.</summary>
    public void addTutorialObject(UITutorial? tutorial, bool isCurrent)
    {
        if (!assertTutorial(tutorial) || !m_tutorialObjects.TryAdd(tutorial!.id, new TutorialObject(tutorial)))
            return;

        if (isCurrent)
            m_curId = tutorial.id;
        checkCreateContent(tutorial.id);
    }

    /// <summary>A step's part of the screen is gone. Once the screen has settled, it goes back to its place.</summary>
    public void removeTutorialObject(UITutorial? tutorial)
    {
        if (!assertTutorial(tutorial) || !m_tutorialObjects.Remove(tutorial!.id))
            return;

        if (Owner.ActiveInHierarchy)
            StartRoutine(coRestoreTutorialStatus(tutorial));
    }

    /// <summary>The step is done; the next one is shown as soon as its part of the screen is there.</summary>
    public void setNextId()
    {
        int id = m_curId;
        if (getTable().getRow(id) is not { } row)
        {
            destroyStep(id);
            return;
        }

        destroyStep(id);
        if (row.nextId == 0)
        {
            destroyExResource();
            setComplete(row);
            return;
        }

        m_curId = row.nextId;
        checkCreateContent(m_curId);
    }

    private static TutorialTable getTable() => GameTableHelper.instance.getTable<TutorialTable>(eTable.Tutorial);

    private static bool assertTutorial(UITutorial? tutorial)
    {
        if (Logx.isActive)
            Logx.assert(tutorial is not null, "tutorial is null");
        return tutorial is not null;
    }

    private static void setComplete(TutorialRow row)
    {
        showCompleteString(row);
        FirebaseAnalytics.logEvent(row.completeAnalysticsId);
    }

    private static void showCompleteString(TutorialRow row)
    {
        if (row.completeType == eTutorialCompleteType.None || row.completeStringId == 0)
            return;

        string text = StringHelper.get(row.completeStringId);
        if (row.completeType == eTutorialCompleteType.ShowToast)
            GameUIHelper.getInstance().showToast(null, text, isPositive: true);
        else
            GameUIHelper.getInstance().openCenterMsgBox(StringHelper.get("system_tutorial_complete"), text, eResource.UIMsgBoxCommon, null);
    }

    private static IEnumerator coRestoreTutorialStatus(UITutorial tutorial)
    {
        yield return null;
        if (tutorial.IsAlive())
            tutorial.restoreTutorialStatus();
    }

    private void checkCreateContent(int id)
    {
        if (id == m_curId && m_tutorialObjects.TryGetValue(id, out TutorialObject? step) && step.tutorial.IsAlive())
            StartRoutine(coCreateContentWait(step.tutorial));
    }

    private IEnumerator coCreateContentWait(UITutorial tutorial)
    {
        if (tutorial.activeDelay > 0f)
        {
            // The lesson may be left meanwhile: that ends this routine, and must give the screen back.
            setActiveBlock(true);
            try
            {
                yield return Wait.RealSeconds(tutorial.activeDelay);
            }
            finally
            {
                setActiveBlock(false);
            }
        }

        // Its part of the screen may have gone meanwhile.
        if (tutorial.IsAlive() && tutorial.id == m_curId && isRunning())
            createContent(tutorial);
    }

    private void destroyStep(int id)
    {
        if (!m_tutorialObjects.TryGetValue(id, out TutorialObject? step))
            return;

        StopAllRoutines();
        if (step.tutorial.IsAlive())
        {
            step.tutorial.restoreTutorialStatus();
            step.tutorial.destroyCallback?.Invoke();
        }

        setActiveChilds(false);
        m_curId = 0;
        destroyExResource();
    }

    private void destroyExResource()
    {
        if (m_exResource.IsAlive())
            m_exResource.Owner.Destroy();
        m_exResource = null;
    }

    /// <summary>The gifts of the first day come after the first lesson, on the farm.</summary>
    private void checkOpenLoginRewardWindow()
    {
        if (!isCurTutorialStatus(eTutorialType.Farm))
            return;

        if (GameSceneHelper.getInstance().subScene == eScene.Farm && WorldScene.instance<IRaceWorld>() is null)
        {
            GameUIHelper.getInstance().openLoginRewardWindow(isQueue: true);
            GameUIHelper.getInstance().openCorvantaSteamWindow();
        }
        else
        {
            isNeedOpenLoginRewardWindow = true;
        }
    }

    private sealed record TutorialObject(UITutorial tutorial);
}
