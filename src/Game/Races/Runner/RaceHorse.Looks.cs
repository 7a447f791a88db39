using System.Collections;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Races;

// What is seen of the runner: coat, tack, colours and moves.
public partial class RaceHorse
{
    // Number 1 wears the next ones.
    private const int NumberedSilks = 3000;
    private const int NumberedCaps = 3050;

    // All but speeding up, and but lying on the ground.
    private static readonly eHorseStatus[] m_steadyStatuses =
    [
        eHorseStatus.Normal, eHorseStatus.AccelDone, eHorseStatus.Break, eHorseStatus.BreakDone, eHorseStatus.Nothing,
        eHorseStatus.EndDeAccel,
    ];

    private RaceHorseModel? m_horseModel;
    private LocalAiHorse? m_dress;
    private int m_silks;
    private Routine? m_coIdle;

    public RaceHorseModel? horseModel => m_horseModel;

    public eHorseAnimation HorseAnimation { get; private set; } = eHorseAnimation.RaceIdle;

    public override void loadHorseModel(bool isMyHorse) => loadModel(eResource.RaceHorseModelAI);

    public override void loadModel() => loadModel(eResource.RaceHorseModelFarm);

    /// <summary>Waits at ease, now or after a moment, so that a row of horses does not move as one.</summary>
    public void HorseIdle(bool isDelay)
    {
        m_coIdle?.Stop();
        m_coIdle = StartRoutine(HorseStandBy(isDelay ? RandomSource.Current.Range(0.01f, 0.3f) : 0f));
    }

    public void HorseIdleSelect(bool isImmediately)
    {
        HorseAnimation = RandomSource.Current.Range(0, 2) == 0 ? eHorseAnimation.RaceIdle : eHorseAnimation.RaceIdle2;
        setAnimation(findClipName(HorseAnimation), isImmediately);
    }

    /// <summary>Coat and hair of a horse item.</summary>
    public void wearCoat(int horseId)
    {
        this.horseId = horseId;
        if (GameTableHelper.instance.getRow<HorseTotalRow>(eTable.HorseTotalTable, horseId) is not { } coat)
            return;

        m_horseModel?.UpdateTextureHorse(GameTableHelper.instance.getResourcePath(coat.textureId));
        m_horseModel?.UpdateColorHair(coat.furHexcoded);
    }

    /// <summary>Dresses the horse in what the player has put on for normal races.</summary>
    public void requestEquipItem()
    {
        if (m_horseModel is null || GameServer.getInstance()?.requestGetEquip(eRaceMode.Normal) is not { isSuccess: true } answer)
            return;

        m_horseModel.initEquipItem();
        wearSilks(NumberedSilks + 1);
        foreach (LocalBaseItem item in answer.itemList)
            wear(item);
    }

    /// <summary>Looks as another runner does in its race.</summary>
    public void dressAs(RaceHorse runner)
    {
        if (runner.m_dress is null)
            return;

        dress(runner.m_dress, runner.horseNumber);
        wearSilks(runner.m_silks, runner.horseNumber);
    }

    /// <summary>The jockey rides in the colours that he was chosen for. The rival who would look like him takes those that he leaves.</summary>
    public void wearOwnSilks(IEnumerable<RaceHorse> field)
    {
        int own = m_dress?.equipItems.Select(static item => GameTableHelper.instance.getRow<ItemEquipRow>(eTable.ItemEquip, item.id))
            .FirstOrDefault(static row => row?.parentsType == (int)eItem.Npc)?.jockeyId ?? m_silks;
        if (field.FirstOrDefault(runner => runner.m_silks == own) is { } twin)
            twin.wearSilks(m_silks, twin.horseNumber);
        wearSilks(own, horseNumber);
    }

    /// <summary>Puts on one more piece of equipment, in place of the other one for the same place. A starting number has its own colours.</summary>
    public void tryOn(int itemId, int horseNumber = 0)
    {
        wear(new LocalBaseItem { id = itemId });
        if (horseNumber > 0)
            wearNumber(horseNumber);
    }

    /// <summary>The jockey waves to the stands.</summary>
    public void celebrate() => m_horseModel?.m_Jokey.setAnimation(findClipName(eHorseAnimation.RaceCeremony), isImmediately: true);

    /// <summary>Changes over to another move; nothing when it is the same.</summary>
    public void setAnimation(eHorseAnimation animation)
    {
        if (animation == HorseAnimation || m_run.HorseStatus == eHorseStatus.Down)
            return;

        HorseAnimation = animation;
        crossFade(findClipName(animation), 1f);
    }

    /// <summary>The player's horse opens the view and stirs the wind.</summary>
    public void setCameraFOV(eHorseStatus status)
    {
        if (!isMyHorse || RaceHorseHelper.isNullInstance())
            return;

        RaceHorseHelper.instance.setEnableWind(status == eHorseStatus.Accel);
        RaceHorseHelper.instance.getCamera()?.setCameraFOV(status);
    }

    protected override void OnUpdate()
    {
        glide();
        if (trackPosition > eTrackPosition.None && RaceHorseHelper.instance.slowMode == eSlowMode.Normal)
            m_horseModel?.matchGroundSpeed(shownSpeed);
    }

    private void loadModel(eResource resource)
    {
        m_horseModel = popModel<RaceHorseModel>(resource);
        m_horseModel?.resetScale();
    }

    /// <summary>The running state changed. A gallop has its own moves.</summary>
    private void setHorseEvent(eHorseStatus status)
    {
        if (GallopStatus != eHorseStatus.Accel)
            m_HorseFSM.Advance(status);
    }

    private void runFast()
    {
        setAnimation(eHorseAnimation.RaceFastRun);
        setCameraFOV(eHorseStatus.Accel);
    }

    private void runSteadily()
    {
        setAnimation(eHorseAnimation.RaceRun);
        setCameraFOV(eHorseStatus.Break);
    }

    private void dress(LocalAiHorse horse, int number)
    {
        m_dress = horse;
        wearCoat(horse.lookId);
        m_horseModel?.initEquipItem();
        foreach (LocalBaseItem item in horse.equipItems)
            wear(item);
        wearNumber(number);
    }

    private void wear(LocalBaseItem item)
    {
        if (GameTableHelper.instance.getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is not { } row)
            return;

        if (row.parentsType == (int)eItem.Npc)
            wearSilks(row.jockeyId);
        else if (row.parentsType == (int)eItem.Equip && row.childType != (int)eEquip.Shoes)
            m_horseModel?.UpdateMeshRenderer((eHorseItemPart)row.shapeType, row.hexcodes);
    }

    /// <summary>In a race the silks tell the number too: who looks for a jockey knows the cap beside his name.</summary>
    private void wearNumber(int number) => wearSilks(NumberedSilks + number, number);

    private void wearSilks(int silks, int number = 1)
    {
        m_silks = silks;
        GameTableHelper tables = GameTableHelper.instance;
        m_horseModel?.UpdateTextureJockey(tables.getResourcePath(silks), tables.getResourcePath(NumberedCaps + number), number);
    }

    private IEnumerator HorseStandBy(float delay)
    {
        if (delay > 0f)
            yield return Wait.Seconds(delay);
        while (true)
        {
            HorseIdleSelect(false);
            yield return Wait.Seconds(3f + RandomSource.Current.Range(0.5f, 1.5f));
        }
    }
}
