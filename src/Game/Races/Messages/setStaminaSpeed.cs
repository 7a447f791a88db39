namespace Fernhoof.Races;

/// <summary>What the player's horse has left of its stamina, from 1 to 0.</summary>
public class setStaminaSpeed(float endurance) : Msg
{
    public float m_endurance = endurance;

    public override void action() => UIScene.instance<IRaceHud>()?.setCurStaminaValue(m_endurance);
}
