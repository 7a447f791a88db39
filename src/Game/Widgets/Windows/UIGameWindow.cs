/*
 * Adds a sound to the setup and the disposal of a window; eSfxId.None keeps either one silent.
 */
namespace Fernhoof.Widgets;

/// <summary>Base of the game's windows.</summary>
public abstract class UIGameWindow : UIWindow
{
    public eSfxId m_openSfxId = eSfxId.SF_Popup;
    public eSfxId m_closeSfxId = eSfxId.SF_Popup;

    public override void initialize(UIWidgetData data)
    {
        // Posted before the base sets up, so m_openSfxId must be chosen before this call.
        playSfx(m_openSfxId);
        base.initialize(data);
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            playSfx(m_closeSfxId);
    }

    public void playSfx(eSfxId id)
    {
        if (id != eSfxId.None)
            GameSoundHelper.post(id);
    }
}
