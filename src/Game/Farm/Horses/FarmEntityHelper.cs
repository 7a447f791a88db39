using System.Numerics;
using Engine.Navigation;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The horses and the foal that live on the farm.</summary>
public class FarmEntityHelper : MonoSingleton<FarmEntityHelper>
{
    private const float FirstPlace = -5f;
    private const float Apart = 5f;
    private const float Arrived = 0.5f;
    private const int InARow = 4;

    // Metres between two horses that stand, and from one place that is tried to the next.
    private const float Elbowroom = 3.2f;
    private const float SearchStep = 0.9f;
    private const int SearchTries = 200;

    // Degrees from one horse to the next: a herd does not stand in line.
    private const float Turned = 137f;

    // Shares of the wanted way, and degrees from straight ahead.
    private static readonly float[] s_runwayShares = [1f, 0.75f, 0.55f, 0.35f];
    private static readonly float[] s_runwayAngles = [0f, 25f, -25f, 60f, -60f, 110f, -110f, 180f];

    private Foal? m_foal;

    // It belongs to its farm.
    public FarmEntityHelper() => m_isDontDestroyOnLoad = false;

    /// <summary>False when all horses are on loan.</summary>
    public static bool isAnyHome => !isNullInstance() && instance.horses.Count > 0;

    /// <summary>In the order in which they were made.</summary>
    public List<FarmHorse> horses { get; } = [];

    /// <summary>Puts the player's grown horses on the pasture, as many as the player's level allows.</summary>
    public void createHorse(SceneObject parent, SceneObject startPosition)
    {
        destroyHorse();
        refreshHorses(parent, startPosition);
    }

    /// <summary>
    /// Horses on loan leave the pasture, and those that are home again come back while there is room. Only for the chosen one
    /// another makes room, but none that the player is busy with.
    /// </summary>
    public void refreshHorses(SceneObject parent, SceneObject startPosition)
    {
        int level = FarmHorseController.getInstance().getUserLevel();
        if (GameTableHelper.instance.getRow<PlayerRow>(eTable.PlayerTable, level) is not { } player)
            return;

        string chosen = FarmHorseController.getInstance().curHorseUuid;
        List<LocalMyHorse> home = [.. ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult).Where(static horse => horse.itemEvent != eItemEvent.Rent)
            .OrderByDescending(horse => horse.uuid == chosen)
            .ThenByDescending(horse => getFarmHorse(horse.uuid) is { isWithPlayer: true })
            .ThenByDescending(horse => getFarmHorse(horse.uuid) is not null)
            .Take(player.horseNumber)];
        foreach (FarmHorse gone in horses.FindAll(horse => !home.Exists(owned => owned.uuid == horse.horseUuid)))
        {
            horses.Remove(gone);
            gone.Dispose(true);
        }

        foreach (LocalMyHorse owned in home.Where(owned => getFarmHorse(owned.uuid) is null))
        {
            if (GameResourceHelper.spawn<FarmHorse>(eResource.FarmHorse) is not { } horse)
                return;

            GraphicHelper.setParent(parent, horse.Owner);
            int column = horses.Count % InARow, row = horses.Count / InARow;
            Vector3 place = startPosition.Transform.Position + new Vector3(FirstPlace + (Apart * column), 0f, Apart * row);
            horse.initialize(findRoom(place, startPosition.Transform.Position));
            horse.Transform.LocalRotation = startPosition.Transform.LocalRotation * Rotations.FromEuler(0f, horses.Count * Turned, 0f);
            horse.horseUuid = owned.uuid;
            horse.wearCoat(owned.id);
            horses.Add(horse);
        }
    }

    public void destroyHorse()
    {
        foreach (FarmHorse horse in horses)
            horse.Dispose(true);
        horses.Clear();
    }

    public Foal? createFoal(LocalMyHorse localFoal, SceneObject parent, Vector3 position)
    {
        destroyFoal();
        m_foal = GameResourceHelper.spawn<Foal>(eResource.Foal);
        if (m_foal is null)
            return null;

        GraphicHelper.setParent(parent, m_foal.Owner);
        m_foal.initialize(position);
        m_foal.wearCoat(localFoal.id);
        return m_foal;
    }

    public void destroyFoal()
    {
        m_foal?.Dispose(true);
        m_foal = null;
    }

    /// <summary>The foal, or the horse that the player has chosen; the first one while that is not on the pasture.</summary>
    public HorseAnimation? findHorseOrFoal(bool isFoal) => isFoal ? m_foal : findCurrentHorse();

    public FarmHorse? findCurrentHorse() => getFarmHorse(FarmHorseController.getInstance().curHorseUuid) ?? horses.FirstOrDefault();

    /// <summary>Plays one animation and then another. A horse on its way gets there first.</summary>
    public void crossFade(eHorseAnimation animationId, eHorseAnimation nextAnimationId, bool isFoal)
    {
        HorseAnimation? actor = findHorseOrFoal(isFoal);
        if (actor is FarmHorse { m_patrol: { cbArrived: not null } patrol })
            patrol.setCallback(() => actor.crossFade(animationId, nextAnimationId));
        else
            actor?.crossFade(animationId, nextAnimationId);
    }

    public void crossFade(eHorseAnimation animationId, bool isFoal) =>
        findHorseOrFoal(isFoal)?.crossFade(HorseAnimation.findClipName(animationId), 1f);

    public void crossFade(HorseAnimationRow row, bool isFoal) => findHorseOrFoal(isFoal)?.crossFade(row.clipName, 1f);

    /// <summary>Seconds; 0 without a horse.</summary>
    public float getAnimationLength(eHorseAnimation animationId, bool isFoal) =>
        findHorseOrFoal(isFoal)?.getAnimationLength(HorseAnimation.findClipName(animationId)) ?? 0f;

    /// <inheritdoc cref="getAnimationLength(eHorseAnimation, bool)"/>
    public float getAnimationLength(HorseAnimationRow row, bool isFoal) => findHorseOrFoal(isFoal)?.getAnimationLength(row.clipName) ?? 0f;

    /// <summary>A horse finds its way round what is on the pasture; a foal goes straight.</summary>
    public void move(HorseAnimationRow row, Vector3 destination, float rotationWeight, bool isFoal, Action? arriveCallback)
    {
        HorseAnimation? actor = findHorseOrFoal(isFoal);
        if (actor is FarmHorse horse)
        {
            horse.walk((eHorseAnimation)row.id, destination, Arrived, arriveCallback);
            return;
        }

        actor?.crossFade(row.clipName, 1f);
        actor?.forwardMove(destination, row.moveSpeed, rotationWeight, Arrived, arriveCallback);
    }

    /// <summary>A sprint ahead, turning back at the fence.</summary>
    public void accelerationMove(eHorseAnimation animationId, float rotationWeight, bool isFoal, Action? arriveCallback)
    {
        var tables = GameTableHelper.instance;
        if (findHorseOrFoal(isFoal) is not { } actor
            || tables.getRow<PlayWithAccelerationRow>(eTable.PlayWithAcceleration, 1) is not { } sprint
            || tables.getRow<HorseAnimationRow>(eTable.HorseAnimation, (int)animationId) is not { } row)
        {
            return;
        }

        if (actor is FarmHorse horse)
        {
            horse.walk(animationId, findRunway(horse, row.moveSpeed * sprint.accelerationTime), Arrived, arriveCallback, sprint.accelerationValue);
            return;
        }

        Vector3 destination = actor.Transform.Position + (actor.Transform.Forward * row.moveSpeed * sprint.accelerationTime);
        actor.crossFade(row.clipName, 1f);
        actor.boundingMove(destination, row.moveSpeed * sprint.accelerationValue, rotationWeight, Arrived, arriveCallback);
    }

    /// <summary>Another horse stands there or is going there.</summary>
    public bool isTaken(Vector3 place, FarmHorse? self = null)
    {
        return horses.Exists(other => !ReferenceEquals(other, self)
            && (isNear(other.Transform.Position) || (other.m_agent.Speed > 0f && isNear(other.m_patrol.target))));

        bool isNear(Vector3 theirs) => Vector3.DistanceSquared(theirs, place) < Elbowroom * Elbowroom;
    }

    /// <summary>The wanted place, or one that is free around the middle: horses that begin inside each other never get apart.</summary>
    private Vector3 findRoom(Vector3 wanted, Vector3 middle)
    {
        if (NavigationGround.Of(World) is not { Grid: var grid })
            return wanted;

        Vector3 first = grid.Nearest(wanted) ?? wanted;
        return Enumerable.Range(0, SearchTries)
            .Select(i => middle + Vector3.Transform(new Vector3(0f, 0f, SearchStep * MathF.Sqrt(i)), Rotations.FromEuler(0f, i * Turned, 0f)))
            .Where(grid.IsFree)
            .Prepend(first)
            .FirstOrDefault(place => !isTaken(place), first);
    }

    /// <summary>As far ahead as the pasture reaches; before a fence the horse turns away.</summary>
    private Vector3 findRunway(FarmHorse horse, float wanted)
    {
        if (NavigationGround.Of(World) is not { Grid: var grid })
            return horse.Transform.Position;

        return s_runwayShares
            .SelectMany(share => s_runwayAngles.Select(angle =>
                horse.Transform.Position + (wanted * share * Vector3.Transform(horse.Transform.Forward, Rotations.FromEuler(0f, angle, 0f)))))
            .Where(grid.IsFree)
            .FirstOrDefault(horse.Transform.Position);
    }

    public void stopMove(bool isFoal)
    {
        HorseAnimation? actor = findHorseOrFoal(isFoal);
        actor?.stopMove();
        if (actor is not FarmHorse horse)
            return;

        horse.m_patrol.cbArrived = null;
        horse.m_agent.Stop();
        // Its own walk would wait for an arrival that never comes.
        horse.m_tree.Restart();
    }

    /// <summary>The middle of the world without a horse.</summary>
    public Vector3 getHorsePosition(bool isFoal) => findHorseOrFoal(isFoal)?.Transform.Position ?? Vector3.Zero;

    public FarmHorse? getFarmHorse(string horseUuid) => horses.Find(horse => horse.horseUuid == horseUuid);

    public FarmHorse? findHorse(string horseUuid) => getFarmHorse(horseUuid);

    /// <summary>Where the first horse's icon floats.</summary>
    public SceneObject? getHorseEventIconDummy() => horses.FirstOrDefault()?.eventIconDummy;

    public SceneObject? getHorseEventIconDummy(string horseUuid) => getFarmHorse(horseUuid)?.eventIconDummy;

    public void setEnableHorse(bool isOn)
    {
        foreach (FarmHorse horse in horses)
            horse.Owner.SetActive(isOn);
    }
}
