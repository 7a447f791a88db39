using Engine.Timeline;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Tells how the player came to the farm. The way on leads to the start scene, once, skipped or not.</summary>
public class UINarrativeScene : UIGameScene
{
    internal readonly UINarrative m_narrative = new();
    internal TimelinePlayer m_story = null!;
    internal Label m_caption = null!;

    public override void initialize()
    {
        base.initialize();
        PlayerPrefsHelper.instance.setBool(PlayerPrefsKey.ShowNarrativeScene, true);
        m_story.Play(m_narrative.onEndAnimationEvent);
    }

    public void onSkip() => m_story.Stop();

    public override void back() => onSkip();

    public void say(string code) => m_caption.Text = code.Length == 0 ? "" : StringHelper.get(code);

    public void onEndAnimation()
    {
        // When the game is closed in the middle of the story, nothing follows.
        if (!m_story.IsAlive())
            return;

        bool isSeenAgain = SceneHelper.instance.loadData is StartSceneLoadData { isStartApp: false };
        GameSceneHelper.getInstance().loadStartScene(isStartApp: !isSeenAgain);
    }
}
