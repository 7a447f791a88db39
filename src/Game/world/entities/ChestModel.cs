/*
 * Dresses a chest in the look of its box kind and plays its opening as a routine. initialize has
 * to come before open, because it stores the callback that the routine invokes at the end.
 */
using System.Collections;
using Engine.Rendering;

namespace Fernhoof;

/// <summary>The chest that is opened before the player's eyes; its colours tell its kind.</summary>
public partial class ChestModel : Component
{
    public ModelRenderer m_chestRenderer = null!;
    public ModelAnimator m_animator = null!;

    private Action? m_endOpenAnimationCallback;

    public void initialize(int boxId, Action? endOpenAnimationCallback)
    {
        m_endOpenAnimationCallback = endOpenAnimationCallback;
        setMaterials(boxId);
    }

    public void setMaterials(int boxId)
    {
        var tables = GameTableHelper.instance;
        // If the row or its resource name is missing, the chest keeps the look it has.
        if (tables.getRow<ItemBoxRow>(eTable.ItemBox, boxId) is { } row && tables.getResourceName(row.materialId) is { } look)
            m_chestRenderer.Wear(look);
    }

    public void onStartOpenAnimationEvent() => GameSoundHelper.post(eSfxId.SF_Box_open);

    public void onEndOpenAnimationEvent() => m_endOpenAnimationCallback?.Invoke();

    /// <summary>Lifts the lid; both events come by themselves.</summary>
    public void open() => StartRoutine(coOpen());

    private IEnumerator coOpen()
    {
        onStartOpenAnimationEvent();
        m_animator.Play("Open");
        // Waits for the length of the clip; without such a clip the wait is 0 and the end is still
        // reported.
        yield return Wait.Seconds(m_animator.Pose.FindClip("Open")?.Duration ?? 0f);
        // The callback runs before the idle pose starts.
        onEndOpenAnimationEvent();
        m_animator.Play("OpenIdle");
    }
}
