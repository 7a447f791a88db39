/*
 * Shows a horse in a list row with one of three marks: well, hurt, or a running timer. setHorse
 * fills in picture and name and sends the horse's event through setItemEvent, whose handlers
 * eventNone, eventInjury and eventCure choose the mark by showOnly. During a cure, m_countdown
 * writes the time left and brings the well mark when it ends. Subclasses supply the component, and
 * the shared build lays out the row.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A horse of a list that tells how it is: well, hurt, or under treatment and for how long.</summary>
public abstract class UIHealthScrollItem : UIScrollItem
{
    public Label m_textName = null!;
    public Label m_textTimer = null!;
    public Label m_textStatus = null!;
    public Image m_icon = null!;
    public SceneObject m_lock = null!;
    public SceneObject m_hurt = null!;
    public SceneObject m_Timer = null!;

    private readonly ItemCountdown m_countdown;

    /// <summary>
    /// The labels and marks are still null here, as build assigns them after construction. The
    /// callbacks read the fields when they run, so the countdown must not start before that.
    /// </summary>
    protected UIHealthScrollItem() => m_countdown = new ItemCountdown(
        (_, hours, minutes, seconds) => m_textTimer.Text = StringHelper.toCoolTime(hours, minutes, seconds), () => showOnly(m_lock));

    public string horseUuid { get; private set; } = "";

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is Data data)
            setHorse(data.horseUuid);
    }

    /// <summary>Shows the horse as it is now.</summary>
    public void setHorse(string uuid)
    {
        // Both ids are set before the lookup, so the list can find the row by itemUuid, and
        // eventCure has the horseUuid it needs.
        horseUuid = itemUuid = uuid;
        if (ItemHelper.instance.findSelectHorseByUuid(uuid) is not { } horse)
            return;

        m_icon.Sprite = GameResourceHelper.getInstance().getItemSprite(horse.id);
        m_textName.Text = horse.name;
        setItemEvent(horse.itemEvent, uuid);
    }

    public override void Dispose(bool disposing)
    {
        // Stops the countdown in either case of disposing, so that it no longer writes into a row
        // given up. OnDestroyed stops it too, so stop may run twice.
        m_countdown.stop();
        base.Dispose(disposing);
    }

    protected override void eventNone(object? obj) => showOnly(m_lock);

    protected override void eventInjury(object? obj) => showOnly(m_hurt);

    protected override void eventCure(object? obj)
    {
        // Comes before start, so that an end reported while starting would still leave the well
        // mark on view.
        showOnly(m_Timer);
        // If the countdown does not start, the timer group stays on view with its texts as they
        // were.
        if (m_countdown.start(horseUuid, eItemEvent.Cure))
            m_textStatus.Text = StringHelper.get("cure_goes_on");
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        m_countdown.stop();
    }

    protected static SceneObject build(UIHealthScrollItem item)
    {
        // The name leaves 250 free on the right; the timer takes 220 plus a margin of 20, so 10
        // remain between them.
        Box row = Ui.box("Horse", new RectTransform { SizeDelta = new(0f, 88f) }, Theme.Row,
            item.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 0f, 68f, 68f), null),
            item.m_textName = Ui.label("Name", RectTransform.Fill(96f, 0f, 250f), "", 25f, Theme.Ink, Anchor.Left, FontWeight.Black),
            item.m_lock = Ui.icon("Well", RectTransform.At(Anchor.Right, -24f, 0f, 52f, 52f), "mark_done").Owner,
            item.m_hurt = Ui.icon("Hurt", RectTransform.At(Anchor.Right, -24f, 0f, 52f, 52f), "icon_event_injury").Owner,
            item.m_Timer = Ui.group("Timer", RectTransform.RightBar(220f, 10f, 10f, 20f),
                item.m_textStatus = Ui.label("Status", RectTransform.Fill(0f, 0f, 0f, 36f), "", 19f, Theme.InkSoft, Anchor.Right),
                item.m_textTimer = Ui.label("Left", RectTransform.Fill(0f, 32f), "", 25f, Theme.Warm, Anchor.Right, FontWeight.Black)));
        // Shows the horse's name letter for letter, without reading signs in it as markup.
        item.m_textName.HasMarkup = false;
        row.Owner.Add(item);
        return row.Owner;
    }

    /// <summary>
    /// Compares by object, so it must be given one of the three marks; anything else hides them
    /// all.
    /// </summary>
    private void showOnly(SceneObject shown)
    {
        m_lock.SetActive(shown == m_lock);
        m_hurt.SetActive(shown == m_hurt);
        m_Timer.SetActive(shown == m_Timer);
    }

    public sealed class Data : BaseData
    {
        public string horseUuid = "";
    }
}
