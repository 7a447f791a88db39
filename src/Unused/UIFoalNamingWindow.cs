/*
 * Takes a name from an input field and hands it to the callback in the window's data. The button
 * and the submitting of the field both lead to onOk, which checks the name, calls back and closes.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Asks for the name of a foal.</summary>
public class UIFoalNamingWindow : UIGameWindow
{
    private const int LongestName = 12;

    private InputField m_inputField = null!;
    private Action<string>? m_nameCallback;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_nameCallback = ((UIFoalNamingWindowData)data).nameCallback;
        m_inputField.Submitted = _ => onOk();
        m_inputField.SelectAll();
    }

    /// <summary>Without a name the window stays.</summary>
    public void onOk()
    {
        // isClosing keeps a second confirmation from calling back again while the window goes
        // away.
        if (isClosing || !isValidFoalName(m_inputField.Text))
            return;

        m_nameCallback?.Invoke(m_inputField.Text);
        onClose();
    }

    /// <summary>
    /// Refuses an empty name or one of blanks alone. A name with blanks around it passes and is
    /// handed over untrimmed.
    /// </summary>
    public bool isValidFoalName(string name) => !string.IsNullOrWhiteSpace(name);

    [Template("UI/Prefab/UIFoalNamingWindow")]
    private static SceneObject build()
    {
        var window = new UIFoalNamingWindow { m_inputField = Ui.input("Name", RectTransform.TopBar(68f, 60f, 60f, 80f), StringHelper.get(eString.Name), LongestName) };
        // null stands where a close action could go, so the title bar is given none.
        return Ui.asWindow(window, Ui.window("UIFoalNamingWindow", 560f, 300f, StringHelper.get(eString.Name), null,
            window.m_inputField,
            Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 30f, 260f, 72f), StringHelper.get("common_ok"), window.onOk))));
    }
}

public class UIFoalNamingWindowData : UIGameWindowData
{
    /// <summary>
    /// May be null; the window then just closes after a valid name.
    /// </summary>
    public Action<string>? nameCallback;
}
