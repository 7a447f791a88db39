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

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_selectCallback = (data as UIStudWindowData)?.selectCallback;
        initScrollViews((data as UIStudWindowData)?.mare);
        m_tab.initialize();
        m_tab.setTab(1);
    }

    public void initScrollViews(LocalMyHorse? mare)
    {
        var data = new UIStudScrollView.Data { selectCallback = selectScrollItem, mare = mare };
        m_buyScrollView.initialize(data);
        m_ownScrollView.initialize(data);
    }

    public void selectScrollItem(LocalMyHorse horse, eStudHorse type, int studId)
    {
        if (isClosing)
            return;

        m_selectCallback?.Invoke(horse, type, studId);
        onClose();
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);
}
