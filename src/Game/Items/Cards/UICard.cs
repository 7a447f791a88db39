using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Items;

/// <summary>A card that lies face down until the player turns it, and shows what he got.</summary>
public partial class UICard : Component
{
    public StateAnimator m_animator = null!;
    public Label m_name = null!;
    public UICardData m_cardData = null!;

    /// <summary>Where it lies face down, and where it is held to be looked at; from the middle of its parent.</summary>
    public Vector2 m_restPlace;

    public Vector2 m_openPlace;
    public float m_openScale = 1.3f;

    private Action? m_endOpenCallback;
    private Action? m_endCloseCallback;
    private Action<Data>? m_turnCallback;

    public enum eMotion
    {
        Idle,
        Open,
        Close,
    }

    public void initialize(Data data)
    {
        // Face down first: what its face has to tell waits until it is seen.
        play(eMotion.Idle);
        m_cardData.initialize(data, countEnable: false);
        if (GameTableHelper.instance.getRow<ItemRow>(eTable.Item, data.itemId) is { } row)
            m_name.Text = StringHelper.get(row.nameId);
        m_glow.Color = (m_cardData.m_imgBg.Style?.Top ?? Theme.Star).WithAlpha(0.85f);
    }

    /// <summary>The second callback comes when the face is seen, the first when the card rests again.</summary>
    public void open(Action endOpenCallback, Action<Data> turnCallback)
    {
        (m_endOpenCallback, m_turnCallback) = (endOpenCallback, turnCallback);
        play(eMotion.Open);
    }

    /// <summary>Puts the card away; it is gone afterwards.</summary>
    public void close(Action endCloseCallback)
    {
        m_endCloseCallback = endCloseCallback;
        play(eMotion.Close);
    }

    /// <summary>Tells beside the card how many came. Money and the like are counted on the card itself.</summary>
    internal static void showCount(Data data, SceneObject place, Label count)
    {
        if (ItemHelper.instance.findItemByUuid(data.itemUuid) is not { } item || GameTableHelper.instance.getRow<ItemRow>(eTable.Item, item.id) is not { } row)
            return;

        place.SetActive(row.grade != 0);
        count.Text = StringHelper.toCount(data.itemCount, isDigit: true);
        if (row.grade == 0)
            GameSoundHelper.post(eSfxId.SF_Gold_up);
    }

    private void play(eMotion motion) => m_animator.Play(motion.ToString());

    private void onTurnAnimationEvent()
    {
        m_turnCallback?.Invoke(m_cardData.data);
        m_cardData.turnCard();
        GameSoundHelper.post(eSfxId.SF_Card);
    }

    private void onOpenEndAnimationEvent() => m_endOpenCallback?.Invoke();

    private void onCloseEndAnimationEvent()
    {
        m_endCloseCallback?.Invoke();
        Owner.Destroy();
    }
}
