namespace MurvexHelper;

/// <summary>Tags by which the canvases and safe-area frames of a scene are found.</summary>
public static class Tag
{
    public const string MainCanvas = "MainCanvas";
    public const string MsgBoxCanvas = "MsgBoxCanvas";
    public const string UICamera = "UICamera";
    public const string SafeArea = "SafeArea";
    public const string SafeAreaMiddle = "SafeAreaMiddle";
    public const string SafeAreaTopMiddle = "SafeAreaTopMiddle";
    public const string SafeAreaTop = "SafeAreaTop";
    public const string SafeAreaTutorial = "SafeAreaTutorial";
    public const string FrontCanvas = "FrontCanvas";
}
