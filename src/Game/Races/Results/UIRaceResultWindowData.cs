using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceResultWindowData : UIGameWindowData
{
    /// <summary>The photo of the finish; the window that gets it disposes it. Null when none was taken.</summary>
    public Texture? screenShot;
}
