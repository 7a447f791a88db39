namespace Fernhoof.Client;

/// <summary>The farm horse has gained experience.</summary>
public class SetHorseLevelExp(LevelExp levelExp) : Msg
{
    public LevelExp m_levelExp = levelExp;

    public override void action() => UIScene.instance<IFarmScreen>()?.setHorseLevelExp(m_levelExp);
}
