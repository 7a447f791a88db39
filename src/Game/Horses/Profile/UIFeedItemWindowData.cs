/*
 * Carries the uuid of the horse to be fed into the feed window.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIFeedItemWindowData : UIGameWindowData
{
    /// <summary>Who is hungry.</summary>
    public string horseUuid = "";
}
