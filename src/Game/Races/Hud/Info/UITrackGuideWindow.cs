/*
 * Fills the two cards with the pictures and names of the horse's favoured ground and the ground of
 * the race.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Explains a bad place: the horse likes other ground.</summary>
public partial class UITrackGuideWindow : UIGameWindow
{
    private MyHorse m_myHorse = null!;
    private Stadium m_stadium = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // The window must be opened with a UITrackGuideWindowData; the cast throws on any other
        // kind, before a picture is changed.
        var guide = (UITrackGuideWindowData)data;
        GameResourceHelper resources = GameResourceHelper.getInstance();
        m_myHorse.track.Sprite = resources.getSprite(guide.myHorseTrack);
        m_myHorse.icon.Sprite = resources.getSprite(guide.myHorseIconId);
        m_stadium.track.Sprite = resources.getSprite(guide.stadiumTrack);
        // The same enum value picks both the picture and the name, so the two can't disagree.
        m_myHorse.name.Text = StringHelper.get(guide.myHorseTrack);
        m_stadium.name.Text = StringHelper.get(guide.stadiumTrack);
    }

    private sealed record MyHorse(Image icon, Image track, Label name);

    private sealed record Stadium(Image track, Label name);
}
