/*
 * Carries a race id as plain data; it is 0 until set.
 */
namespace Fernhoof;

public class UIWatchRaceStartWindowData : UIGameWindowData
{
    public int raceId;
}
