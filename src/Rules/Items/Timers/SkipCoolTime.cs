/*
 * Answers the request to finish a timed event early. The protocol finds the item and its
 * CoolTimeRule, and the rule's skip does the checking, paying and applying on the answer it is
 * handed. An error from the rule becomes a refusal, and that answer is dropped.
 */
using Fernhoof.Missions;

namespace Fernhoof.Items;

public class C2S_SkipCoolTime : C2S
{
    public bool isShowAd;
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_SkipCoolTime() => m_pid = (int)eProtocol.SkipCoolTime;
}

public class S2C_SkipCoolTime : S2C
{
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cbDelete = new();
    public LocalBaseItem? gem;
    public LocalBaseItem? gold;
    public eMissionEvent missionEvent;
    public eMissionEvent dailyMissionEvent;
}

/// <summary>Finishes something at once: for gems, after an advert, or for nothing where there is nothing to wait for.</summary>
public class ProtocolSkipCoolTime : GameProtocol<C2S_SkipCoolTime, S2C_SkipCoolTime>
{
    protected override S2C_SkipCoolTime answer(C2S_SkipCoolTime request)
    {
        if (getDB<ItemDB>(eDB.Item).findByUuid(request.horseUuid) is not { } item)
            return refuse(eProtocolError.InvalidStudHorseId);
        // An event with no rule, or with one that cannot be skipped, gets an empty answer rather
        // than a refusal: nothing is paid, and cbDelete names no timer from the request.
        if (CoolTimeRule.find(item, request.eEvent) is not { isSkippable: true } rule)
            return new S2C_SkipCoolTime();

        var s2c = new S2C_SkipCoolTime { cbDelete = new() { id = request.horseUuid, type = (int)request.eEvent } };
        var error = rule.skip(request, item, s2c);
        return error == eProtocolError.None ? s2c : refuse(error);
    }
}
