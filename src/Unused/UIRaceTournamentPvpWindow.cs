/*
 * Searches for an opponent through PlayFabHelper and shows both players' avatars. Opening the
 * window runs startMatch, which asks for the player's own avatar, fetches the current horse from
 * the server and sends its stats as JSON. The answer comes back through the MatchFinished event to
 * callbackMatch, which hides the waiting sign and loads the rival's avatar. The nested data
 * classes are the format of that JSON, so both players' programs must agree on their field names.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Looks for another player to race against, and shows who was found.</summary>
public partial class UIRaceTournamentPvpWindow : UIGameWindow
{
    private SceneObject m_wait = null!;
    private Image m_myAvatar = null!;
    private Image m_vsAvatar = null!;

    private static PlayFabHelper online => PlayFabHelper.Instance;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        startMatch();
    }

    public void startMatch()
    {
        m_wait.SetActive(true);
        // The own avatar does not depend on the horse request below, so it is asked for first and
        // appears even when no match can start.
        online.getMyAvatar(picture => show(m_myAvatar, picture));
        // Matches only a successful answer that holds a horse; otherwise no search is sent and no
        // handler is added.
        if (GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is not { isSuccess: true, horse: { } horse })
        {
            Log.Warning("cannot match");
            return;
        }

        // Subscribed before the search is sent, so that an answer that comes at once is heard too.
        online.MatchFinished += callbackMatch;
        online.Match(eMatchName.Match, JsonHelper.toJson(new AttrubuteData
        {
            userHorse = new AttrubuteHorseData
            {
                horseName = horse.name,
                iconId = horse.iconId,
                speed = horse.stat.speed,
                gallop = horse.stat.gallop,
                acceleration = horse.stat.acceleration,
                condition = horse.stat.condition,
                endurance = horse.stat.endurance,
            },
            userName = online.FacebookUserName,
            userDisplayName = online.myAvatarUrl,
            userLevel = 1,
        }));
    }

    /// <param name="attributes">What the other player told of himself; null when there is nobody.</param>
    public void callbackMatch(string? attributes)
    {
        // One search takes one answer: the handler leaves here, and startMatch adds it again for
        // the next search.
        online.MatchFinished -= callbackMatch;
        m_wait.SetActive(false);
        // Null attributes, JSON that yields null and an empty picture address all end here, and
        // the rival's place keeps its default picture.
        if (attributes is not null && JsonHelper.fromJson<AttrubuteData>(attributes) is { userDisplayName.Length: > 0 } rival)
            online.getOtherAvatar(rival.userDisplayName, picture => show(m_vsAvatar, picture));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The helper is shared and can outlive the window, so its event must not keep a closed
        // window. Removing a handler that has already left does nothing.
        online.MatchFinished -= callbackMatch;
    }

    /// <summary>Pictures may arrive late, or not at all.</summary>
    private static void show(Image place, Sprite? picture)
    {
        // The window may be closed before the picture comes, so the image is checked before it is
        // changed.
        if (picture is not null && place.IsAlive())
            place.Sprite = picture;
    }

    [Template("UI/Prefab/UIRaceTournamentPvpWindow")]
    private static SceneObject build()
    {
        // The window is made first, because the out arguments and the assignment below fill its
        // fields while the tree is built.
        var window = new UIRaceTournamentPvpWindow();
        Image turning = Ui.icon("Icon", new RectTransform { SizeDelta = new(62f) }, "horseshoe");
        turning.Owner.Add(new StateAnimator { DefaultState = "Turn", States = { ["Turn"] = new Clip(1.4f) { Loops = true }.Turn(turning, 0f, -360f, Ease.InOut) } });
        return Ui.asWindow(window, Ui.window("UIRaceTournamentPvpWindow", 700f, 380f, StringHelper.get("tournament_pvp"), window.onClose,
            Ui.slot("Me", RectTransform.At(Anchor.Left, 50f, -12f, 210f, 210f), "avatar_01", Theme.Calm, out window.m_myAvatar),
            Ui.slot("Rival", RectTransform.At(Anchor.Right, -50f, -12f, 210f, 210f), "avatar_01", Theme.Bad, out window.m_vsAvatar),
            Ui.bold("Versus", new RectTransform { SizeDelta = new(140f, 80f), AnchoredPosition = new(0f, 10f) }, "VS", 60f, Color.Hex(0x9C4A10)),
            window.m_wait = Ui.group("Wait", new RectTransform { SizeDelta = new(62f), AnchoredPosition = new(0f, -84f) }, turning)));
    }

    /// <summary>The horse that a player would race with.</summary>
    public sealed class AttrubuteHorseData
    {
        public string horseName = "";
        public int horseLevel;
        public int iconId;
        public float speed;
        public float gallop;
        public float acceleration;
        public float condition;
        public float endurance;
    }

    /// <summary>What players tell each other.</summary>
    public sealed class AttrubuteData
    {
        /// <summary>
        /// Starts as an empty horse, not null, so an answer without this field still gives an
        /// object.
        /// </summary>
        public AttrubuteHorseData userHorse = new();
        public string userName = "";

        /// <summary>The player's picture.</summary>
        public string userDisplayName = "";

        public int userLevel;
    }
}
