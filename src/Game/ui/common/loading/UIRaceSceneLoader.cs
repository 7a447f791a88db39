using System.Collections;

namespace Fernhoof;

/// <summary>The loading screen of a race. At the end a sheet with the wish for luck covers it for a moment.</summary>
public partial class UIRaceSceneLoader : UISceneLoader
{
    private const float PaperTime = 2f;

    private SceneObject m_paper = null!;

    public override void fadeIn() => StartRoutine(coFadeIn());

    protected override void OnStart()
    {
        base.OnStart();
        m_paper.SetActive(false);
    }

    private IEnumerator coFadeIn()
    {
        m_paper.SetActive(true);
        yield return Wait.RealSeconds(PaperTime);
        base.fadeIn();
    }
}
