namespace Fernhoof.Races;

/// <summary>The player asks his horse to go aside: -1 to the inner rail, 1 outwards, 0 straight on.</summary>
public class setSteering(float side) : Msg
{
    public float m_side = side;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>() is not null)
            RaceHorseHelper.instance.setMyHorseSteering(m_side);
    }
}
