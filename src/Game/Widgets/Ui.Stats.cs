using Fernhoof.Horses;
using Fernhoof.Training;

namespace Fernhoof.Widgets;

public static partial class Ui
{
    /// <summary>The icon and the colour that stand for an ability everywhere.</summary>
    public static (string icon, Color color) statLook(eTraining stat) => s_stats[Array.IndexOf(HorseStats.All, stat)];
}
