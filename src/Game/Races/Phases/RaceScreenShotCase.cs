using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The photo of the finish: its window takes it and sends the race on to its result.</summary>
public class RaceScreenShotCase : RaceCase
{
    public override void begin(object?[]? args)
    {
        base.begin(args);
        if (!UIHelper.isNullInstance())
        {
            // Options opened in this very frame would hold the time still below the photo, where nobody can close them.
            UIHelper.instance.closeAllWindow();
            GameUIHelper.getInstance().openGameWindow<UIWindow>(
                new UIGameWindowData { resourceId = eResource.UIRaceScreenShotWindow });
        }
    }
}
