namespace Fernhoof.Widgets;

/// <summary>A request to open a widget. Each window adds what it needs to know.</summary>
public class UIWidgetData
{
    /// <summary>Name of the widget's object; windows and panels are found again by it.</summary>
    public string name = "";

    public eUIPos posLayer;

    /// <summary>Counts only in the bottom layer.</summary>
    public SceneObject? parent;

    /// <summary>Path of the template.</summary>
    public string resPath = "";

    /// <summary>Runs when the widget is gone, however it went.</summary>
    public Action? destroyCallback;

    public SetParentOption setParentOption = SetParentOption.fullAndReset();
}
