/*
 * Fills the list with one row for each house in s_houses, in that order, and passes the player's
 * level on to each. Running it again with a new level refreshes the rows.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>The farm's houses with their levels.</summary>
public class UIPlayerInfoScrollView : UIScrollView
{
    private static readonly eFarmHouse[] s_houses = [eFarmHouse.Ground, eFarmHouse.HorseHouse, eFarmHouse.Trainning, eFarmHouse.FoalHouse];

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data player)
            return;

        // Makes the rows first, so that getItem finds one for each index.
        setCapacity<UIPlayerInfoScrollItem>(s_houses.Length, itemPrefabIndex: 0);
        for (int i = 0; i < s_houses.Length; i++)
            getItem(i)!.initialize(this, new UIPlayerInfoScrollItem.Data { userLevel = player.userLevel, buildingType = s_houses[i] }, i);
    }

    public sealed class Data : BaseData
    {
        public int userLevel;
    }
}
