namespace MurvexHelper;

/// <summary>Runs loading steps one after the other, behind a loading screen when there is one.</summary>
public class SceneLoader
{
    private readonly List<SceneLoaderItem> m_items = [];

    public void add(SceneLoaderItem item)
    {
        if (Logx.isActive)
            Logx.assert(item is not null, "Invalid SceneLoader.add parameter, item is null");
        m_items.Add(item!);
    }

    /// <summary>Without a given screen the loader asks for its own.</summary>
    public void run(UISceneLoader? uiLoader = null)
    {
        if (Logx.isActive)
            Logx.assert(m_items.Count > 0, "Failed SceneLoader run, m_items is empty");

        uiLoader ??= createUILoader();
        if (uiLoader is null)
            runItem(0, null);
        else
            uiLoader.fadeOut(() => runItem(0, uiLoader));
    }

    /// <summary>The loading screen of this loader; none in the base.</summary>
    protected virtual UISceneLoader? createUILoader() => null;

    private void runItem(int index, UISceneLoader? uiLoader)
    {
        if (index >= m_items.Count)
        {
            uiLoader?.fadeIn();
            return;
        }

        uiLoader?.setTitle(m_items[index].name);
        m_items[index].run(progress =>
        {
            uiLoader?.setProgress(progress);
            if (progress >= 1f)
                runItem(index + 1, uiLoader);
        });
    }
}
