using Engine.Hosting;

namespace MurvexHelper;

/// <summary>Turns the first error that no code dealt with into a report which the player can send, and ends the game.</summary>
public abstract class ExceptionHelper<T> : NonMonoSingleton<T>
    where T : class, new()
{
    private static Action<LogEntry>? m_listener;

    private Crypto m_crypto;
    private string m_mailAddress = "";
    private bool m_isReporting;

    /// <summary>Called before any other service starts, so that their failures are reported too.</summary>
    public void initialize(string mailAddress, Crypto crypto)
    {
        m_mailAddress = mailAddress;
        m_crypto = crypto;
        m_isReporting = false;

        // A game started again in the same process has a new helper: the old one must not report too.
        Log.Written -= m_listener;
        Log.Written += m_listener = logCallback;
    }

    /// <summary>Nobody to write to: the report can only be kept.</summary>
    protected bool hasNoAddress => m_mailAddress.Length == 0;

    /// <summary>Writes the report beside the saved game, and answers where; null when that fails too.</summary>
    public static string? saveReport(string condition, string stackTrace)
    {
        try
        {
            string folder = Directory.CreateDirectory(Path.Combine(AppInfo.DataFolder, "reports")).FullName;
            string file = Path.Combine(folder, $"{Clock.Current.Now:yyyy-MM-dd HH.mm.ss}.txt");
            File.WriteAllText(file, $"{AppInfo.Name} {AppInfo.Version}\n\n{condition}\n{stackTrace}\n");
            return file;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The report could not be saved: {e.Message}");
            return null;
        }
    }

    public void sendMail(string stackTrace, string? data) =>
        SystemHelper.sendExceptionMail(getMailBody(stackTrace), m_mailAddress, data);

    public string getMailBody(string stackTrace) => stackTrace;

    /// <summary>Program, version and error in one text, encrypted unless the pair is empty.</summary>
    public string getStackTraceEncode(string condition, string stackTrace)
    {
        string text = $"{AppInfo.Name}\n{AppInfo.Version}\n\n{condition}\n{checkStackTrace(stackTrace)}";
        return m_crypto.isEmpty() ? text : AES.Encode(text, m_crypto);
    }

    /// <summary>Where the program is now, when the error did not say where it came from.</summary>
    public string checkStackTrace(string? stackTrace) =>
        string.IsNullOrEmpty(stackTrace) ? Environment.StackTrace : stackTrace;

    public void quitApplication() => World.Current.Quit();

    protected virtual void openSendMailMsgBox(string condition, string stackTrace)
    {
    }

    protected virtual void openEditorMsgBox(string condition, string stackTrace)
    {
    }

    private void logCallback(LogEntry entry)
    {
        // One box: an error of every frame, or one of the box itself, must not open more. The game ends after it.
        if (entry.Exception is null || m_isReporting)
            return;

        m_isReporting = true;
        try
        {
            openSendMailMsgBox($"{entry.Exception.GetType().Name}: {entry.Exception.Message}", entry.Exception.ToString());
        }
        catch (Exception e)
        {
            // What broke may be what the box needs. A game that can't ask must not stay open dead.
            Log.Error($"The error could not be shown: {e.Message}");
            quitApplication();
        }
    }
}
