using System.Globalization;

namespace Fernhoof.Services;

/// <summary>The version of the system that the game runs on.</summary>
public static class AndroidVersion
{
    // The last one on which programs could show notices unasked.
    private const int SnowCone = 32;

    public static string BASE_OS => AndroidHelper.device.operatingSystem;

    public static string CODENAME => "REL";

    public static string INCREMENTAL => Environment.OSVersion.Version.Build.ToString(CultureInfo.InvariantCulture);

    /// <summary>0: no preview.</summary>
    public static int PREVIEW_SDK_INT => 0;

    public static string RELEASE => Environment.OSVersion.Version.ToString(2);

    public static string SDK => SDK_INT.ToString(CultureInfo.InvariantCulture);

    public static int SDK_INT => AndroidHelper.getApiLevel();

    /// <summary>Desktops don't name one.</summary>
    public static string SECURITY_PATCH => "";

    public static bool isTiramisuAndAbove() => SDK_INT > SnowCone;
}
