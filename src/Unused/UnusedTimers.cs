using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Unused;

/// <summary>Timers by the uuid of a horse alone. They end with one request and leave the farm's own timers as they are.</summary>
public static class UnusedTimers
{
    private const int PlainType = 0;

    extension(GameCoolTimeHelper timers)
    {
        /// <summary>Sets the end of a timer that the server has already.</summary>
        public void requestSetCoolTime(string id, int type, long coolTime) =>
            ask<S2C_SetCoolTime>(new C2S_SetCoolTime { id = id, type = type, coolTime = coolTime });

        public void requestGrownUpFoal(string foalUuid) => ask<S2C_GrownUpFoal>(new C2S_GrownUpFoal { foalUuid = foalUuid });

        public void requestEndTraining(string horseUuid) => ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = horseUuid });

        /// <summary>Counts down the growth of every foal that the server names.</summary>
        public void requestGetFoalGrownUpCoolTime()
        {
            if (GameServer.getInstance().request<S2C_GetFoalGrownUpCoolTime>(new C2S_GetFoalGrownUpCoolTime()) is not { isSuccess: true } answer)
                return;

            foreach (var (uuid, end) in answer.coolTimes)
                timers.addFoalGrownUpCoolTime(uuid, end);
        }

        public void addFoalGrownUpCoolTime(string foalUuid, long coolTime) => timers.addPlain(foalUuid, coolTime, timers.requestGrownUpFoal);

        public void addTrainingCoolTime(LocalCoolTime coolTime) => timers.addPlain(coolTime.id, coolTime.coolTime, timers.requestEndTraining);

        /// <summary>Tells the player when the mating is over.</summary>
        public void addMatingCoolTime(LocalCoolTime coolTime) => timers.addPlain(coolTime.id, coolTime.coolTime, static uuid =>
        {
            if (GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is { isSuccess: true } answer)
                GameMsgHelper.post(new MatingCompleteMsg(uuid, uuid == answer.horse.uuid));
        });

        /// <summary>Does what follows on the end of a free thing's timer, and leaves the countdown to whoever watches it.</summary>
        public void endFreeEventCoolTime(string id)
        {
            if (ItemHelper.instance.findItemByUuid(id) is { } item)
                timers.setHorseEventEnd(item);
        }

        private void addPlain(string uuid, long coolTime, Action<string> ended)
        {
            if (Logx.isActive)
                Logx.assert(!string.IsNullOrEmpty(uuid), "Invalid horse uuid {0}", uuid);
            if (!TimeHelper.isCoolTime(coolTime))
                return;

            timers.addListener<CoolTimeListener>(uuid, PlainType, coolTime, 0, false);
            timers.regist(new CoolTimeListener.RegistCallback
            {
                id = uuid,
                type = PlainType,
                end = (id, type) =>
                {
                    ended(id);
                    timers.delListener(id, type);
                },
            });
            timers.restart(uuid, PlainType, coolTime);
        }
    }

    private static void ask<T>(C2S request)
        where T : S2C => GameServer.getInstance().requestCallback<T>(request, static _ => { });
}
