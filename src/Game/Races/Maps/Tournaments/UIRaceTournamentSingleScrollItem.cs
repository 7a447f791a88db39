/*
 * Shows one country as a tile, and opens the list of its races when it is pressed. build makes the
 * tile with an empty name and picture, and initialize fills them later from the country's row. The
 * id that initialize stores is what onClick hands to the window.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A country, which leads to the list of its races.</summary>
public class UIRaceTournamentSingleScrollItem : UIRaceTournamentScrollItem
{
    private Image m_preview = null!;
    private Label m_name = null!;

    /// <summary>Covers a country that asks for a level. None does.</summary>
    private SceneObject m_lock = null!;

    private Label m_needUserLevel = null!;
    private int m_tournamantId;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data country)
            return;

        // Stored before the row is looked up, so a press asks for this country even when the table
        // has no row for it and the name and picture stay empty.
        m_tournamantId = country.tournamentId;
        if (GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, m_tournamantId) is { } row)
        {
            setName(row.nameId);
            setPreview(row.mapSpriteId);
        }

        setLock();
    }

    public void setName(int nameId) => m_name.Text = StringHelper.get(nameId);

    public void setPreview(int spriteId) => m_preview.Sprite = GameResourceHelper.getInstance().getSprite(spriteId);

    public void setLock() => m_lock.SetActive(false);

    public override void onClick() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceTrackLengthWindowData
    {
        resourceId = eResource.UIRaceTrackLengthWindow,
        isInactiveCurrent = false,
        tournamentId = m_tournamantId,
    });

    internal static SceneObject build()
    {
        var item = new UIRaceTournamentSingleScrollItem();
        item.m_needUserLevel = Ui.label("Level", RectTransform.BottomBar(36f, 10f, 10f, 30f), "", 19f, Color.White);
        item.m_lock = Ui.box("Lock", RectTransform.Fill(), Theme.Place,
            Ui.icon("Icon", RectTransform.At(Anchor.Center, 0f, 14f, 64f, 64f), "icon_lock"), item.m_needUserLevel).Owner;
        item.m_preview = Ui.icon("Picture", RectTransform.Fill(26f, 8f, 26f, 46f), null);
        // The lock goes in last, after the picture and the name, because it has to lie over both.
        Box tile = buildTile("Country", item.m_preview, item.m_name = buildCaption(""), item.m_lock);
        tile.Owner.Add(item);
        // The tile is wired before it knows its country. That works because onClick reads
        // m_tournamantId only at the press, when initialize has set it.
        Ui.pressable(tile, item.onClick);
        return tile.Owner;
    }

    public sealed class Data : BaseData
    {
        public int tournamentId;
        public int userLevel;
    }
}
