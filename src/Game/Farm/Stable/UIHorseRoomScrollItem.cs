/*
 * Fills one entry of a horse list from its Data and keeps the card, the stall and the models in
 * step with the horse whose uuid the entry holds. initialize copies the data, clears earlier
 * models and picks one of three looks: place for expansion, empty room or occupied room. An
 * occupied room goes through moveIn, which sets up the profile card and then calls setHorseInfo
 * for models, name, abilities and state. Later the list fills, vacates or converts the room
 * through the public methods. The stall is created apart from the entry, so the enable, disable,
 * late update and destroy hooks carry it along.
 */
using System.Numerics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>
/// One room: its horse with a card that tells how it is, or what can be done with an empty one. The rooms of the stable
/// and of the foals' house are seen in the world behind their entries.
/// </summary>
public partial class UIHorseRoomScrollItem : UIScrollItem
{
    public UIHorseProfile? m_profile;
    public SceneObject? m_objProfile;
    public SceneObject? m_objTrainBtn;
    public SceneObject? m_objLockBtn;
    public SceneObject? m_objNotTraining;
    /// <summary>
    /// showOnly switches this look, m_notEmpty and m_expansion together, so that one of them shows
    /// at a time, or none.
    /// </summary>
    public SceneObject? m_empty;
    public SceneObject? m_notEmpty;
    public SceneObject? m_expansion;
    public Label? m_expansionText;
    public Label? m_trainingTitle;

    /// <summary>Shown in an empty room until the player may breed.</summary>
    public SceneObject? m_matingLimitLevelObj;

    public Label? m_matingLimitLevel;
    public UIFoalRoomScrollItemGrowth? m_growth;

    /// <summary>The entry has a room in the world.</summary>
    public bool m_hasStall;

    /// <summary>
    /// Created once in loadCenterStall and kept when the entry is initialized again. Without
    /// m_hasStall it stays null, and then no end pieces or horse models are made either.
    /// </summary>
    private StallRoom? m_stall;
    /// <summary>
    /// The two models and the growth effect belong to this entry: setHorseEntity and
    /// loadGrowthEffect create them, deleteModels takes them away together.
    /// </summary>
    private HorseAnimation? m_Horse;
    private HorseAnimation? m_HorseMom;
    private ParticleSystem? m_growthEffect;
    private bool m_isFoal;
    private eProfileMode m_profileMode;

    public bool isExpansion { get; private set; }

    /// <summary>A room that is not built yet has its number instead.</summary>
    public string slotUuid { get; private set; } = "";

    /// <summary>Told of changes that are made from the card.</summary>
    private Action<eItemEvent, object?>? cbReturnHorseEvent { get; set; }

    /// <summary>
    /// Looked up anew at each read, so a method takes it once into a local and leaves the room as
    /// it is when no record is found.
    /// </summary>
    private LocalMyHorse? horse => ItemHelper.instance.findSelectHorseByUuid(itemUuid);

    private static FarmHorseController farm => FarmHorseController.getInstance();

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        // Comes first because itemUuid and m_profileMode decide further down which look the entry
        // gets.
        take(data);
        (m_isFoal, isExpansion) = (data.isFoal, data.isExpansion);
        // The index counts from zero and the title from one: index 2 gives the text the number 3.
        if (m_trainingTitle is not null)
            m_trainingTitle.Text = StringHelper.get("common_training_room", data.trainingSlotIndex + 1);
        // setHorseEntity keeps a model that is still alive, so an entry that is initialized again
        // must lose the old one here or it would go on showing the previous horse.
        deleteModels();
        showOnly(null);
        loadCenterStall();
        // This entry has no horse either, so it must be told apart before the test of itemUuid;
        // otherwise it would look like a free room.
        if (isExpansion)
        {
            showOnly(m_expansion);
            if (m_expansionText is not null)
                m_expansionText.Text = StringHelper.get("common_enable_expansion", data.curSlotCount, data.maxSlotCount);
            return;
        }

        showMatingLimit();
        if (itemUuid.Length > 0)
            moveIn(data);
        else if (m_profileMode is eProfileMode.FarmHorse or eProfileMode.FarmFoal)
            showOnly(m_empty);
        else
            setItemEvent(eItemEvent.CheckTrainSlot, "");
    }

    /// <summary>A horse moves into the empty room.</summary>
    public void setHorseInfoVacancy(Data data)
    {
        // Tested before take, so that a uuid without a record leaves the empty room untouched.
        if (ItemHelper.instance.findSelectHorseByUuid(data.horseUuid) is null)
            return;

        take(data);
        moveIn(data);
    }

    /// <summary>Shows the present state of the horse.</summary>
    public void setHorseInfo()
    {
        // Returning quietly lets refresh call this on a whole row without sorting out the rooms
        // first.
        if (horse is not { } owned)
            return;

        setHorseEntity();
        setName();
        m_profile?.setAbility(eItemEvent.None, owned.uuid);
        // The state comes from the record and not from whatever caused the call, so repeated calls
        // end in the same state.
        setItemEvent(owned.itemEvent, owned.uuid);
    }

    /// <summary>The place of one more room has become that room.</summary>
    public void setExpansionToEmpty()
    {
        isExpansion = false;
        itemUuid = "";
        showMatingLimit();
        showOnly(m_empty);
        if (m_stall.OrNull() is not { } stall)
            return;

        // As the last entry it carried the end pieces on its right. They go because another entry
        // may follow now; makeNewRoom afterwards calls dressEnds, which loads them for whichever
        // entry is last.
        clear(stall.right);
        clear(stall.extraRight);
    }

    /// <summary>The horse has left; the room stays.</summary>
    public void setRoomMakeVacancy()
    {
        itemUuid = "";
        // The card loses its callback together with the uuid, so it can no longer report to the
        // list for the horse that left.
        if (m_profile is not null)
            (m_profile.cbReturnHorseEvent, m_profile.itemUuid) = (null, "");
        deleteModels();
        showOnly(m_empty);
    }

    public void setName() => m_profile?.setName(horse?.name ?? "");

    public void setSkipEvent(object? uuid)
    {
        if (horse is { } owned)
            m_profile?.setHorseSkipEvent(owned.itemEvent, uuid);
    }

    public void selectHorseInfo()
    {
        if (horse is not null)
            m_profile?.onHorseInfo();
    }

    /// <summary>Without its card a room is only looked at.</summary>
    public void setActiveProfile(bool isActive)
    {
        // Hidden cards mean none of the three looks. When shown, expansion is asked first because
        // such an entry has an empty itemUuid too and would otherwise pass for a free room.
        showOnly(!isActive ? null : isExpansion ? m_expansion : itemUuid.Length > 0 ? m_notEmpty : m_empty);
        // Foals are looked after while no room has its card.
        if (isActive)
            showGrowth();
    }

    /// <summary>Sparks around a foal that was given something to grow.</summary>
    public void loadGrowthEffect()
    {
        // The effect is placed by the foal's model, so a room without one has nowhere to show it.
        if (m_Horse.OrNull() is not { } foal)
            return;

        // One effect is reused while it lives: a second gift plays it again instead of spawning
        // another.
        m_growthEffect = m_growthEffect.OrNull() ?? GameResourceHelper.spawn<ParticleSystem>(eResource.Eff_Growth);
        if (m_growthEffect is null)
            return;

        // Hangs beside the model under the same parent, not under the model itself; deleteModels
        // therefore has to destroy it separately.
        GraphicHelper.setParent(foal.Owner.Parent, m_growthEffect.Owner);
        m_growthEffect.Play();
    }

    public void loadLeftStall() => load(m_stall.OrNull()?.left, m_isFoal ? eResource.FoalStallLeft : eResource.HorseStallLeft);

    public void loadRightStall() => load(m_stall.OrNull()?.right, m_isFoal ? eResource.FoalStallRight : eResource.HorseStallRight);

    public void loadExtraLeftStall() => load(m_stall.OrNull()?.extraLeft, eResource.FoalStallLeft);

    public void loadExtraRightStall() => load(m_stall.OrNull()?.extraRight, m_isFoal ? eResource.FoalStallRight : eResource.HorseStallRight);

    public override void Dispose(bool disposing)
    {
        if (disposing)
        {
            // The stall is not released here but in OnDestroyed, so it outlasts a mere disposal of
            // the entry.
            deleteModels();
            m_profile?.Dispose();
        }

        base.Dispose(disposing);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The stall is no child of the entry and would stay visible in the world if it were not
        // switched along with it.
        m_stall.OrNull()?.Owner.SetActive(true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        m_stall.OrNull()?.Owner.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_stall.OrNull()?.Owner.Destroy();
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        // Done in the late update, after the ordinary updates of the frame, so that the stall
        // takes its place from where scrolling has left the entry.
        if (m_stall.OrNull() is { } stall)
            stall.follow(this.Rect(), CanvasRoot.SizeFor(Screen.Size));
    }

    private static void clear(SceneObject parent)
    {
        // The array is a snapshot: destroying a child may change the collection that is being
        // walked.
        foreach (SceneObject child in parent.Children.ToArray())
            child.Destroy();
    }

    private void load(SceneObject? place, eResource id)
    {
        if (place is null)
            return;

        // Emptying the place first keeps pieces from piling up, since dressEnds may load the same
        // end of the same room several times.
        clear(place);
        if (GameResourceHelper.spawn<Props>(id) is { } stall)
            GraphicHelper.setParent(place, stall.Owner);
    }

    private void loadCenterStall()
    {
        if (!m_hasStall)
            return;

        // The foal flag counts at the first creation, while the piece in the centre is replaced at
        // each call. initialize must therefore set m_isFoal before it comes here.
        m_stall ??= StallRoom.create(m_isFoal);
        load(m_stall.center, m_isFoal ? eResource.FoalStallMain : eResource.HorseStallMain);
    }

    private void take(Data data)
    {
        // Leaves isExpansion and m_isFoal alone: a horse that moves into an existing room does not
        // change what kind of room it is.
        itemUuid = data.horseUuid;
        cbReturnHorseEvent = data.cbReturnHorseEvent;
        m_profileMode = data.profileMode;
        slotUuid = data.slotUuid;
    }

    private void moveIn(Data data)
    {
        // Expects take to have run, as the uuid, callback, mode and slot given to the card are
        // read from the fields.
        showOnly(m_notEmpty);
        if (m_profile is not null)
        {
            m_profile.cbReturnHorseEvent = cbReturnHorseEvent;
            m_profile.initializeOne(itemUuid, isActiveHelpButton: false, isActiveNamingButton: false, m_profileMode, slotUuid, data.eSortTrains);
        }

        setHorseInfo();
        showGrowth();
    }

    private void showGrowth()
    {
        if (horse is { } owned)
            m_growth?.initialize(owned, runPoundingScaleEffect: false);
    }

    private void showOnly(SceneObject? shown)
    {
        // With null nothing matches and all three looks are switched off. A look that this entry
        // does not have is passed over.
        foreach (SceneObject? look in new[] { m_empty, m_notEmpty, m_expansion })
            look?.SetActive(look == shown);
    }

    private void showMatingLimit()
    {
        if (m_matingLimitLevelObj is null)
            return;

        // The notice is the reverse of the permission: it shows while the player's level is too
        // low and goes once breeding is open.
        m_matingLimitLevelObj.SetActive(!farm.isEnoughMatingLevel());
        if (m_matingLimitLevel is not null)
            m_matingLimitLevel.Text = StringHelper.levelToStr(GameTableHelper.instance.getMateOpenPlayerLevel());
    }

    /// <summary>The horse itself, and the mother of a foal that is still with her.</summary>
    private void setHorseEntity()
    {
        if (m_stall.OrNull() is not { } stall || horse is not { } owned)
            return;

        const string layer = nameof(eLayer.UI3D);
        // An existing model is kept, which makes repeated calls cheap and free of duplicates. To
        // show another horse, deleteModels has to run first.
        if (!m_Horse.IsAlive())
        {
            m_Horse = owned.horseBio == eHorseBio.Baby
                ? farm.createFoalCommon(owned.uuid, stall.horse, Vector3.Zero, Vector3.One, layer)
                : farm.createHorseCommon(owned.uuid, stall.horse, Vector3.Zero, Vector3.One, layer);
        }

        // The mother is made for a baby with a parentId and is tested apart from the foal, so she
        // can be added while the foal's model already stands.
        if (owned.horseBio == eHorseBio.Baby && owned.parentId.Length > 0 && !m_HorseMom.IsAlive())
            m_HorseMom = farm.createHorseCommon(owned.parentId, stall.mother, Vector3.Zero, Vector3.One, layer);
    }

    private void deleteModels()
    {
        // The fields are set to null afterwards, so a second call, such as Dispose after a vacated
        // room, finds nothing left to remove.
        m_Horse.OrNull()?.Dispose();
        m_HorseMom.OrNull()?.Dispose();
        m_growthEffect.OrNull()?.Owner.Destroy();
        (m_Horse, m_HorseMom, m_growthEffect) = (null, null, null);
    }

    public class Data : BaseData
    {
        /// <summary>Empty for an empty room.</summary>
        public string horseUuid = "";

        public Action<eItemEvent, object?>? cbReturnHorseEvent;
        public eProfileMode profileMode;
        public List<eTraining> eSortTrains = [];
        public bool isFoal;
        /// <summary>
        /// Both counts are read for the text of an expansion entry; other entries leave them at
        /// zero.
        /// </summary>
        public int curSlotCount;
        public int maxSlotCount;

        /// <summary>The entry stands for a room that can be built.</summary>
        public bool isExpansion;

        public string slotUuid = "";
        public int trainingSlotIndex;
    }
}
