/*
 * Gives the condition to the views whose uuid matches this horse, then to the top bars.
 */
namespace Fernhoof.Client;

/// <summary>A horse has a new condition.</summary>
public class SetConditionMsg(float condition, string horseUuid) : Msg
{
    public float m_condition = condition;
    public string m_horseUuid = horseUuid;

    public override void action()
    {
        Receivers.tell<IHorseView>(view =>
        {
            if (view.horseUuid == m_horseUuid)
                view.setCondition(m_condition);
        });
        // ITopBar carries no uuid to compare, so it takes the value for any horse.
        Receivers.tell<ITopBar>(bar => bar.setCondition(m_condition));
    }
}
