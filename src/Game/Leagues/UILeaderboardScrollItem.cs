/*
 * Fills one leaderboard row from a Data object. A list calls initialize, which fetches the
 * animator, hands the data to initManual and then decides whether the row carries the own-row
 * effect; a row outside a list is filled by calling initManual directly. There the id and the rank
 * are stored for later lookups, and the setters write place, name, score, picture and flag. Data's
 * second constructor turns a leaderboard entry into these values.
 */
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>A player on a leaderboard.</summary>
public partial class UILeaderboardScrollItem : UIScrollItem
{
    /// <summary>
    /// The last place at which the player's own row still gets the effect.
    /// </summary>
    private const int Shown = 20;

    private Image userPictureImage = null!;
    private Image userFlagImage = null!;
    private Label userPositionText = null!;
    private Label userNameText = null!;
    private Label userScoreText = null!;

    /// <summary>Marks the player's own row.</summary>
    private SceneObject objMyEffect = null!;

    /// <summary>
    /// Fetched in initialize, so a row filled through initManual alone has none, and
    /// SetEnableAnimatop then does nothing.
    /// </summary>
    private StateAnimator? m_animator;
    private string m_userId = "";
    private int m_rank;

    public string userId => m_userId;

    /// <summary>From 1; negative without a score.</summary>
    public int rank => m_rank;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        m_animator = GetComponent<StateAnimator>();
        if (baseData is not Data player)
            return;

        initManual(player);
        // SetActive is called for either outcome, so filling the row again for another player also
        // turns the effect off. Place 20 still passes; 21 and negative places do not.
        objMyEffect.SetActive(player.userId == PlayFabHelper.Instance.PlayFabUserId && player.userPos is >= 1 and <= Shown);
    }

    /// <summary>Fills a row that stands outside a list.</summary>
    public void initManual(Data player)
    {
        m_userId = player.userId;
        m_rank = player.userPos;
        SetUserPosition(player.userPos);
        SetUserName(player.userName);
        SetUserScore(player.userScore);
        SetUserPictureSprite(player.userAvatarUrl);
        setUserFlag(player.userCountry);
    }

    public void SetUserPosition(int position) => userPositionText.Text = position < 0 ? "--" : StringHelper.getCommaInt(position);

    public void SetUserName(string name) => userNameText.Text = name;

    public void SetUserScore(int score) => userScoreText.Text = StringHelper.getCommaInt(score);

    /// <summary>The picture may arrive later; without one the old stays.</summary>
    public void SetUserPictureSprite(string avatarUrl) => PlayFabHelper.Instance.getOtherAvatar(avatarUrl, sprite =>
    {
        // The answer may come after the row was destroyed, so the image is checked before it is
        // touched.
        if (sprite is not null && userPictureImage.IsAlive())
            userPictureImage.Sprite = sprite;
    });

    public void setUserFlag(string countryCode) => userFlagImage.Sprite = GameResourceHelper.getInstance().getSpriteInAtlas(countryCode);

    /// <summary>Lets the row swell for a moment.</summary>
    public void SetEnableAnimatop(bool isEnabled)
    {
        if (m_animator is not null)
            m_animator.Enabled = isEnabled;
    }

    public sealed class Data : BaseData
    {
        public string userId = "";
        public string userName = "";
        public string userAvatarUrl = "";

        /// <summary>Two small letters.</summary>
        public string userCountry = "";

        /// <summary>From 1; negative without a score.</summary>
        public int userPos;

        public int userScore;

        public Data()
        {
        }

        public Data(PlayerLeaderboardEntry entry)
        {
            userId = entry.PlayFabId;
            userName = entry.DisplayName;
            userAvatarUrl = entry.Profile.AvatarUrl;
            // A profile without locations yields an empty string here, so the lower-casing has
            // something to work on.
            userCountry = entry.Profile.Locations.FirstOrDefault("").ToLowerInvariant();
            // Entries count from 0 and rows from 1: position 0 becomes place 1, and position 19
            // becomes place 20.
            userPos = entry.Position + 1;
            userScore = entry.StatValue;
        }
    }
}
