using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>Plays with the chosen horse on the pasture: the camera goes along with it.</summary>
public partial class UIPlayWithWindow : UIGameWindow
{
    private UIPlayWithMenu m_menu = null!;
    private FarmHorse? m_horse;

    private static FarmHorse? current => FarmEntityHelper.isNullInstance() ? null : FarmEntityHelper.instance.findCurrentHorse();

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_menu.initialize();
        callHorse();
    }

    /// <summary>The shop may have lain over the window: it sends the camera home, and the horse may have been sold or lent from there.</summary>
    public override void refresh()
    {
        base.refresh();
        if (m_horse.IsAlive())
            m_horse.callCamera();
        else if (FarmEntityHelper.isAnyHome)
            callHorse();
        else
            onClose();
    }

    /// <summary>The chosen horse may come home while another one plays in its place.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!m_horse.IsAlive() || m_horse == current)
            return;

        m_horse.resumeLife();
        callHorse();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        GameMsgHelper.post(new setEnableBottomUI(false));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (!m_horse.IsAlive())
            return;

        m_horse.resumeLife();
        FarmHorse.cancelPhotoCamera();
    }

    /// <summary>It waits for the player instead of following plans of its own.</summary>
    private void callHorse()
    {
        m_horse = current;
        if (m_horse is null)
            return;

        FarmHelper.instance.GetFarmHorseAnimationController().stopHorse();
        m_horse.suspendLife();
        m_horse.crossFade(eHorseAnimation.Idle, eHorseAnimation.None);
        m_horse.callCamera();
    }
}
