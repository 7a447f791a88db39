/*
 * Tells the feeding window which horse to show and feed.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

public class UIFeedItemWindowData : UIGameWindowData
{
    /// <summary>Who is hungry.</summary>
    public string horseUuid = "";
}
