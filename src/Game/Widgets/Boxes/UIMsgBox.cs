namespace Fernhoof.Widgets;

/// <summary>A title, a text, and one button or two. It may stop game time while it is shown.</summary>
public partial class UIMsgBox : UIWindow
{
    public eSfxId m_sfxId = eSfxId.SF_Popup;

    protected Label? m_title;
    protected Label? m_body;
    protected SceneObject? m_ok;
    protected SceneObject? m_cancel;
    protected SceneObject? m_center;

    private Action? m_okCallback;
    private Action? m_cancelCallback;
    private Action<string, int>? m_okExpandCallback;
    private eType m_type;
    private bool m_isPause;
    private bool m_isTimeStopped;
    private string m_uuid = "";

    public enum eType
    {
        Center,
        OkCancel,
    }

    public Label? txtBody => m_body;
    public SceneObject? ok => m_ok;
    public SceneObject? cancel => m_cancel;

    /// <summary>The game goes on by its buttons only: the back key does not close it.</summary>
    public bool isOnlyWay { get; set; }

    /// <summary>It waits for an answer. One that stops time would also stop what opens meanwhile, and gives way.</summary>
    public bool isAsking => !isClosing && !m_isPause;

    /// <summary>It lies where windows do, with the purse in reach: it asks for what costs money.</summary>
    public bool isBelowPurse { get; private set; }

    protected string uuid => m_uuid;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is UIMsgBoxData box)
        {
            m_uuid = box.uuid;
            isBelowPurse = box.posLayer is eUIPos.Middle or eUIPos.MiddleTop;
            setType(box.type);
            setTitle(box.title);
            setBody(box.body);
            m_okCallback = box.okCallback;
            m_cancelCallback = box.cancelCallback;
            m_okExpandCallback = box.okExpandCallback;
        }

        playSfx();
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        releasePause();
        playSfx();
    }

    public void playSfx()
    {
        if (m_sfxId != eSfxId.None)
            GameSoundHelper.post(m_sfxId);
    }

    public void setType(eType type)
    {
        m_type = type;
        m_ok?.SetActive(type == eType.OkCancel);
        m_cancel?.SetActive(type == eType.OkCancel);
        m_center?.SetActive(type == eType.Center);
    }

    public void setTitle(string text)
    {
        if (m_title is null)
            return;

        m_title.Text = text;
        // Without a title there is no ribbon either.
        m_title.Owner.Parent?.SetActive(text.Length > 0);
    }

    public void setBody(string text)
    {
        if (m_body is not null)
            m_body.Text = text;
    }

    /// <summary>The OK button.</summary>
    public virtual void onOk() => confirm(eCurrency.Gem);

    /// <summary>The OK button that shows a price in gold.</summary>
    public virtual void onOkGold() => confirm(eCurrency.Gold);

    /// <summary>The Cancel button.</summary>
    public virtual void onCancel()
    {
        if (startClose())
            m_cancelCallback?.Invoke();
    }

    /// <summary>The only button.</summary>
    public void onCenter() => onOk();

    public override void back()
    {
        if (!isOnlyWay)
            base.back();
    }

    /// <summary>Closed by other means than its buttons: a box with one button counts as confirmed.</summary>
    public override void onClose()
    {
        if (isClosing)
            return;
        if (m_type == eType.Center)
            onOk();
        else
            startClose();
    }

    public virtual void setOkText(string text) => setText(m_ok, text);

    public virtual void setCancelText(string text) => setText(m_cancel, text);

    /// <summary>Names what the two buttons do, by the codes of their texts.</summary>
    public void setButtons(string okCode, string cancelCode)
    {
        setOkText(StringHelper.get(okCode));
        setCancelText(StringHelper.get(cancelCode));
    }

    public virtual void setCenterText(string text) => setText(m_center, text);

    /// <summary>Stops game time as long as the box is seen. The window that covers it may need time to go on.</summary>
    public void setPause(bool isPause)
    {
        m_isPause = isPause;
        stopTime(isPause && Owner.ActiveInHierarchy);
    }

    /// <summary>Lets time go on and leaves. False when the box is leaving already.</summary>
    protected bool startClose()
    {
        if (isClosing)
            return false;

        releasePause();
        base.onClose();
        return true;
    }

    protected static void setText(SceneObject? button, string text)
    {
        if (button?.GetComponentInChildren<Label>(includeInactive: true) is { } label)
            label.Text = text;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        stopTime(m_isPause);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        stopTime(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        releasePause();
    }

    private void confirm(eCurrency currency)
    {
        if (!startClose())
            return;

        m_okCallback?.Invoke();
        m_okExpandCallback?.Invoke(m_uuid, (int)currency);
    }

    private void releasePause() => setPause(false);

    private void stopTime(bool isStopped) => TimeHelper.hold(ref m_isTimeStopped, isStopped);
}
