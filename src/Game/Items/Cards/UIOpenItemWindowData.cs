/*
 * Carries the card that UIOpenItemWindow loads; a default one until set.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Items;

public class UIOpenItemWindowData : UIGameWindowData
{
    public UICard.Data cardData = new();
}
