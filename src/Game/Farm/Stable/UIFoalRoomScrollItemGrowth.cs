using Fernhoof.Breeding;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>What a foal may become, on its card. It leads to all that helps it grow.</summary>
public class UIFoalRoomScrollItemGrowth : UIGrowthGradePanel
{
    public void onGrowth() => GameUIHelper.getInstance()
        .getWindow<UIHorseRoomWindow>(nameof(eResource.UIHorseRoomWindow))?.openGrowthWindow(horseUuid);
}
