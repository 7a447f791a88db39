using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A chest that tells how many places of the chest store are taken, and shuts and opens when it is touched.</summary>
public class UIFarmChestOpen : Component
{
    internal const float Side = 84f;

    // These two get their chests by themselves.
    private const int FreeSlots = 2;

    public StateAnimator m_animator = null!;
    public Label m_count = null!;

    /// <summary>A chest waits, and none is being opened: who forgets it loses hours.</summary>
    public SceneObject m_start = null!;

    private eMotion m_motion = eMotion.Close;

    public enum eMotion
    {
        None,
        Normal,
        Open,
        Close,
    }

    public void setMotion(eMotion motion, bool isImmediately)
    {
        m_motion = motion;
        m_animator.SetInteger("motion", (int)motion);
        if (isImmediately)
            m_animator.Finish();
    }

    public void setCount()
    {
        if (ItemHelper.instance.findBuildingByType(eFarmHouse.Box) is not { } store)
            return;

        m_count.Text = string.Create(CultureInfo.InvariantCulture, $"{store.findNotEmptySlotCount() - FreeSlots}/{store.slotList.Count - FreeSlots}");
        m_start.SetActive(hasChest(store, eItemEvent.Waiting) && !hasChest(store, eItemEvent.Opening));
    }

    /// <summary>Whether a chest in the store is at that, such as being opened: they are opened one after the other.</summary>
    internal static bool hasChest(LocalBuilding store, eItemEvent itemEvent) => store.slotList.Exists(slot =>
        slot.itemEvent != eItemEvent.Lock && ItemHelper.instance.findItemByUuid(slot.horseUuid)?.itemEvent == itemEvent);

    public void onClick() => setMotion(m_motion == eMotion.Open ? eMotion.Close : eMotion.Open, isImmediately: false);

    /// <summary>False when it was closed already.</summary>
    public bool close()
    {
        if (m_motion != eMotion.Open)
            return false;

        setMotion(eMotion.Close, isImmediately: false);
        return true;
    }

    /// <param name="shelf">Where the chests lie: seen while this is open.</param>
    internal static UIFarmChestOpen build(SceneObject shelf)
    {
        var chest = new UIFarmChestOpen { m_count = Ui.bold("Count", RectTransform.BottomBar(28f, 4f, 4f, 8f), "", 19f) };
        var fade = shelf.Add(new CanvasGroup());
        chest.m_animator = new StateAnimator
        {
            Motions = { [(int)eMotion.Normal] = nameof(eMotion.Normal), [(int)eMotion.Open] = nameof(eMotion.Open), [(int)eMotion.Close] = nameof(eMotion.Close) },
            States =
            {
                // Closed, the chests go on with their countdowns, but nobody can touch them.
                [nameof(eMotion.Normal)] = new Clip(0f).Track(_ => (fade.Alpha, fade.StopsPointer) = (0f, false)),
                [nameof(eMotion.Open)] = new Clip(0.2f).At(0f, () => fade.StopsPointer = true).Fade(fade, 0f, 1f),
                [nameof(eMotion.Close)] = new Clip(0.12f).At(0f, () => fade.StopsPointer = false).Fade(fade, 1f, 0f),
            },
        };
        FaceButton face = UIMissionGoal.on(Ui.iconButton("ChestShelf", RectTransform.At(Anchor.Left, 0f, 0f, Side, Side), "icon_Chest01", chest.onClick, eButtonLook.Quiet, "label_chests"), 0, eMission.OpenBox);
        chest.m_count.Owner.SetParent(face.Owner, keepWorld: false);
        Ui.badge(face, new UIBoxNotification(), eNotification.Box);
        Box start = Ui.flag("Waits", RectTransform.At(Anchor.TopLeft, -10f, 0f, 64f, 26f), StringHelper.get("chest_start"), out _);
        start.Owner.SetParent(face.Owner, keepWorld: false);
        chest.m_start = start.Owner;
        face.Owner.Add(chest.m_animator);
        return face.Owner.Add(chest);
    }

    protected override void OnEnabled()
    {
        setMotion(m_motion, isImmediately: true);
        setCount();
    }
}
