using Engine.Timeline;

namespace Fernhoof;

/// <summary>Tells how the player came to the farm. The way on leads to the start scene, once, skipped or not.</summary>
public class UINarrativeScene : UIGameScene
{
    internal TimelinePlayer m_story = null!;
    internal Label m_caption = null!;

    public override void initialize()
    {
        base.initialize();
        PlayerPrefsHelper.instance.setBool(PlayerPrefsKey.ShowNarrativeScene, true);
        m_story.Play(onEndAnimation);
    }

    public void onSkip() => m_story.Stop();

    public override void back() => onSkip();

    public void say(string code) => m_caption.Text = code.Length == 0 ? "" : StringHelper.get(code);

    private void onEndAnimation()
    {
        // When the game is closed in the middle of the story, nothing follows.
        if (m_story.IsAlive())
            GameSceneHelper.getInstance().loadStartScene(isStartApp: true);
    }
}
