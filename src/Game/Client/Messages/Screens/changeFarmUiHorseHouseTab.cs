namespace Fernhoof.Client;

/// <summary>Opens the stable on a tab, at a horse.</summary>
public class changeFarmUiHorseHouseTab(eHorseHouseTab tab, string horseUuid) : Msg
{
    public eHorseHouseTab m_tab = tab;
    public string m_horseUuid = horseUuid;

    public override void action() => UIScene.instance<IFarmScreen>()?.changeFarmUiHorseHouseTab(m_tab, m_horseUuid);
}
