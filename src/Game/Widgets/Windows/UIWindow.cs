namespace Fernhoof.Widgets;

/// <summary>
/// A widget on the window stack: hidden while another covers it, back when that one closes. Windows are told by
/// messages what happened elsewhere.
/// </summary>
public abstract class UIWindow : UIWidget
{
    protected readonly MessageUIFSM m_messageUI = new();

    private bool m_isClosing;

    /// <summary>It is on its way out, or hidden.</summary>
    public bool isClosing
    {
        get => m_isClosing;
        set => m_isClosing = value;
    }

    public override void open()
    {
        base.open();
        setEventTransition();
        setActiveBlock(animationStatus.enableOpen && playMotion(eMotion.Open));
    }

    public override void onClose()
    {
        m_isClosing = true;
        if (animationStatus.enableClose && playMotion(eMotion.Close))
            setActiveBlock(true);
        else
            closeNow();
    }

    public override void onAnimationOpenEndEvent() => setActiveBlock(false);

    public override void onAnimationCloseEndEvent()
    {
        closeNow();
        setActiveBlock(false);
    }

    /// <summary>It is on top again, and much may have changed meanwhile.</summary>
    public virtual void resume(UIWindowData data)
    {
        if (!this.IsAlive())
            return;

        // One that could be seen all the time need not come in again.
        bool wasHidden = !Owner.ActiveSelf;
        Owner.SetActive(true);
        if (wasHidden && animationStatus.enableResume)
            playMotion(eMotion.Open);
        refresh();
    }

    /// <summary>The back key.</summary>
    public virtual void back() => onClose();

    /// <summary>
    /// A window that listens overrides this and passes the message on to <see cref="advanceMessage"/>; others hear nothing.
    /// </summary>
    public virtual void recvMessage(object message, object? data)
    {
    }

    /// <summary>Calls the operation of an <see cref="eMessageUI"/>.</summary>
    protected void advanceMessage(object message, object? data) => m_messageUI.Advance((eMessageUI)message, data);

    protected virtual void messageChangeTab(object? data) { }
    protected virtual void messageChangeCamera(object? data) { }
    protected virtual void messageUpgrade(object? data) { }
    protected virtual void messageExpansion(object? data) { }
    protected virtual void messageHorseStatus(object? data) { }
    protected virtual void messageHorseCreate(object? data) { }
    protected virtual void messageClose(object? data) => onClose();
    protected virtual void messageLockButton(object? data) { }
    protected virtual void messageUnLockButton(object? data) { }
    protected virtual void messageResetButton(object? data) { }
    protected virtual void messageResetHorseShop(object? data) { }
    protected virtual void messageGetBoxItems(object? data) { }
    protected virtual void messageSelectItem(object? data) { }
    protected virtual void messageRefresh(object? data) { }
    protected virtual void messageCurrencyAdd(object? data) { }
    protected virtual void messageChangeName(object? data) { }
    protected virtual void messageChangeCondition(object? data) { }
    protected virtual void messageUserLevelUp(object? data) { }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_isClosing = false;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        m_isClosing = true;
    }

    private void closeNow() => UIHelper.instance.closeWindow(Owner.Name);

    /// <summary>What the window does with each message; items' events have transitions of their own.</summary>
    protected new void setEventTransition()
    {
        m_messageUI.AddTransition(eMessageUI.ChangeTab, messageChangeTab);
        m_messageUI.AddTransition(eMessageUI.ChangeCamera, messageChangeCamera);
        m_messageUI.AddTransition(eMessageUI.Upgrade, messageUpgrade);
        m_messageUI.AddTransition(eMessageUI.Expansion, messageExpansion);
        m_messageUI.AddTransition(eMessageUI.HorseStatus, messageHorseStatus);
        m_messageUI.AddTransition(eMessageUI.HorseCreate, messageHorseCreate);
        m_messageUI.AddTransition(eMessageUI.Close, messageClose);
        m_messageUI.AddTransition(eMessageUI.LockButton, messageLockButton);
        m_messageUI.AddTransition(eMessageUI.UnLockButton, messageUnLockButton);
        m_messageUI.AddTransition(eMessageUI.ResetButton, messageResetButton);
        m_messageUI.AddTransition(eMessageUI.ResetHorseShop, messageResetHorseShop);
        m_messageUI.AddTransition(eMessageUI.GetBoxItems, messageGetBoxItems);
        m_messageUI.AddTransition(eMessageUI.SelectItem, messageSelectItem);
        m_messageUI.AddTransition(eMessageUI.Refresh, messageRefresh);
        m_messageUI.AddTransition(eMessageUI.CurrencyAdd, messageCurrencyAdd);
        m_messageUI.AddTransition(eMessageUI.ChangeName, messageChangeName);
        m_messageUI.AddTransition(eMessageUI.ChangeCondition, messageChangeCondition);
        m_messageUI.AddTransition(eMessageUI.UserLevelUp, messageUserLevelUp);
    }
}
