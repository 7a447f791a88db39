using Engine.Input;
using Fernhoof.Widgets;

namespace Fernhoof.Scenes;

/// <summary>The root of every scene's interface. It shows where the player touches the screen, if the scene wants that.</summary>
public class UIGameScene : UIScene, IToastScreen
{
    public bool m_isLoadTouchEffect;

    internal Label m_waitText = null!;

    /// <summary>Over all windows: a notice often tells of something that was done in one.</summary>
    internal SceneObject? m_toastMsgParent;

    private UITouchEffect? m_touchEffect;

    public bool isTouchVisible { get; set; } = true;

    public override void initialize()
    {
        base.initialize();
        loadTouchEffect();
    }

    public override void update()
    {
        base.update();
        updateTouchEffect();
    }

    public override void setActiveWait(bool isBlock, string message)
    {
        m_waitText.Text = message.Length > 0 ? message : StringHelper.get("common_load_data");
        base.setActiveWait(isBlock, message);
    }

    public virtual void showToastMsg(string message, bool isPositive) => GameUIHelper.getInstance().showToast(m_toastMsgParent, message, isPositive);

    public void loadTouchEffect()
    {
        if (m_isLoadTouchEffect)
            m_touchEffect = UITouchEffect.create();
    }

    public void disposeTouchEffect()
    {
        m_touchEffect.OrNull()?.Dispose();
        m_touchEffect = null;
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            disposeTouchEffect();
    }

    private void updateTouchEffect()
    {
        if (isTouchVisible && InputState.Current.WasPressed(PointerButton.Primary))
            m_touchEffect.OrNull()?.play(InputState.Current.Pointer);
    }
}
