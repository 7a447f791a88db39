/*
 * Opens a message box with the foal's name and hands it showFoal as the callback that leads on to
 * the foal.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Tells the player that a foal has grown up.</summary>
public class GrownUpFoalMsg(string foalUuid, bool isCurrentFoal, string foalName) : Msg
{
    public string m_foalUuid = foalUuid;
    public bool m_isCurrentFoal = isCurrentFoal;
    public string m_foalName = foalName;

    public override void action() => GameUIHelper.getInstance().openCenterMsgBox(
        eString.Information, StringHelper.get(eString.FoalIsGrownUp, m_foalName), showFoal);

    private void showFoal()
    {
        // The farm's receivers are told without a uuid, which suits the current foal only; another
        // foal is passed to the selection window by its uuid.
        if (m_isCurrentFoal)
            Receivers.tell<IFarmHorses>(horses => horses.grownUpFoal());
        else
            GameUIHelper.getInstance().openSelectHorseWindow(UISelectHorseWindow.eAlaram.GrownUp, m_foalUuid);
    }
}
