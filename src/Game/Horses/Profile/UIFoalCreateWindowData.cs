/*
 * Tells the foal window which foal to show, and in which profile mode.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIFoalCreateWindowData : UIGameWindowData
{
    public string horseUuid = "";
    public eProfileMode profileMode;
    public eProfileMode checkMode;
}
