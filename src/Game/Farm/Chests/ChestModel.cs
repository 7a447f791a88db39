using System.Collections;
using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The chest that is opened before the player's eyes; its colours tell its kind.</summary>
public partial class ChestModel : Component
{
    public ModelRenderer m_chestRenderer = null!;
    public ModelAnimator m_animator = null!;

    // When it touches the ground first.
    private const float LandingTime = 0.23f;

    private Action? m_endOpenAnimationCallback;

    public void initialize(int boxId, Action? endOpenAnimationCallback)
    {
        m_endOpenAnimationCallback = endOpenAnimationCallback;
        setMaterials(boxId);
    }

    public void setMaterials(int boxId)
    {
        var tables = GameTableHelper.instance;
        if (tables.getRow<ItemBoxRow>(eTable.ItemBox, boxId) is { } row && tables.getResourceName(row.materialId) is { } look)
            m_chestRenderer.Wear(look);
    }

    /// <summary>The lid begins to rise.</summary>
    public Action? startOpenCallback { get; set; }

    public void onStartOpenAnimationEvent()
    {
        GameSoundHelper.post(eSfxId.SF_Box_open);
        startOpenCallback?.Invoke();
    }

    public void onEndOpenAnimationEvent() => m_endOpenAnimationCallback?.Invoke();

    /// <summary>Drops in, rattles, and lifts the lid; both events come by themselves.</summary>
    public void open() => StartRoutine(coOpen());

    /// <summary>Drops in and stays.</summary>
    public void appear() => StartRoutine(coAppear());

    private IEnumerator coOpen()
    {
        yield return StartRoutine(coAppear());
        yield return play("Idle");
        onStartOpenAnimationEvent();
        yield return play("Open");
        onEndOpenAnimationEvent();
        m_animator.Play("OpenIdle");
    }

    private IEnumerator coAppear()
    {
        IWaitable end = play("Appear");
        yield return Wait.Seconds(LandingTime);
        GameSoundHelper.post(eSfxId.SF_Box_down);
        yield return end;
    }

    /// <summary>Answers the wait until the clip is through.</summary>
    private IWaitable play(string clip)
    {
        m_animator.Play(clip);
        return Wait.Seconds(GraphicHelper.getLength(m_animator, clip));
    }
}
