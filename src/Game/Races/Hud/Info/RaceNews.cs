/*
 * Compares the player's horse with the field in each update and flashes a short line when there is
 * news. OnUpdate first moves two clocks, m_quiet for the time since the last news and m_shown for
 * the time the chip has left, then asks watchPlace, watchRivals and watchHome in turn. All three
 * report through show, which resets both clocks. News of a place may replace a chip on screen,
 * while the other two wait until it has gone.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Tells the player what happens around his horse: a place won or lost, a rival that comes alongside.</summary>
public class RaceNews : Component
{
    private const float ShowTime = 1.8f;
    private const float FadeTime = 0.18f;

    // Two noses in turn at the front are no news.
    private const float SteadyTime = 0.6f;

    // Seconds between two rivals that come alongside, and metres at which one does.
    private const float RivalPause = 7f;
    /// <summary>
    /// The gap between the two distances keeps a rival who hovers around one of them from making
    /// news again and again.
    /// </summary>
    private const float Alongside = 1.5f;
    private const float Behind = 3f;

    private const float HomePause = 4f;

    /// <summary>
    /// Numbers of the horses whose coming alongside would be news.
    /// </summary>
    private readonly HashSet<int> m_behind = [];
    private Label m_text = null!;
    private Image m_mark = null!;
    private int m_place;
    private int m_nextPlace;
    private float m_steady;
    private float m_quiet;
    private float m_shown;
    private bool m_isAtHome;

    internal static RaceNews build(RectTransform rect)
    {
        var news = new RaceNews
        {
            m_text = Ui.bold("Text", RectTransform.Fill(46f, 2f, 16f, 4f), "", 23f),
            m_mark = Ui.icon("Mark", RectTransform.At(Anchor.Left, 9f, 0f, 30f, 30f), "mark_up"),
        };
        Box chip = Ui.box("News", rect, new BoxStyle { Radius = 22f, Top = Color.Hex(0x141A44, 0.72f) }, news.m_mark, news.m_text);
        chip.IsTarget = false;
        chip.Owner.Add(new CanvasGroup { Alpha = 0f, StopsPointer = false });
        chip.Owner.Add(news);
        chip.Owner.SetActive(false);
        return news;
    }

    /// <summary>To below the race info: in a league the names of the leaders float in the middle.</summary>
    public void leaveTheMiddle()
    {
        RectTransform rect = this.Rect();
        rect.Anchor = rect.Pivot = new(1f, 1f);
        rect.AnchoredPosition = new(-14f, -164f);
        rect.SizeDelta = new(302f, 56f);
        m_text.Wraps = true;
    }

    public void hide()
    {
        m_shown = 0f;
        this.Animate().FadeTo(0f, FadeTime);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Place 0 means that no order is known yet.
        m_place = m_nextPlace = 0;
        m_behind.Clear();
        m_shown = 0f;
        GetComponent<CanvasGroup>()!.Alpha = 0f;
    }

    protected override void OnUpdate()
    {
        if (RaceHorseHelper.isNullInstance() || RaceHorseHelper.instance.getMyHorse() is not { } mine)
            return;

        m_quiet += Time.Delta;
        // The time is taken off inside the condition, so hide runs once, in the frame in which it
        // is used up.
        if (m_shown > 0f && (m_shown -= Time.Delta) <= 0f)
            hide();
        watchPlace(mine);
        watchRivals(mine);
        watchHome();
    }

    private void watchHome()
    {
        bool isAtHome = RaceHorseHelper.instance.isInMyPreferencePositionField();
        // Only the moment of entering counts. If other news is too recent then, this entry passes
        // unsaid, since m_isAtHome is set all the same.
        if (isAtHome && !m_isAtHome && m_quiet > HomePause && m_shown <= 0f)
            show(StringHelper.get("race_at_home"), "mark_star");
        m_isAtHome = isAtHome;
    }

    private void watchPlace(RaceHorse mine)
    {
        int place = 1 + RaceHorseHelper.instance.getRacingRanking().FindIndex(entry => entry.horseNumber == mine.horseNumber);

        // A new place must hold for 0.6 s. Moving from 3 to 2 sets m_steady to 0, and the news
        // follows once 2 has lasted; falling back to 3 before that says nothing, because m_place
        // is still 3.
        m_steady = place == m_nextPlace ? m_steady + Time.Delta : 0f;
        m_nextPlace = place;
        if (m_steady < SteadyTime || place == m_place)
            return;

        bool isWon = place < m_place;
        // The first order of the field is no news.
        if (m_place > 0 && place == 1)
            show(StringHelper.get("race_lead_won"), "mark_up");
        else if (m_place > 0)
            show(StringHelper.get(isWon ? "race_place_won" : "race_place_lost", StringHelper.getRanks(place)), isWon ? "mark_up" : "mark_down");
        m_place = place;
    }

    private void watchRivals(RaceHorse mine)
    {
        foreach (RaceHorse rival in RaceHorseHelper.instance.getHorses())
        {
            float behind = mine.courseLength - rival.courseLength;
            if (rival.isMyHorse || behind > Behind)
            {
                m_behind.Add(rival.horseNumber);
                continue;
            }

            // The order of the tests matters: a rival within 1.5 m is taken out of the set even if
            // the pause or a chip on screen then keeps him from being announced. He must drop more
            // than 3 m behind before he can be news again.
            if (behind > Alongside || !m_behind.Remove(rival.horseNumber) || m_quiet < RivalPause || m_shown > 0f)
                continue;

            show(StringHelper.get("race_rival", rival.horseName), "race_gallop");
        }
    }

    private void show(string text, string mark)
    {
        m_quiet = 0f;
        m_shown = ShowTime;
        m_text.Text = text;
        m_mark.SpriteName = mark;
        // Starting small again lets each piece of news spring up, even when it replaces another.
        Transform.LocalScale = new(0.8f);
        this.Animate().FadeTo(1f, FadeTime).ScaleTo(1f, 0.25f, Ease.BackOut);
    }
}
