using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A step in the middle of a race; the hooves are silent while the guide speaks.</summary>
public class UIRaceRunTutorial : UITutorial
{
    public override void createContent(SceneObject parent, int contentSiblingIndex)
    {
        base.createContent(parent, contentSiblingIndex);
        GameSoundHelper.getInstance().stopGallopSfx();
        UIScene.instance<UIRaceScene>()?.hideNews();
    }

    public override void restoreTutorialStatus()
    {
        base.restoreTutorialStatus();
        GameSoundHelper.getInstance().playGallopSfx();
    }
}
