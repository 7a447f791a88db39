/*
 * Builds the rows of the ranking board in four kinds: the player's own or another runner's, each
 * with or without league details. All four templates go through build, which differs only in name,
 * background and whether avatar and flag exist. It creates the widgets empty and hands them to a
 * UIRankingProfile, whose setters fill them in later. Four marks hang to the right of the row and
 * stay hidden until a setter shows them.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRankingProfile
{
    internal const float Height = 30f;
    private const float Width = 196f;

    private static readonly BoxStyle s_other = new() { Radius = 15f, Top = Color.Hex(0x141A44, 0.55f) };
    private static readonly BoxStyle s_mine = new() { Radius = 15f, Top = Color.Hex(0xFFB53C, 0.95f), Bottom = Color.Hex(0xF08A1E, 0.95f), Border = Color.White, BorderWidth = 2f };

    [Template("UI/Prefab/UIOtherRankingProfile")]
    private static SceneObject buildOther() => build("UIOtherRankingProfile", s_other, isLeague: false);

    [Template("UI/Prefab/UIMyRankingProfile")]
    private static SceneObject buildMine() => build("UIMyRankingProfile", s_mine, isLeague: false);

    [Template("UI/Prefab/UIOtherRankingLeagueProfile")]
    private static SceneObject buildOtherLeague() => build("UIOtherRankingLeagueProfile", s_other, isLeague: true);

    [Template("UI/Prefab/UIMyRankingLeagueProfile")]
    private static SceneObject buildMineLeague() => build("UIMyRankingLeagueProfile", s_mine, isLeague: true);

    private static SceneObject build(string name, BoxStyle ground, bool isLeague)
    {
        // Where the name's free space begins. In a league row the flag starts at 64 and is 20
        // wide, so it ends at 84 and the name starts at 88; otherwise the name starts at 40, past
        // the cap that ends at 32.
        float left = isLeague ? 84f : 36f;
        var row = new UIRankingProfile
        {
            m_icon = Ui.icon("Cap", RectTransform.At(Anchor.Left, 2f, 0f, 30f, 30f), null),
            m_numberText = Ui.bold("Number", RectTransform.At(Anchor.Left, 18f, -6f, 20f, 18f), "", 14f, align: Anchor.Center),
            m_name = Ui.bold("Name", RectTransform.Fill(left + 4f, 1f, 8f, 2f), "", 16f, align: Anchor.Left),
            m_speed = mark("Speed", "mark_up", 0),
            m_decision = UIDicision.small(markPlace(1)),
            m_injury = Ui.icon("Injury", markPlace(2), "icon_event_injury"),
            m_stamina = Ui.icon("Stamina", markPlace(3), "race_tired"),
        };
        // The name is shown as it is written, so tags in it are not read as markup.
        row.m_name.HasMarkup = false;
        row.m_name.SmallestSize = 8f;
        if (isLeague)
        {
            // Only league rows get these two. In other rows both fields stay null, and the setters
            // have to allow for that.
            row.m_avatar = Ui.icon("Avatar", RectTransform.At(Anchor.Left, 36f, 0f, 26f, 26f), null);
            row.m_country = Ui.icon("Country", RectTransform.At(Anchor.Left, 64f, 0f, 20f, 20f), null);
        }

        Box face = Ui.box(name, new RectTransform { SizeDelta = new(Width, Height) }, ground, row.m_icon, row.m_numberText, row.m_name);
        face.IsTarget = false;
        // Without keepWorld the places given above count from the row's own edge.
        row.m_avatar?.Owner.SetParent(face.Owner, keepWorld: false);
        row.m_country?.Owner.SetParent(face.Owner, keepWorld: false);
        foreach (SceneObject mark in (SceneObject[])[row.m_speed, row.m_decision, row.m_injury, row.m_stamina])
        {
            mark.SetParent(face.Owner, keepWorld: false);
            mark.SetActive(false);
        }

        // Added once its fields are filled, because OnStart already uses the speed mark.
        face.Owner.Add(row);
        return face;
    }

    /// <summary>Marks stand behind the row, where they cover no name.</summary>
    private static RectTransform markPlace(int index) => RectTransform.At(Anchor.Right, 30f + (index * 27f), 0f, 26f, 26f);

    private static SceneObject mark(string name, string icon, int index)
    {
        // The icon moves inside a group that holds the mark's place, so the clip can set its
        // position outright. The wave goes 4 up at 0.125 s, back through 0 at 0.25 s and 4 down at
        // 0.375 s, and joins its start at 0.5 s.
        Image image = Ui.icon("Icon", RectTransform.Fill(), icon);
        image.Color = Theme.Star;
        SceneObject mark = Ui.group(name, markPlace(index), image);
        // From its start whenever the runner comes to a part of the track that it likes.
        mark.Add(new StateAnimator
        {
            DefaultState = "Rise",
            States = { ["Rise"] = new Clip(0.5f) { Loops = true }.Track(time => image.Rect().AnchoredPosition = new(0f, 4f * MathF.Sin(time / 0.5f * MathF.Tau))) },
        });
        return mark;
    }
}
