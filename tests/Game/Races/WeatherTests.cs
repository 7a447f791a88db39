/*
 * Checks for each weather but None that its look, its name and its icon exist.
 */
using Fernhoof.Base;
using Fernhoof.Races;
using Fernhoof.Scenery;

namespace Fernhoof.Tests;

public class WeatherTests
{
    /// <summary>Nothing else tells who adds a weather what it still lacks.</summary>
    [Test]
    public void eachWeatherHasItsLookItsNameAndItsPicture([Values] eWeatherStatus weather)
    {
        if (weather == eWeatherStatus.None)
            return;

        GameTableHelper tables = ShippedTables.load();
        Assert.Multiple(() =>
        {
            // Looks are stored without None, so each index is one lower: value 2 is at index 1,
            // and its icon in row 702.
            Assert.That(WeatherLooks.all()[(int)weather - 1].lightMap, Is.EqualTo(weather));
            Assert.That(tables.getString(RaceInfo.getWeatherName(weather)), Is.Not.Empty, "RaceInfo names it");
            Assert.That(tables.getResourcePath(700 + (int)weather), Does.Contain("icon_weather_"), "a row of the resource table");
        });
    }
}
