/*
 * Builds one row of the board before a league race and sets the rows out in columns. build puts
 * two groups over the same space, one with the search bar and one with avatar, name and country,
 * and setEnableUser shows one of them at a time. arrange places rows already built and returns the
 * size the board needs.
 */
using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UISelectNumberLeague
{
    private const int MostRows = 6;
    private const float Width = 350f;
    private const float Height = 56f;
    private const float Gap = 6f;
    private const float Edge = 20f;
    private const float Heading = 64f;

    /// <summary>A board for so many entries: columns of the same length, the numbers running down.</summary>
    internal static Vector2 arrange(IReadOnlyList<UISelectNumberLeague> entries, int count)
    {
        // Both divisions round up. Seven entries give (7 + 5) / 6 = 2 columns and (7 + 1) / 2 = 4
        // rows, so the columns hold 4 and 3 instead of 6 and 1.
        int columns = (count + MostRows - 1) / MostRows;
        int rows = (count + columns - 1) / Math.Max(columns, 1);
        for (int i = 0; i < Math.Min(count, entries.Count); i++)
            entries[i].Rect().AnchoredPosition = new(Edge + ((Width + Edge) * (i / rows)), -Heading - ((Height + Gap) * (i % rows)));
        // The last row has no gap below it, so one is taken off. Two columns of four rows need 760
        // by 326.
        return new(Edge + ((Width + Edge) * columns), Heading + ((Height + Gap) * rows) + Edge - Gap);
    }

    internal static UISelectNumberLeague build(int index)
    {
        var entry = new UISelectNumberLeague
        {
            m_cap = Ui.icon("Cap", RectTransform.At(Anchor.Left, 8f, 0f, 44f, 44f), null),
            m_horseNumber = Ui.bold("Number", RectTransform.At(Anchor.Left, 42f, -8f, 32f, 26f), "", 20f),
            m_avatar = Ui.icon("Avatar", RectTransform.At(Anchor.Left, 76f, 0f, 44f, 44f), null),
            m_country = Ui.icon("Country", RectTransform.At(Anchor.Right, -10f, 0f, 34f, 34f), null),
            m_horseName = Ui.bold("Name", RectTransform.Fill(126f, 0f, 48f, 2f), "", 21f, align: Anchor.Left),
        };
        // Signs in a horse's name are shown as written, not read as markup.
        entry.m_horseName.HasMarkup = false;
        entry.m_objUser = Ui.group("User", RectTransform.Fill(), entry.m_avatar, entry.m_horseName, entry.m_country);
        // Starts with no width; coSearch makes it grow through m_rtSearch.
        Box bar = Ui.box("Bar", RectTransform.LeftBar(0f, 0f, 0f), Theme.bar(Theme.Calm));
        entry.m_rtSearch = bar.Rect();
        SceneObject track = Ui.box("Track", RectTransform.At(Anchor.Left, 80f, 0f, SearchWidth, 28f), new BoxStyle { Radius = 14f, Top = Color.White.WithAlpha(0.15f) }, bar);
        // Scaled down, the track looks 249.6 wide and fits the row, while coSearch goes on
        // counting up to SearchWidth.
        track.Transform.LocalScale = new(0.48f);
        entry.m_objSearch = Ui.group("Search", RectTransform.Fill(), track);
        entry.m_objMine = Ui.box("Mine", RectTransform.Fill(-2f, -2f, -2f, -2f), new BoxStyle { Radius = 20f, Top = Color.Clear, Border = Theme.Star, BorderWidth = 4f });
        entry.m_objMine.SetActive(false);
        Box face = Ui.box($"Runner{index + 1}", RectTransform.At(Anchor.TopLeft, 0f, 0f, Width, Height),
            new BoxStyle { Radius = 18f, Top = Color.White.WithAlpha(0.1f) }, entry.m_cap, entry.m_horseNumber, entry.m_objSearch, entry.m_objUser, entry.m_objMine);
        return face.Owner.Add(entry);
    }
}
