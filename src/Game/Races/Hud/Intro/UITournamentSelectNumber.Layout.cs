/*
 * Builds the two forms in which starting numbers are seen in the opening: card with the player's
 * own number, board with an entry for each possible runner. The banner's layout asks for one of
 * them and puts it beside its heading. Both add the component to the panel they return, so its
 * Owner is that panel, and each fills only the fields its own form needs.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UITournamentSelectNumber
{
    private const int MostRunners = Define.MAX_RACE_HORSE_COUNT;

    /// <summary>The player's number alone.</summary>
    internal static SceneObject card()
    {
        var card = new UITournamentSelectNumber
        {
            m_cap = Ui.icon("Cap", RectTransform.At(Anchor.Left, 18f, 6f, 104f, 104f), null),
            m_horseNumber = Ui.bold("Number", RectTransform.At(Anchor.Left, 128f, 14f, 80f, 84f), "", 68f, Color.Hex(0x9C4A10)),
            m_horseName = Ui.bold("Name", RectTransform.Fill(212f, 40f, 24f, 14f), "", 30f, align: Anchor.Left),
        };
        // The name comes from the race data and is to be read letter by letter, not as markup.
        card.m_horseName.HasMarkup = false;
        Box panel = Ui.box("MyNumber", RectTransform.At(Anchor.BottomLeft, 34f, 34f, 520f, 124f), Theme.Toast,
            card.m_cap, card.m_horseNumber, card.m_horseName,
            Ui.label("Caption", RectTransform.At(Anchor.TopLeft, 214f, -16f, 280f, 26f), StringHelper.get("race_your_number"), 19f, Color.Hex(0xB9C4F2), Anchor.Left));
        panel.IsTarget = false;
        panel.Owner.Add(card);
        panel.Owner.Add(new StateAnimator
        {
            DefaultState = "Enter",
            States = { ["Enter"] = new Clip(0.7f).Move(panel, new(-560f, 34f), new(34f, 34f), Ease.BackOut, start: 0.2f) },
        });
        return panel;
    }

    /// <summary>All runners of a league race, most of them still to come.</summary>
    internal static SceneObject board()
    {
        var board = new UITournamentSelectNumber
        {
            m_leagueList = [.. Enumerable.Range(0, MostRunners).Select(UISelectNumberLeague.build)],
            m_startTimer = Ui.bold("Timer", RectTransform.Fill(), "3", 74f, Color.Hex(0x9C4A10)),
            m_objSearch = caption("Search", "race_league_search"),
            m_objFound = caption("Found", "race_league_found"),
        };
        // Set after the initializer because it takes in m_startTimer, which has to exist by then.
        board.m_objTime = Ui.box("Time", RectTransform.At(Anchor.Right, 136f, 0f, 120f, 120f), Theme.button(eButtonLook.Warm, isRound: true), board.m_startTimer);
        // arrange returns the size of the panel, here for the full number of runners; beginSearch
        // calls it again with the real count.
        Box panel = Ui.box("Rivals", new RectTransform { SizeDelta = UISelectNumberLeague.arrange(board.m_leagueList, MostRunners), AnchoredPosition = new(0f, -70f) }, Theme.Toast with { Radius = 30f },
            [board.m_objSearch, board.m_objFound, .. board.m_leagueList, board.m_objTime]);
        panel.Owner.Add(board);
        return panel;
    }

    /// <summary>
    /// Both captions get the same rectangle, so only one may be active at a time; beginSearch and
    /// coStart see to that.
    /// </summary>
    private static SceneObject caption(string name, string code) => Ui.bold(name, RectTransform.TopBar(50f, 20f, 20f, 8f), StringHelper.get(code), 28f);
}
