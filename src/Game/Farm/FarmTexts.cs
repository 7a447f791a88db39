using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>How the farm speaks of its buildings.</summary>
public static class FarmTexts
{
    extension(StringHelper)
    {
        /// <summary>What a building does at a share of 0 to 1; the text shows percent.</summary>
        public static string getBuildingEffect(eFarmHouse kind, float value)
        {
            // Rounded first: 0.15 is a little less than that as a float, and would show as 14.
            int percent = (int)MathF.Round(value * 100f, 3);
            return kind switch
            {
                eFarmHouse.HorseHouse => StringHelper.get("item_effect_building_01", percent),
                eFarmHouse.Trainning => StringHelper.get("item_effect_building_03", percent),
                eFarmHouse.FoalHouse => StringHelper.get("item_effect_building_02", percent),
                eFarmHouse.Ground => StringHelper.get("item_effect_building_04", percent),
                _ => "",
            };
        }
    }
}
