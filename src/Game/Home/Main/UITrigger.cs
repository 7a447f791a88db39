using Engine.Input;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Care;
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
        if (!InputState.Current.WasPressed() || !isOnFarm() || GraphicHelper.isPointerOverUi() || Camera.Main is not { } camera || !GraphicHelper.isPicking(camera, m_collider) || isBehindTreat(camera))
            return;

        if (m_eFarmHouse == eFarmHouse.HorseHouse)
            GameMsgHelper.post(new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse));
        else if (m_eFarmHouse == eFarmHouse.Trainning)
            GameMsgHelper.post(new LoadFarmSceneMsg(eScene.Training, eMainMenu.Training));
    }

    /// <summary>On the screen a treat at the far fence lies over the house behind it, and is what the player means.</summary>
    private bool isBehindTreat(Camera camera) =>
        World.FindComponent<HorseFollowEventTarget>() is { } treat && GraphicHelper.isPicking(camera, treat.m_collider);

    /// <summary>Not behind a window, and in none of the other places.</summary>
    private static bool isOnFarm() => !UIHelper.isNullInstance() && UIHelper.instance.windowHelper.getCurrentWindow() is UIFarmMainMiddle;
}
