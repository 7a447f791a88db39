namespace MurvexHelper;

/// <summary>The build's debug switch. While it is on, the server saves after every successful request.</summary>
public static class Debugx
{
    public static bool isActive { get; set; }
}
