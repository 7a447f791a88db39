/*
 * Decides by a random draw whether the current horse does a trick, and keeps the result in the
 * trick's LocalPlayWith entry. A trick that is still waiting is refused before the draw, so asking
 * too early does not count as a refusal by the horse.
 */
using Fernhoof.Horses;

namespace Fernhoof.Care;

public class C2S_RunPlayWith : C2S
{
    public ePlayWithId playWithId;

    public C2S_RunPlayWith() => m_pid = (int)eProtocol.RunPlayWith;
}

public class S2C_RunPlayWith : S2C
{
    public string horseUuid = "";
    public bool isRefuse;
    public string horseName = "";
    public LocalPlayWith playWith = null!;
}

/// <summary>Asks the horse for a trick. It does not always want to, and after one it rests.</summary>
public class ProtocolRunPlayWith : GameProtocol<C2S_RunPlayWith, S2C_RunPlayWith>
{
    protected override S2C_RunPlayWith answer(C2S_RunPlayWith request)
    {
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);
        if (getRow<PlayWithRow>(eTable.PlayWith, (int)request.playWithId) is not { } row
            || getDB<PlayWithDB>(eDB.PlayWith).find(request.playWithId) is not { } playWith)
        {
            return refuse(eProtocolError.FailedFindRow);
        }

        if (TimeHelper.isCoolTime(playWith.coolTime))
            return refuse(eProtocolError.IsCoolTime);

        float refuseProbability = getRow<PlayWithRefuseProbabilityRow>(eTable.PlayWithRefuseProbability, 1)?.getProbability(request.playWithId) ?? 0f;
        // At a chance of 0.25 a draw of 0.2 refuses and one of 0.25 obeys.
        bool isRefuse = RandomSource.Current.Value < refuseProbability;
        playWith.refuseCount = isRefuse ? playWith.refuseCount + 1 : 0;
        // With maxTryCount 3, the first two refusals in a row start no wait and the third does. A
        // trick that is done starts it at once.
        if (!isRefuse || playWith.refuseCount >= row.maxTryCount)
            playWith.coolTime = TimeHelper.getCoolTime(row.coolTime);

        return new S2C_RunPlayWith { horseUuid = horse.uuid, horseName = horse.name, isRefuse = isRefuse, playWith = playWith };
    }
}
