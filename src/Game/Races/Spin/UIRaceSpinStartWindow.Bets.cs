using Fernhoof.Widgets;

namespace Fernhoof.Races;

// What a bet looks like, here and when it is paid.
public partial class UIRaceSpinStartWindow
{
    /// <summary>What a place pays.</summary>
    public sealed class CheerInfo
    {
        public Image? rank;
        public Image currency = null!;

        /// <summary>How many times the stakes.</summary>
        public Label cheerFee = null!;

        public Label reward = null!;

        /// <summary>Frames the place that the horse came in at.</summary>
        public SceneObject? select;

        public void set(SpinRaceRow row, int place, int pot, bool isSelected = false)
        {
            float rate = place switch { 1 => row.reward1, 2 => row.reward2, 3 => row.reward3, _ => 0f };
            cheerFee.Text = StringHelper.get("item_times", rate);
            reward.Text = StringHelper.getCommaInt(row.parseGold(pot, place));
            currency.Sprite = GameResourceHelper.getInstance().getSprite((eCurrency)row.betFeeType) ?? currency.Sprite;
            select?.SetActive(isSelected);
        }
    }

    /// <summary>The horse of the bet, and how many stakes may still be paid.</summary>
    public sealed class BetHorse
    {
        public Image cap = null!;
        public Label number = null!;
        public Label remain = null!;

        public void refresh()
        {
            int horse = SpinBet.betHorseNumber;
            cap.Enabled = horse > 0;
            number.Text = horse > 0 ? StringHelper.getCommaInt(horse) : StringHelper.get("common_none");
            if (horse > 0)
                cap.Sprite = GameResourceHelper.getInstance().getCapSprite(horse);
        }

        public void refreshRemain()
        {
            int chances = GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1)?.spinBetChance ?? 0;
            remain.Text = StringHelper.get("common_racingrank_remine", Math.Max(0, chances - SpinBet.betChance));
        }
    }

    /// <summary>The stakes, or what they brought.</summary>
    public sealed class CheerBet
    {
        public Image currency = null!;
        public Label cheerFee = null!;

        public void set(int amount, Sprite? sprite)
        {
            currency.Sprite = sprite ?? currency.Sprite;
            cheerFee.Text = StringHelper.getCommaInt(amount);
        }
    }
}
