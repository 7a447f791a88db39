using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>Who is to be the father? A stud for hire, or one of the player's own stallions.</summary>
public partial class UIStudWindow : UIGameWindow
{
    private UIStudBuyScrollView m_buyScrollView = null!;
    private UIStudOwnScrollView m_ownScrollView = null!;
    private UITab m_tab = null!;
    private Action<LocalMyHorse, eStudHorse, int>? m_selectCallback;
    private LocalMyHorse? m_mare;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_selectCallback = (data as UIStudWindowData)?.selectCallback;
        initScrollViews((data as UIStudWindowData)?.mare);
        m_tab.initialize();
        m_tab.setTab(1);
    }

    /// <summary>Any of the player's horses may have been sold in the shop. Another mare has other prices.</summary>
    public override void refresh()
    {
        base.refresh();
        if (m_mare is { } mare && !ItemHelper.instance.isExist(mare.uuid))
            initScrollViews(ItemHelper.instance.findHorseAdultByGender(eGender.Female));
        else
            m_ownScrollView.initialize(createData());
    }

    public void initScrollViews(LocalMyHorse? mare)
    {
        m_mare = mare;
        m_buyScrollView.initialize(createData());
        m_ownScrollView.initialize(createData());
    }

    public void selectScrollItem(LocalMyHorse horse, eStudHorse type, int studId)
    {
        if (isClosing)
            return;

        m_selectCallback?.Invoke(horse, type, studId);
        onClose();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    private UIStudScrollView.Data createData() => new() { selectCallback = selectScrollItem, mare = m_mare };
}
