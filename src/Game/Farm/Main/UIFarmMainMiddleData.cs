/*
 * Window data that names one horse by its uuid.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public class UIFarmMainMiddleData : UIGameWindowData
{
    public string horseUuid = "";
}
