/*
 * Takes a name from the input field and passes it on. With a horse uuid the server is asked first,
 * and message, callback and closing follow only on success; with an empty uuid cbReturn alone
 * receives the name. showValid and onOk clean and test the text in the same way, so the button
 * agrees with what onOk accepts.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Gives a horse its name, or the player himself.</summary>
public partial class UIHorseNamingWindow : UIGameWindow
{
    // The longest name that the game itself gives has 17 signs.
    private const int LongestName = 20;

    private InputField m_inputField = null!;
    private Label m_question = null!;
    private Button m_okButton = null!;
    private string m_horseUuid = "";
    private Action<string>? cbReturn;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIGameNamingWindowData naming)
            return;

        m_horseUuid = naming.horse_uuid;
        cbReturn = naming.cbReturn;
        if (m_horseUuid.Length == 0)
            m_question.Text = StringHelper.get("player_type_name");
        m_inputField.Text = naming.horseName;
        // Sets the button for the first text too; an empty name starts with it disabled.
        showValid(naming.horseName);
        m_inputField.Submitted = _ => onOk();
        m_inputField.SelectAll();
    }

    public void onOk()
    {
        string name = clean(m_inputField.Text);
        // Submitting from the field does not pass through the button, so the name is tested again
        // here.
        if (isClosing || !isValidFoalName(name))
            return;

        if (m_horseUuid.Length > 0)
        {
            requestHorseNaming(name);
            return;
        }

        cbReturn?.Invoke(name);
        onClose();
    }

    private static bool isValidFoalName(string name) => !string.IsNullOrWhiteSpace(name);

    /// <summary>What else could be pasted: line ends, and other signs that cannot be seen.</summary>
    private static string clean(string? name) => new([.. (name ?? "").Where(static sign => !char.IsControl(sign))]);

    /// <summary>
    /// A text of nothing but line ends or spaces counts as empty and disables the button.
    /// </summary>
    private void showValid(string name) => Ui.setEnabled(m_okButton, isValidFoalName(clean(name)));

    private void requestHorseNaming(string horseName)
    {
        // No answer and a refusal are treated alike: the window stays open with its text, so the
        // player can try again.
        if (GameServer.getInstance().request<S2C_HorseNaming>(new C2S_HorseNaming { horseName = horseName, horseUuid = m_horseUuid }) is not { isSuccess: true } answer)
            return;

        GameMsgHelper.post(new SetHorseNameMsg(horseName, answer.horseUuid));
        cbReturn?.Invoke(horseName);
        onClose();
    }
}
