using Fernhoof.Widgets;

namespace Fernhoof.Missions;

public class UIMissionWindowData : UIGameWindowData
{
    /// <summary>The mission to show first; 0 for none.</summary>
    public int missionId;
}
