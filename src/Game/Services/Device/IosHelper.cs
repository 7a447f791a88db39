using System.Globalization;

namespace Fernhoof.Services;

/// <summary>The device's share sheet, and the order of version names.</summary>
public static class IosHelper
{
    private const string Beta = "-beta";

    public enum VersionComparisonResult
    {
        Lesser = -1,
        Equal = 0,
        Greater = 1,
    }

    /// <summary>As <see cref="AndroidHelper.shareScreenShot"/>, but the picture goes without a description.</summary>
    public static void shareScreenShot(Component mono, string title, string description, string filename, bool needCapture, Action? callback)
    {
        AndroidHelper.assertShare(mono, title, description, filename);
        mono.StartRoutine(AndroidHelper.coShareScreenShot(filename, needCapture, path => AndroidHelper.device.share(path, title, ""), callback));
    }

    /// <summary>
    /// A <see cref="VersionComparisonResult"/>. Missing numbers count as 0; the beta versions of a release ("1.2.0-beta3") come
    /// before it.
    /// </summary>
    public static int CompareVersions(string versionA, string versionB)
    {
        var (a, betaA) = cutBeta(versionA);
        var (b, betaB) = cutBeta(versionB);
        if (a == b && betaA != betaB)
            return (betaA ?? int.MaxValue).CompareTo(betaB ?? int.MaxValue);

        string[] piecesA = a.Split('.');
        string[] piecesB = b.Split('.');
        for (int i = 0; i < Math.Max(piecesA.Length, piecesB.Length); i++)
        {
            int order = toNumber(piecesA.ElementAtOrDefault(i)).CompareTo(toNumber(piecesB.ElementAtOrDefault(i)));
            if (order != 0)
                return order;
        }

        return (int)VersionComparisonResult.Equal;
    }

    private static (string version, int? beta) cutBeta(string text)
    {
        int cut = text.IndexOf(Beta, StringComparison.Ordinal);
        return cut < 0 ? (text, null) : (text[..cut], toNumber(text[(cut + Beta.Length)..]));
    }

    private static int toNumber(string? piece) => int.TryParse(piece, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
