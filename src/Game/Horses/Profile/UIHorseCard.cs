using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The card of a horse that leafs through others with next and previous. Whatever a template leaves out is passed over.</summary>
public abstract class UIHorseCard : UIItemStatus
{
    public Label? m_txtName;
    public Label? m_txtHorseCount;
    public Label? m_textTrack;
    public Image? m_imgTrack;

    protected readonly List<string> m_HorseUuidList = [];
    protected int m_slotCount;

    /// <summary>Previous and next.</summary>
    private readonly List<UIInteractableButton> m_browseButtons = [];

    /// <summary>Told when another horse is shown, and of changes made from here.</summary>
    public Action<eItemEvent, object?>? cbReturnHorseEvent { get; set; }

    /// <summary>The name as it is shown.</summary>
    public string horseName => m_txtName?.Text ?? "";

    public void onNextHorse() => browse(1);

    public void onPrevHorse() => browse(-1);

    public void setCurrentHorse(string uuid)
    {
        if (isOnPage())
            setCurrentHorseOne(uuid);
    }

    /// <summary>Shows a horse, whether it is in the list or not.</summary>
    public abstract void setCurrentHorseOne(string uuid);

    public void setName(string name)
    {
        if (m_txtName is not null)
            m_txtName.Text = name;
    }

    public void setTrack(ePreferenceTrack track)
    {
        if (track is < ePreferenceTrack.Grass or > ePreferenceTrack.Road)
            return;

        if (m_imgTrack is not null)
            m_imgTrack.Sprite = GameResourceHelper.getInstance().getSprite(track);
        if (m_textTrack is not null)
            m_textTrack.Text = StringHelper.get(track);
    }

    /// <summary>Which horse of how many.</summary>
    public void setSelectHorse()
    {
        if (m_txtHorseCount is not null)
            m_txtHorseCount.Text = FormattableString.Invariant($"{m_slotCount + 1}/{m_HorseUuidList.Count}");
        foreach (UIInteractableButton button in m_browseButtons)
            button.setInteractable(m_HorseUuidList.Count > 1);
    }

    /// <summary>Leads to the horse before; grey while there is no other.</summary>
    internal Button previousButton(RectTransform rect) => browseButton("Previous", rect, "mark_back", onPrevHorse);

    /// <inheritdoc cref="previousButton"/>
    internal Button nextButton(RectTransform rect) => browseButton("Next", rect, "mark_next", onNextHorse);

    protected bool isOnPage() => m_slotCount >= 0 && m_slotCount < m_HorseUuidList.Count;

    private Button browseButton(string name, RectTransform rect, string icon, Action clicked)
    {
        Button button = Ui.iconButton(name, rect, icon, clicked);
        m_browseButtons.Add(Ui.interactable(button));
        return button;
    }

    private void browse(int step)
    {
        int count = m_HorseUuidList.Count;
        if (count == 0 || (count == 1 && m_slotCount == 0))
            return;

        m_slotCount = (m_slotCount + step + count) % count;
        setCurrentHorse(m_HorseUuidList[m_slotCount]);
    }
}
