namespace Fernhoof.Widgets;

/// <summary>A widget that stays beside the windows until it is closed. There is one of a name.</summary>
public class UIPanel : UIWidget
{
    public override void onClose()
    {
        if (!playMotion(eMotion.Close))
            onAnimationCloseEndEvent();
    }

    public override void onAnimationCloseEndEvent() => UIHelper.instance.closePanel(Owner.Name);
}

/// <summary>A request to open a panel.</summary>
public class UIPanelData : UIWidgetData;
