using Fernhoof.Client;
using Fernhoof.Items;

namespace Fernhoof.Farm;

/// <summary>What it costs not to wait for a chest.</summary>
public static class ChestPrices
{
    extension(GameHelper)
    {
        /// <summary>Gems to have a box open now; 0 for a box that the player does not have.</summary>
        public static int getOpenBoxCash(string boxUuid)
        {
            var tables = GameTableHelper.instance;
            if (tables.getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting
                || ItemHelper.instance.findItemByUuid(boxUuid) is not { } box
                || tables.getRow<ItemBoxRow>(eTable.ItemBox, box.id) is not { } row)
            {
                return 0;
            }

            return GameCoolTimeHelper.getInstance()?.findCoolTime(boxUuid, (int)box.itemEvent) is { } timer
                ? SkipPrice.findForTimer(setting, timer)
                : SkipPrice.findForSecond(setting, row.openTime);
        }
    }
}
