namespace Fernhoof.Widgets;

/// <summary>An open game window that messages can be sent to, by the name of its resource.</summary>
public sealed record UISendMessage(string uuid, UIWindow window, UIGameWindowData data);
