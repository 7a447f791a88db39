/*
 * Reports a finished mating in a message box titled with the horse's name, and hands the box
 * showHorse as its callback.
 */
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Tells the player that a horse's mating is over, and leads him to it.</summary>
public class MatingCompleteMsg(string horseUuid, bool isCurrentHorse) : Msg
{
    public string m_horseUuid = horseUuid;
    public bool m_isCurrentHorse = isCurrentHorse;

    public override void action()
    {
        // The message holds only the uuid, so the name is requested first. Without a successful
        // answer no box opens.
        if (LocalServer.instance.request<S2C_GetHorse>(new C2S_GetHorse { horseUuid = m_horseUuid }) is not { isSuccess: true } answer)
            return;

        GameUIHelper.getInstance().openCenterMsgBox(answer.localHorse.name, StringHelper.get(eString.MatingIsComplete),
            showHorse);
    }

    private void showHorse()
    {
        // The mating window is opened without a uuid, so it serves the current horse only; another
        // horse goes to the selection window by its uuid.
        if (m_isCurrentHorse)
            GameUIHelper.getInstance().openMatingWindow();
        else
            GameUIHelper.getInstance().openSelectHorseWindow(UISelectHorseWindow.eAlaram.Mating, m_horseUuid);
    }
}
