/*
 * Carries the uuid by which UIHorseEventIcon finds its horse.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Care;

public class UIHorseEventIconData : UIHudData
{
    public string horseUuid = "";
}
