using System.Numerics;
using Engine.Input;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>
/// A treat on the pasture. When the player touches it in time the horse comes for it, and another one appears, until there
/// have been enough. The horse may take as long as the player could.
/// </summary>
public partial class HorseFollowEventTarget : PoolObject
{
    private const float HudHeight = 1.5f;

    public Collider m_collider = null!;
    public StateAnimator m_animator = null!;

    /// <summary>Over it a countdown can be shown.</summary>
    public SceneObject m_hudDummy = null!;

    private bool m_isReady;
    private int m_runCount;
    private long m_touchTime;
    private Routine? m_coCoolTime;
    private UIHorseFollowEventCoolTime? m_uiCoolTime;

    public enum eAnimation
    {
        Show,
        Hide,
    }

    public SceneObject hudDummy => m_hudDummy;

    private static HorseFollowEventRow? row => GameTableHelper.instance.getRow<HorseFollowEventRow>(eTable.HorseFollowEvent, 1);

    private static HorseEventHandler events => HorseEventHandler.instance;

    /// <summary>Not in a window, and not stroking the horse that stands before the treat.</summary>
    private static bool isOnPasture => GameUIHelper.getInstance().isCurrentWindow(eResource.UIFarmMainMiddle);

    /// <summary>A place on the pasture where neither the treat nor its countdown lies under a button.</summary>
    internal static void findPlace(Action<bool, Vector3> callback)
    {
        var room = new ScreenRoom();
        if (UIHelper.instance.mainCanvas is { } canvas)
            room.look(canvas, except: null);
        FarmHorseController.getInstance().getHorseFollowEventTargetPosition(place => Camera.Main is { } camera && room.isFree(getSeen(camera, place)), callback);
    }

    public void start()
    {
        m_runCount = 1;
        show();
    }

    /// <summary>The next treat lies somewhere else.</summary>
    public void restart()
    {
        m_runCount++;
        if (isAllRun())
        {
            end();
            return;
        }

        findPlace((isFound, position) =>
        {
            if (!this.IsAlive())
                return;
            if (!isFound)
            {
                end();
                return;
            }

            Transform.Position = position;
            show();
        });
    }

    public void end()
    {
        m_isReady = false;
        stopCoolTime();
        setAnimation(eAnimation.Hide);
        events.endFollowEvent();
    }

    public void endCoolTime()
    {
        m_isReady = false;
        end();
    }

    public bool isAllRun() => row is null || row.consecutiveTimes < m_runCount;

    /// <summary>The horse was quick enough.</summary>
    public bool isSuccess(long startTime) => TimeHelper.getSecondUntilNow(startTime) <= (row?.eventTime ?? 0);

    public void moveHorse()
    {
        m_isReady = false;
        m_touchTime = Clock.Current.Now.Ticks;
        stopCoolTime();
        m_coCoolTime = After(row?.eventTime ?? 0, endCoolTime);
        FarmHelper.instance.GetFarmHorseAnimationController().leadHorse();
        // It is there when its nose is.
        if (FarmEntityHelper.instance.findCurrentHorse() is { } horse)
            horse.walk(eHorseAnimation.FastWalk, Transform.Position, horse.m_agent.Reach.Ahead, arrive);
    }

    public void setAnimation(eAnimation animation) => m_animator.Play(animation.ToString());

    public void createCoolTimeHud(int seconds)
    {
        stopCoolTime();
        m_coCoolTime = After(seconds, endCoolTime);
        m_uiCoolTime = CountdownBubble.open<UIHorseFollowEventCoolTime>(
            new UIHorseFollowEventCoolTimeData { resourceId = eResource.UIHorseFollowEventCoolTime, coolTime = seconds, positionDummy = m_hudDummy });
    }

    /// <summary>It has faded away.</summary>
    public void onEndAnimationEvent() => Dispose(true);

    protected override void OnUpdate()
    {
        if (m_isReady && InputState.Current.WasPressed() && isOnPasture && !GraphicHelper.isPointerOverUi()
            && Camera.Main is { } camera && GraphicHelper.isPicking(camera, m_collider))
            moveHorse();
    }

    private static Rect getSeen(Camera camera, Vector3 place)
    {
        Vector2 low = toCanvas(place), high = toCanvas(place + (Vector3.UnitY * HudHeight));
        return Rect.Between(low - new Vector2(CountdownBubble.Wide * 0.5f, 0f), high + new Vector2(CountdownBubble.Wide * 0.5f, CountdownBubble.Top));

        Vector2 toCanvas(Vector3 world)
        {
            Vector3 seen = camera.WorldToScreen(world), canvas = CanvasRoot.ScreenToWorld(new(seen.X, seen.Y));
            return new Vector2(canvas.X, canvas.Y) / CanvasRoot.Unit;
        }
    }

    private void show()
    {
        m_isReady = true;
        setAnimation(eAnimation.Show);
        createCoolTimeHud(row?.eventTime ?? 0);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        stopCoolTime();
    }

    private void stopCoolTime()
    {
        m_coCoolTime?.Stop();
        m_uiCoolTime.OrNull()?.Owner.Destroy();
        m_uiCoolTime = null;
    }

    private void arrive()
    {
        // For the next treat, but not for ever: by then the player may be busy with something else.
        FarmHelper.instance.playHorse(isSelfPlay: false);
        stopCoolTime();
        if (!isSuccess(m_touchTime))
        {
            end();
            return;
        }

        // The next treat waits until the player has read what the last one brought.
        if (!GameServer.getInstance().requestReceiveItemEventReward(eItemEvent.Follow, _ => this.OrNull()?.restart()))
            end();
    }
}
