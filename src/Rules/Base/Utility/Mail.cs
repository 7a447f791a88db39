namespace MurvexHelper;

/// <summary>Opens the player's mail program with a prepared message.</summary>
public static class Mail
{
    public static void send(string mailto, string subject, string body, string? bodyData)
    {
        string url = "mailto:" + mailto + "?subject=" + escapeUrl(subject) + "&body=" + escapeUrl(body);
        if (!string.IsNullOrEmpty(bodyData))
            url += escapeUrl("\n\n" + bodyData);
        SystemHelper.openUrl(url);
    }

    /// <summary>Spaces become %20: mail programs show a plus sign as it stands.</summary>
    public static string escapeUrl(string url) => Uri.EscapeDataString(url);
}
