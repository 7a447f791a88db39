/*
 * Builds the scene tree of the opening banner in two forms, one for a league race and one for the
 * other kinds. Both templates go through build, which makes the component first, so that the same
 * labels and icons can be kept in its fields and hung into the chips and the ribbon. Texts start
 * empty and most sprites null; initialize fills them from the race data later.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UITournamentInfo
{
    [Template("UI/Prefab/UITournamentInfo")]
    private static SceneObject buildNormal() => build("UITournamentInfo", UITournamentSelectNumber.card(), isLeague: false);

    [Template("UI/Prefab/UITournamentInfoLeague")]
    private static SceneObject buildLeague() => build("UITournamentInfoLeague", UITournamentSelectNumber.board(), isLeague: true);

    private static SceneObject build(string name, SceneObject numbers, bool isLeague)
    {
        // The league icon takes 46 to 130 of the ribbon (46 + 84), so the name starts at 136 there
        // and at 54 without it.
        float left = isLeague ? 136f : 54f;
        var banner = new UITournamentInfo
        {
            m_tournamentInfo = new()
            {
                raceName = Ui.bold("RaceName", RectTransform.Fill(left, 6f, 34f, 12f), "", 42f, Color.Hex(0x9C4A10), Anchor.Left),
                trackLength = Ui.bold("Length", RectTransform.Fill(8f, 0f, 8f, 2f), "", 25f),
                trackType = Ui.icon("Track", RectTransform.At(Anchor.Left, 6f, 0f, 40f, 40f), null),
                trackName = Ui.bold("TrackName", RectTransform.Fill(50f, 0f, 12f, 2f), "", 20f, align: Anchor.Left),
            },
            m_imgTrackStatus = Ui.icon("Going", RectTransform.At(Anchor.Left, 8f, 0f, 36f, 36f), null),
            m_txtTrackStatus = Ui.bold("GoingName", RectTransform.Fill(50f, 0f, 12f, 2f), "", 20f, align: Anchor.Left),
            m_imgWeatherType = Ui.icon("Weather", RectTransform.Fill(6f, 4f, 6f, 4f), null),
            m_trackStatusRate = UITrackStatusRate.create(RectTransform.At(Anchor.TopLeft, 620f, -7f, 130f, 34f)),
        };
        // Each chip starts 8 after the one before ends: 0 + 126 gives 134, 134 + 196 gives 338,
        // 338 + 168 gives 514. A chip that changes its width moves all that follow.
        SceneObject chips = Ui.group("Facts", RectTransform.At(Anchor.TopLeft, 34f, -94f, 760f, 48f),
            chip("Distance", 0f, 126f, banner.m_tournamentInfo.trackLength),
            chip("Ground", 134f, 196f, banner.m_tournamentInfo.trackType, banner.m_tournamentInfo.trackName),
            chip("Status", 338f, 168f, banner.m_imgTrackStatus, banner.m_txtTrackStatus),
            chip("Sky", 514f, 64f, banner.m_imgWeatherType),
            banner.m_trackStatusRate);
        // Takes the place of the 620 given above: 10 past the end of the last chip, 514 + 64 =
        // 578.
        banner.m_trackStatusRate.Rect().AnchoredPosition = new(588f, -7f);
        Box ribbon = Ui.box("Ribbon", RectTransform.At(Anchor.TopLeft, -20f, -22f, 620f, 76f), Theme.Ribbon, banner.m_tournamentInfo.raceName);
        if (isLeague)
        {
            // Made for a league only. Elsewhere the field stays null, and setTournamentInfo checks
            // for that before it sets the sprite.
            banner.m_imgLeague = Ui.icon("League", RectTransform.At(Anchor.Left, 46f, 2f, 84f, 84f), null);
            banner.m_imgLeague.Owner.SetParent(ribbon.Owner, keepWorld: false);
        }

        SceneObject heading = Ui.group("Heading", RectTransform.Fill(), ribbon, chips);
        // Ribbon and chips slide in together from 700 to the left within half a second. The
        // numbers are a sibling of the heading, so this clip does not move them.
        heading.Add(new StateAnimator { DefaultState = "Enter", States = { ["Enter"] = new Clip(0.5f).Move(heading, new(-700f, 0f), default) } });
        return new(name, RectTransform.Fill()) { Components = [banner, new CanvasGroup { StopsPointer = false }], Children = [numbers, heading] };
    }

    private static SceneObject chip(string name, float x, float width, params IEnumerable<SceneObject> parts) =>
        Ui.box(name, RectTransform.At(Anchor.Left, x, 0f, width, 48f), Theme.Toast with { Radius = 24f, BorderWidth = 2f }, parts);
}
