using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A continent on the map of the world.</summary>
public partial class UIRaceWorldScrollItem : Component
{
    public eContinental m_eContinental;

    private Label m_name = null!;
    private Open m_open = null!;
    private Lock m_lock = null!;
    private UIRaceWorldMapScrollItem m_land = null!;

    /// <summary>The way that leads here; the first continent has none.</summary>
    private CanvasGroup? m_fromLine;

    private WorldRow? row => GameTableHelper.instance.getRow<WorldRow>(eTable.WorldTable, (int)m_eContinental);

    /// <param name="highestOpenContinental">The continent that the player has reached.</param>
    public void initWorld(int highestOpenContinental)
    {
        if (row is not { } world)
            return;

        m_name.Text = StringHelper.get(world.nameId);
        if (highestOpenContinental < (int)m_eContinental)
            setLock(world);
        else
            setOpen(highestOpenContinental);
    }

    public void onClickWorld() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceCountryMapWindowData
    {
        resourceId = eResource.UIRaceCountryMapWindow,
        eContinent = m_eContinental,
    });

    /// <summary>Tells why the continent is closed.</summary>
    public void onClickLimit()
    {
        if (row is { } world)
            GameMsgHelper.post(new ToastMsg(StringHelper.get(world.active ? "system_worldmap_cannot" : "system_update_next"), false));
    }

    private void setLock(WorldRow world)
    {
        setLockOrOpen(isOpen: false);
        m_name.Owner.SetActive(world.active);
        m_lock.update.SetActive(!world.active);
        if (m_fromLine is not null)
            m_fromLine.Alpha = 0.5f;
    }

    private void setOpen(int highestOpenContinental)
    {
        setLockOrOpen(isOpen: true);
        m_name.Owner.SetActive(true);
        bool isLast = highestOpenContinental == (int)m_eContinental;
        m_open.last.SetActive(isLast);
        m_open.past.SetActive(!isLast);
    }

    private void setLockOrOpen(bool isOpen)
    {
        m_open.gameObject.SetActive(isOpen);
        m_lock.gameObject.SetActive(!isOpen);
        m_land.setMapEnble(isOpen);
    }

    /// <summary>An open continent: the one that was reached, or one before it.</summary>
    private sealed record Open(SceneObject gameObject, SceneObject last, SceneObject past);

    /// <summary>A closed one, which may be still to come.</summary>
    private sealed record Lock(SceneObject gameObject, SceneObject update);
}
