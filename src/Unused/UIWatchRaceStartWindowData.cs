/*
 * Carries the race's id to UIWatchRaceStartWindow, which looks it up.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UIWatchRaceStartWindowData : UIGameWindowData
{
    public int raceId;
}
