/*
 * Carries the two grounds and the horse's icon to UITrackGuideWindow.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UITrackGuideWindowData : UIGameWindowData
{
    public ePreferenceTrack myHorseTrack;
    public ePreferenceTrack stadiumTrack;
    public int myHorseIconId;
}
