using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>What a foal may become, on its card. It leads to all that helps it grow.</summary>
public class UIFoalRoomScrollItemGrowth : UIGrowthGradePanel
{
    public void onGrowth() => openGrowthWindow();

    public void openGrowthWindow() => GameUIHelper.getInstance()
        .getWindow<UIHorseRoomWindow>(nameof(eResource.UIHorseRoomWindow))?.openGrowthWindow(horseUuid, refresh);

    private void refresh()
    {
        if (this.IsAlive())
            initialize(ItemHelper.instance.findSelectHorseByUuid(horseUuid), runPoundingScaleEffect: false);
    }
}
