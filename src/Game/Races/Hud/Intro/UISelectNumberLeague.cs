/*
 * Shows one runner of a league race, either with his details or with a bar that fills again and
 * again as if searching. setUserInit writes the details at once, for rivals too, but shows them
 * only on the player's own row. A rival's row runs coSearch until setEnableUser stops it and swaps
 * the two groups.
 */
using System.Collections;
using System.Globalization;
using Fernhoof.Online;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>One runner on the board before a league race.</summary>
public partial class UISelectNumberLeague : Component
{
    private const float SearchWidth = 520f;

    private Label? m_horseNumber;
    private Label? m_horseName;
    private Image? m_cap;
    private Image? m_avatar;
    private Image? m_country;
    private SceneObject? m_objSearch;
    private SceneObject? m_objUser;
    private SceneObject? m_objMine;
    private RectTransform? m_rtSearch;
    private Routine? m_coSearch;

    public void setUserInit(RaceSceneData.HorseData data, int myHorseNumber)
    {
        GameResourceHelper resources = GameResourceHelper.getInstance();
        if (m_horseNumber is not null)
            m_horseNumber.Text = data.horseNumber.ToString(CultureInfo.InvariantCulture);
        if (m_horseName is not null)
            m_horseName.Text = data.horseName;
        if (m_cap is not null)
            m_cap.Sprite = resources.getCapSprite(data.horseNumber);
        if (m_country is not null)
            m_country.Sprite = resources.getSpriteInAtlas(data.country);
        // The picture comes through a callback, by which time the row may be gone, hence the
        // IsAlive check. Without a picture the avatar stays as it was.
        PlayFabHelper.Instance.getOtherAvatar(data.avatarUrl, sprite =>
        {
            if (sprite is not null && m_avatar.IsAlive())
                m_avatar.Sprite = sprite;
        });

        bool isMine = data.horseNumber == myHorseNumber;
        // Must come before coSearch is started, because it stops and forgets the routine in
        // m_coSearch.
        setEnableUser(isMine);
        m_objMine?.SetActive(isMine);
        if (!isMine)
            m_coSearch = StartRoutine(coSearch());
    }

    /// <summary>The rival is known, or still being looked for.</summary>
    public void setEnableUser(bool isEnabled)
    {
        m_coSearch?.Stop();
        m_coSearch = null;
        m_objSearch?.SetActive(!isEnabled);
        m_objUser?.SetActive(isEnabled);
    }

    private IEnumerator coSearch()
    {
        // Has no end of its own while the bar exists; setEnableUser stops it.
        while (m_rtSearch is not null)
        {
            // A new length for each round keeps the rows out of step. After 5 s of a 12.5 s round
            // the bar is 520 * 5 / 12.5 = 208 wide.
            float duration = RandomSource.Current.Range(10f, 20f);
            for (float elapsed = 0f; elapsed < duration; elapsed += Time.Delta)
            {
                m_rtSearch.SizeDelta = m_rtSearch.SizeDelta with { X = SearchWidth * elapsed / duration };
                yield return null;
            }
        }
    }
}
