/*
 * Asks the server for the player's horses and lists the adult males whose condition suffices for
 * breeding. The horse with the answer's curHorseUuid is listed too if fit, but marked as in use.
 */
using Fernhoof.Client;
using Fernhoof.Horses;

namespace Fernhoof.Breeding;

/// <summary>The player's own stallions, as far as they are fit enough.</summary>
public class UIStudOwnScrollView : UIStudScrollView
{
    /// <summary>Shown when there are none.</summary>
    public SceneObject? m_nobody;

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        Dispose(true);
        requestGetAllHorse((baseData as Data)?.selectCallback);
        // Counted only after the rows are in; a failed request adds none.
        m_nobody?.SetActive(itemCount == 0);
    }

    public void requestGetAllHorse(Action<LocalMyHorse, eStudHorse, int>? selectCallback)
    {
        if (GameServer.getInstance().request<S2C_GetAllHorse>(new C2S_GetAllHorse()) is not { isSuccess: true } answer)
            return;

        foreach (LocalMyHorse horse in answer.horses.getHorses().Where(isFit).ToArray())
            addItem<UIStudOwnScrollItem>(new UIStudOwnScrollItem.OwnData { horse = horse, inUse = horse.uuid == answer.curHorseUuid, selectCallback = selectCallback });
    }

    /// <summary>
    /// The needed condition depends on kind and grade, and reaching it is enough: if 50 is asked,
    /// 50 passes and 49 does not. Without a table row 0 is asked.
    /// </summary>
    private static bool isFit(LocalMyHorse horse) => horse.gender == eGender.Male && horse.isAdult()
        && horse.condition >= (GameTableHelper.instance.getTable<MatingConditionTable>(eTable.MatingCondition).find(horse.kindId, horse.grade)?.condition ?? 0);
}
