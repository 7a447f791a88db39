namespace Fernhoof.Widgets;

/// <summary>A request to open a message box.</summary>
public class UIMsgBoxData : UIWindowData
{
    public string title = "";
    public string body = "";
    public Action? okCallback;
    public Action? cancelCallback;
    public UIMsgBox.eType type;

    // Captions for the buttons, where they are other ones than usual: Cancel, the only one, OK.
    public string left = "";
    public string center = "";
    public string right = "";

    // Small notes below them.
    public string leftDown = "";
    public string centerDown = "";
    public string rightDown = "";

    /// <summary>Whether OK can be chosen now.</summary>
    public bool isOkEnabled = true;

    /// <summary>The item that the box is about.</summary>
    public string uuid = "";

    /// <summary>Runs after OK with the uuid and the <see cref="eCurrency"/> that was chosen to pay with.</summary>
    public Action<string, int>? okExpandCallback;
}
