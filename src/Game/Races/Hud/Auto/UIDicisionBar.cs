/*
 * Steps through the checkpoints of a watched race in their order. initDecision creates them and
 * makes the first one ready; setDecision hands a result to the current one and moves on, and the
 * next becomes ready a second later. m_lengthNumber ties these together: it is the index of the
 * mark that is awaited. In a race steered by hand the list stays empty, so results are dropped.
 */
using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The marks of the track in a race that the player watches, and how his horse did at each.</summary>
public partial class UIDicisionBar : UIRaceObject
{
    /// <summary>
    /// Longer than the 0.5 seconds before a result is revealed and the 0.25 seconds of its spring,
    /// so the next ring appears after both.
    /// </summary>
    private const float NextReadyTime = 1f;

    private readonly List<UIDicision> m_decisionList = [];
    private Image? m_imgIcon;
    private Label? m_txtNumber;
    private Func<SceneObject> m_objInstance = null!;
    private SceneObject m_objpParent = null!;
    private SceneObject? m_injury;
    private SceneObject? m_stamina;
    private int m_lengthNumber;

    public IReadOnlyList<UIDicision> decisions => m_decisionList;

    /// <summary>One checkpoint for each mark before the finish.</summary>
    public void initDecision()
    {
        if (RaceHorseHelper.instance.raceControlMode == eGameWatchType.Manual)
            return;

        // Without a horse, cap and number stay blank, but the checkpoints are still made.
        if (RaceHorseHelper.instance.getMyHorse() is { } horse)
        {
            if (m_imgIcon is not null)
                m_imgIcon.Sprite = GameResourceHelper.getInstance().getCapSprite(horse.horseNumber);
            if (m_txtNumber is not null)
                m_txtNumber.Text = horse.horseNumber.ToString("D2", CultureInfo.InvariantCulture);
        }

        foreach (float distance in RaceCourse.marksBeforeFinish())
        {
            SceneObject checkpoint = m_objInstance();
            UIHelper.setParent(m_objpParent, checkpoint, SetParentOption.notFullAndReset());
            UIDicision decision = checkpoint.GetComponent<UIDicision>()!;
            decision.initDecision(StringHelper.get("label_track_length", distance));
            m_decisionList.Add(decision);
        }

        setReady();
    }

    /// <summary>
    /// After the last mark the index equals the count, and nothing happens: with 3 checkpoints, the
    /// third result leads to index 3.
    /// </summary>
    public void setReady() => m_decisionList.ElementAtOrDefault(m_lengthNumber)?.setActiveReady(true);

    public void setDecision(eRaceTabRegion region)
    {
        // A result after the last checkpoint makes no sound either.
        if (m_lengthNumber >= m_decisionList.Count)
            return;

        GameSoundHelper.post(eSfxId.Race_Betting_point);
        m_decisionList[m_lengthNumber].setDecision(region);
        setNextLengthNumber();
    }

    public void setNextLengthNumber()
    {
        m_lengthNumber++;
        // setReady reads the index when it runs, not when it is scheduled, so it lights the mark
        // that is awaited by then.
        After(NextReadyTime, setReady);
    }

    public void setActiveInjury(bool isActive) => m_injury?.SetActive(isActive);

    public void setActiveStamina(bool isActive) => m_stamina?.SetActive(isActive);
}
