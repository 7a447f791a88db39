using Engine.Input;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>Lets the player enter a house of the farm by touching it.</summary>
public class UITrigger : Component
{
    public eFarmHouse m_eFarmHouse;
    public Collider m_collider = null!;

    protected override void OnUpdate()
    {
        if (!InputState.Current.WasPressed() || !isOnFarm() || GraphicHelper.isPointerOverUi() || Camera.Main is not { } camera || !GraphicHelper.isPicking(camera, m_collider))
            return;

        if (m_eFarmHouse == eFarmHouse.HorseHouse)
            GameMsgHelper.post(new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse));
        else if (m_eFarmHouse == eFarmHouse.Trainning)
            GameMsgHelper.post(new LoadFarmSceneMsg(eScene.Training, eMainMenu.Training));
    }

    /// <summary>Not behind a window, and in none of the other places.</summary>
    private static bool isOnFarm() => !UIHelper.isNullInstance() && UIHelper.instance.windowHelper.getCurrentWindow() is UIFarmMainMiddle;
}
