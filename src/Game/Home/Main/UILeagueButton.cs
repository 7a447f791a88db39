using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The way to the leagues, bright while a season runs.</summary>
public class UILeagueButton : UIItemStatus
{
    public SceneObject m_objOn = null!;
    public SceneObject m_objOff = null!;

    protected override void eventOpening(object? obj) => show(true);

    protected override void eventOpenDone(object? obj) => show(false);

    private void show(bool isOpen)
    {
        m_objOn.SetActive(isOpen);
        m_objOff.SetActive(!isOpen);
    }
}
