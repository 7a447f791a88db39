/*
 * Adds a horse's uuid, empty until set, to the window data.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Home;

public class UIFarmMainMiddleData : UIGameWindowData
{
    public string horseUuid = "";
}
