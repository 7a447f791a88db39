/*
 * Makes a fixed tile for races against other players. Its picture and caption are set in build and
 * it reads no data, and a press only opens a notice that these races are still to come.
 */
namespace Fernhoof;

/// <summary>Races against other players, which are still to come.</summary>
public class UIRaceTournamentPvpScrollItem : UIRaceTournamentScrollItem
{
    public override void onClick() =>
        GameUIHelper.getInstance().openCenterMsgBox(StringHelper.get("common_notice"), StringHelper.get("tournament_pvp_soon"), eResource.UIMsgBoxCommon, null);

    internal static SceneObject build()
    {
        var item = new UIRaceTournamentPvpScrollItem();
        Box tile = buildTile("Pvp", Ui.icon("Picture", RectTransform.Fill(44f, 18f, 44f, 52f), "icon_league_1"), buildCaption(StringHelper.get("tournament_pvp")));
        tile.Style = Theme.CardChosen;
        tile.Owner.Add(item);
        Ui.pressable(tile, item.onClick);
        return tile.Owner;
    }
}
