namespace Fernhoof.Widgets;

/// <summary>The panels of the present scene, by their names.</summary>
public sealed class UIPanelHelper
{
    private readonly Dictionary<string, UIPanel> m_panels = [];

    /// <summary>The panel of that name; made when there is none yet.</summary>
    public T? open<T>(UIPanelData data)
        where T : UIPanel
    {
        if (get<UIPanel>(data.name) is { } known)
            return known as T;

        if (Templates.Build(data.resPath) is not { } built)
        {
            Log.Warning($"Panel '{data.name}' has no template at '{data.resPath}'.");
            return null;
        }

        UIPanel panel = built.GetComponent<UIPanel>()
            ?? throw new InvalidOperationException($"The template '{data.resPath}' is no panel.");
        built.Name = data.name;
        m_panels[data.name] = panel;
        UIHelper.setParent(data.parent, built, data.setParentOption);
        panel.initialize(data);
        panel.open();
        return panel as T;
    }

    public void close(string name)
    {
        if (m_panels.Remove(name, out UIPanel? panel) && panel.IsAlive())
            panel.Dispose();
    }

    public T? get<T>(string name)
        where T : UIPanel => m_panels.GetValueOrDefault(name).OrNull() as T;

    public bool exist(string name) => get<UIPanel>(name) is not null;

    /// <summary>Forgets the panels; they leave with their scene.</summary>
    public void Dispose() => m_panels.Clear();
}
