using System.Collections;
using System.Globalization;

namespace Fernhoof.Races;

/// <summary>The loading screen of a race. At the end a sheet with the wish for luck covers it for a moment.</summary>
public partial class UIRaceSceneLoader : UISceneLoader
{
    private const float PaperTime = 2f;

    private SceneObject m_paper = null!;
    private SceneObject m_cloth = null!;
    private Label m_horseNumberText = null!;

    /// <summary>The number that the player's horse runs with.</summary>
    public void initialize(int horseNumber)
    {
        m_horseNumberText.Text = horseNumber.ToString(CultureInfo.InvariantCulture);
        m_cloth.SetActive(true);
    }

    public override void fadeIn() => StartRoutine(coFadeIn());

    protected override void OnStart()
    {
        base.OnStart();
        m_paper.SetActive(false);
    }

    private IEnumerator coFadeIn()
    {
        if (!SceneHelper.isNullInstance() && SceneHelper.instance.loadData is RaceSceneData { myHorseNumber: > 0 } race)
            initialize(race.myHorseNumber);
        m_paper.SetActive(true);
        m_cloth.Animate().Unscaled().Run(share => m_cloth.Transform.LocalScale = new(0.4f + (0.6f * share)), 0.45f, Ease.BackOut);
        yield return Wait.RealSeconds(PaperTime);
        base.fadeIn();
    }
}
