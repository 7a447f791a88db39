namespace Fernhoof.Tests;

public class WayHomeTests
{
    /// <summary>However deep the player looks into his horses, the way back to the farm is there again afterwards.</summary>
    [TestCase(eScene.HorseHouse, eMainMenu.HorseHouse, eResource.UIHorseRoomWindow)]
    [TestCase(eScene.Training, eMainMenu.Training, eResource.UITrainingWindow)]
    public void theWayHomeComesBack(eScene place, eMainMenu menu, eResource window)
    {
        using var visit = new FarmVisit();
        GameMsgHelper.post(new LoadFarmSceneMsg(place, menu));
        Assert.That(visit.host.RunUntil(() => isWayHome() && GameUIHelper.getInstance().isExistWindow(window), 20f), "there is no way home at first");

        visit.host.Run(1f);
        FarmHorseController.getInstance().openHorseManage();
        visit.host.Run(1f);
        visit.host.World.FindComponent<UIHorseProfileScrollWindow>()!.Owner.GetComponentInChildren<UIHorseProfile>()!.onHorseInfo();
        visit.host.Run(1f);
        Assert.That(isWayHome(), Is.False);
        for (int i = 0; i < 2; i++)
        {
            UIHelper.instance.backWindow();
            visit.host.Run(1f);
        }

        Assert.That(isWayHome());

        bool isWayHome() => visit.host.World.FindComponent<UIFarmMainBottom>() is { Owner.ActiveInHierarchy: true };
    }
}
