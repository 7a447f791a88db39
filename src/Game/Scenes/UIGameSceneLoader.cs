using Engine.Hosting;
using Fernhoof.Widgets;

namespace Fernhoof.Scenes;

/// <summary>The loading screen between all scenes but races.</summary>
public partial class UIGameSceneLoader : UISceneLoader
{
    /// <summary>Shown to those who build the game.</summary>
    private SceneObject? m_debug;

    private Label? m_version;

    protected override void OnWake()
    {
        base.OnWake();
        m_debug?.SetActive(Debugx.isActive);
        if (m_version is not null)
            m_version.Text = StringHelper.get("app_version", AppInfo.Version);
    }
}
