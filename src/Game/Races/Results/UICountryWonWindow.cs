/*
 * Fills the window from its data: title and flag come from the tournament's row, the sentence from
 * the horse's name, and the frame shows either the photo or the portrait. Without a row, title and
 * flag stay as the layout left them and the rest is still filled.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The last race of a country is won for the first time: Mabel is proud, and keeps the photo.</summary>
public partial class UICountryWonWindow : UIGameWindow
{
    private const float PhotoHeight = 216f;
    private const float PhotoMargin = 10f;

    private Label m_place = null!;
    private Image m_flag = null!;
    private Label m_words = null!;
    private SceneObject m_print = null!;
    private RawImage m_photo = null!;

    /// <summary>In the place of a photo that the farm no longer has.</summary>
    private UIHorsePortrait m_portrait = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var won = (UICountryWonWindowData)data;
        if (GameTableHelper.instance.getRow<TournamentRow>(eTable.Tournament, won.tournamentId) is { } country)
        {
            m_place.Text = won.isWorldWon ? StringHelper.get("race_world_won_title") : StringHelper.get(country.nameId);
            m_flag.Sprite = GameResourceHelper.getInstance().getSprite(country.iconId);
        }

        m_words.Text = StringHelper.get(won.isWorldWon ? "race_world_won" : "race_country_won", won.horseName);
        m_photo.Enabled = won.photo is not null;
        m_portrait.Owner.SetActive(won.photo is null);
        if (won.photo is null)
            m_portrait.show(won.horseUuid, eProfileMode.Race);
        if (won.photo is { } photo)
        {
            m_photo.Texture = photo;
            // The height is fixed and the width follows the photo's shape: 1280 by 720 gives 216 *
            // 1280 / 720 = 384, and with both margins a print of 404 by 236.
            m_print.Rect().Size = new((2f * PhotoMargin) + (PhotoHeight * photo.Width / photo.Height), (2f * PhotoMargin) + PhotoHeight);
        }

        GameSoundHelper.post(eSfxId.Race_Result_clap);
    }
}
