/*
 * Builds the two halves of a continent on the map: the land picture and the sign that is touched.
 * The sign holds an open and a closed box in the same place, and initWorld later shows one of
 * them. The window calls buildLand first and passes its component to build, so that the sign can
 * uncover the land.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceWorldScrollItem
{
    private static readonly BoxStyle s_closed = new()
    {
        Radius = 100f, Top = Color.Hex(0xB4BEDC), Bottom = Color.Hex(0x8E9AC2), Border = Color.White, BorderWidth = 3f,
        Shadow = Color.Hex(0x1A2350, 0.35f), ShadowSize = 8f, ShadowDrop = 4f,
    };

    /// <summary>The sign of a continent, which is touched.</summary>
    internal static UIRaceWorldScrollItem build(eContinental continent, RectTransform rect, UIRaceWorldMapScrollItem land, CanvasGroup? fromLine)
    {
        var item = new UIRaceWorldScrollItem { m_eContinental = continent, m_land = land, m_fromLine = fromLine };
        // Last and past share the left end of the open box; setOpen shows last on the continent
        // reached and past on those before it.
        Image last = Ui.icon("Last", RectTransform.At(Anchor.Left, 8f, 1f, 38f, 38f), "horseshoe");
        Image past = Ui.icon("Past", RectTransform.At(Anchor.Left, 10f, 1f, 34f, 34f), "mark_done");
        Box open = Ui.box("Open", RectTransform.Fill(), Theme.button(eButtonLook.Warm) with { Radius = 100f, Border = Color.White, BorderWidth = 3f }, last, past);
        Ui.pressable(open, item.onClickWorld);
        Image update = Ui.icon("Update", RectTransform.At(Anchor.Right, -12f, 0f, 32f, 32f), "icon_clock");
        // Has its own press handler, so a closed continent answers with a message instead of
        // opening its country.
        Box closed = Ui.box("Lock", RectTransform.Fill(), s_closed, Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 32f, 32f), "icon_lock"), update);
        Ui.pressable(closed, item.onClickLimit);
        item.m_open = new Open(open.Owner, last.Owner, past.Owner);
        item.m_lock = new Lock(closed.Owner, update.Owner);
        // The name lies outside both boxes, so one label serves both states; setLock hides it for
        // a continent that is not active.
        return Ui.group(continent.ToString(), rect,
            open, closed,
            item.m_name = Ui.bold("Name", RectTransform.Fill(48f, 3f, 14f, 7f), "", 19f, Color.Hex(0x7A3A0C))).Add(item);
    }

    /// <summary>
    /// The closed picture is found by name, such as world_asia_closed for world_asia, and covers
    /// the land until setMapEnble hides it.
    /// </summary>
    internal static SceneObject buildLand(string picture, RectTransform rect)
    {
        SceneObject closed = Ui.icon("Closed", RectTransform.Fill(), $"{picture}_closed").Owner;
        return Ui.group(picture, rect, Ui.icon("Land", RectTransform.Fill(), picture), closed)
            .Add(new UIRaceWorldMapScrollItem { m_coninetal = closed }).Owner;
    }
}
