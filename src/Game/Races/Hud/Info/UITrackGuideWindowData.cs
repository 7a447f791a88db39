namespace Fernhoof;

public class UITrackGuideWindowData : UIGameWindowData
{
    public ePreferenceTrack myHorseTrack;
    public ePreferenceTrack stadiumTrack;
    public int myHorseIconId;
}
