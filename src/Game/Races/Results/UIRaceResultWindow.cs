using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>How the race ended: the race, its runners in their order, and the photo of the finish.</summary>
public abstract partial class UIRaceResultWindow : UIRaceResultBaseWindow
{
    // A list that is read from the winner down comes in like that too.
    private const float RowDelay = 0.09f;

    private readonly List<UIRaceResultHorse> m_horses = [];
    private TournamentInfo m_tournamentInfo = null!;
    private ScrollRect m_list = null!;
    private SceneObject m_photoParent = null!;
    protected Texture? m_screenShot;
    private bool m_isLeft;

    public int horseCount => m_horses.Count;

    public IReadOnlyList<UIRaceResultHorse> horses => m_horses;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        loadPhoto(((UIRaceResultWindowData)data).screenShot);
    }

    /// <summary>In a long field the player would have to look for his own row.</summary>
    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        if (m_horses.Find(static horse => horse.data.isMyHorse) is { } mine)
            m_list.Show(mine.Rect());
    }

    /// <summary>Leaves the window, by the key or by its button; once.</summary>
    public override void back()
    {
        if (m_isLeft)
            return;

        m_isLeft = true;
        onResult2();
    }

    public void setTournamentInfo(int nameId, eTrackLength trackLength, ePreferenceTrack trackType, int count) =>
        m_tournamentInfo.set(nameId, trackLength, trackType, count);

    public void loadHorsePrefab(UIRaceResultHorse.Data data, eResource resource)
    {
        if (GameResourceHelper.spawn<UIRaceResultHorse>(resource) is not { } horse)
            return;

        UIHelper.setParent(m_list.Content.Owner, horse, SetParentOption.notFullAndReset());
        horse.initialize(data);
        m_horses.Add(horse);
        CanvasGroup fade = horse.Owner.Add(new CanvasGroup { Alpha = 0f });
        horse.Animate().Wait(0.35f + (RowDelay * data.ranking)).Then().Run(share => fade.Alpha = share, 0.2f);
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            destroyScreenShot();
    }

    public void destroyScreenShot()
    {
        m_screenShot?.Dispose();
        m_screenShot = null;
    }

    /// <summary>It could not be left after all.</summary>
    protected void stay() => m_isLeft = false;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        destroyScreenShot();
    }

    /// <summary>Every runner of the race in the order of the finish, with its place from 1.</summary>
    protected static IEnumerable<(RaceRanking.FinalRanking entry, RaceHorse horse, int ranking)> getFinishers()
    {
        int ranking = 0;
        foreach (RaceRanking.FinalRanking entry in RaceHorseHelper.instance.getFinalRanking().ToArray())
        {
            ranking++;
            if (RaceHorseHelper.instance.getHorseByHorseNumber(entry.horseNumber) is { } horse)
                yield return (entry, horse, ranking);
        }
    }

    protected UIRaceResultHorse.Data createData(RaceRanking.FinalRanking entry, RaceHorse horse, int ranking) => new()
    {
        raceTime = entry.raceTime,
        isMyHorse = horse.isMyHorse,
        ranking = ranking,
        horseName = horse.horseName,
        iconId = horse.iconId,
        horseNumber = entry.horseNumber,
        raceId = m_raceId,
    };

    private void loadPhoto(Texture? screenShot)
    {
        m_screenShot = screenShot;
        if (screenShot is null || GameResourceHelper.getInstance().instantateNotPool<UIRaceResultPhoto>((int)eResource.UIRaceResultPhoto) is not { } photo)
            return;

        UIHelper.setParent(m_photoParent, photo, SetParentOption.notFullAndReset());
        photo.setScreenShot(screenShot);
    }
}
