/*
 * Turns numeric ids, item ids and enum values into sprites, shared assets and new objects. Nearly
 * every call first becomes a resource id, which getPath looks up through GameTableHelper, and the
 * resulting path goes to the inherited method of the same purpose that works by path. A null path
 * ends the chain, so callers must expect null. Enum overloads reach their id either by adding the
 * value to a base number or by a switch. The getResourcePath override gives the base class the
 * same lookup, which spawn depends on.
 */
using System.Globalization;

namespace Fernhoof.Widgets;

/// <summary>Resources by the ids of the resource table, and the pictures of things that have no row of their own.</summary>
public partial class GameResourceHelper : ResourceHelper
{
    /// <summary>
    /// These three are bases to which an enum's numeric value is added, so the rows of the resource
    /// table must follow the numbering of the enum. A training of value 2 asks for id 312;
    /// renumbering the enum or moving the rows shows other icons.
    /// </summary>
    private const int StatIcons = 310;
    private const int QualityIcons = 417;
    private const int WeatherIcons = 700;

    /// <summary>
    /// The inherited instance is typed as ResourceHelper; this one gives access to the overloads
    /// for ids and enums.
    /// </summary>
    public static GameResourceHelper getInstance() => getInstance<GameResourceHelper>();

    /// <summary>A new object from the template of an id; null without such a template, or before the service woke.</summary>
    public static T? spawn<T>(eResource resource)
        where T : class => isNullInstance() ? null : instance.instantateWithId<T>((int)resource);

    /// <summary>Null for an id without a row, 0 included.</summary>
    public Sprite? getSprite(int iconId) => getPath(iconId, "Invalid icod id {0}") is { } path ? getSprite(path) : null;

    /// <summary>
    /// The base looks for the name in the icon set first and, failing that, tries it as a path.
    /// </summary>
    public Sprite? getSpriteFromName(string name) => getSprite(name);

    /// <summary>
    /// Takes two lookups: the item's row gives an icon id, and that id gives the path. Null when
    /// either finds nothing.
    /// </summary>
    public Sprite? getItemSprite(int itemId)
    {
        if (Logx.isActive)
            Logx.assert(itemId > 0, "Invalid item id {0}", itemId);
        return GameTableHelper.instance.getRow<ItemRow>(eTable.Item, itemId) is { } row ? getSprite(row.iconSpriteId) : null;
    }

    /// <summary>
    /// None returns before the sum, so it causes neither a lookup nor a complaint.
    /// </summary>
    public Sprite? getSprite(eTraining training) =>
        training == eTraining.None ? null : getSprite(StatIcons + (int)training);

    public Sprite? getSprite(ePreferenceTrack track) => track switch
    {
        ePreferenceTrack.Grass => getSprite(eResource.Icon_track_grass),
        ePreferenceTrack.Sand => getSprite(eResource.Icon_track_sand),
        ePreferenceTrack.Road => getSprite(eResource.Icon_track_road),
        _ => null,
    };

    public Sprite? getSprite(eWeatherStatus weather) => getSprite(WeatherIcons + (int)weather);

    public Sprite? getSprite(eGender gender) => gender switch
    {
        eGender.Female => getSprite(eResource.IconFeMale),
        eGender.Male => getSprite(eResource.IconMale),
        _ => null,
    };

    public Sprite? getSprite(eHorseQuality quality) => getSprite(QualityIcons + (int)quality);

    public Sprite? getSprite(eCurrency currency) => currency switch
    {
        eCurrency.Gold => getSprite(eResource.Gold),
        eCurrency.Gem => getSprite(eResource.Cash),
        _ => null,
    };

    /// <summary>
    /// The cast picks the overload for int ids; without it the method would call itself for ever.
    /// </summary>
    public Sprite? getSprite(eResource icon) => getSprite((int)icon);

    /// <summary>The jockey's cap with a starting number.</summary>
    public Sprite? getCapSprite(int horseNumber) =>
        getSprite(string.Create(CultureInfo.InvariantCulture, $"icon_hat{horseNumber:00}"));

    /// <summary>
    /// The three methods by grade run in parallel: a new grade needs an arm in each, or its
    /// background is null without a word in the log.
    /// </summary>
    public Sprite? getLevelBgSprite(eItemGrade grade) => grade switch
    {
        eItemGrade.Grade0 or eItemGrade.Grade1 => getSprite(eResource.cardlevel_normal),
        eItemGrade.Grade2 => getSprite(eResource.cardlevel_rare),
        eItemGrade.Grade3 => getSprite(eResource.cardlevel_epic),
        eItemGrade.Grade4 => getSprite(eResource.cardlevel_legend),
        _ => null,
    };

    public Sprite? getItemBgSprite(eItemGrade grade) => grade switch
    {
        eItemGrade.Grade0 or eItemGrade.Grade1 => getSprite(eResource.equipbg_normal),
        eItemGrade.Grade2 => getSprite(eResource.equipbg_rare),
        eItemGrade.Grade3 => getSprite(eResource.equipbg_epic),
        eItemGrade.Grade4 => getSprite(eResource.equipbg_legend),
        _ => null,
    };

    public Sprite? getGaugeBgSprite(eItemGrade grade) => grade switch
    {
        eItemGrade.Grade0 or eItemGrade.Grade1 => getSprite(eResource.guage_normal),
        eItemGrade.Grade2 => getSprite(eResource.guage_rare),
        eItemGrade.Grade3 => getSprite(eResource.guage_epic),
        eItemGrade.Grade4 => getSprite(eResource.guage_legend),
        _ => null,
    };

    /// <summary>
    /// Goes straight to the asset at the full path, whereas getSprite prefers a picture of the same
    /// file name in the icon set.
    /// </summary>
    public Sprite? loadSprite(int resourceId) => getPath(resourceId) is { } path ? load<Sprite>(path) : null;

    /// <summary>An asset such as a coat; loaded once and kept.</summary>
    public T? getMaterial<T>(int resourceId)
        where T : class => getPath(resourceId) is { } path ? loadMat<T>(path) : null;

    public T? instantate<T>(int resourceId)
        where T : class => getPath(resourceId) is { } path ? instantate<T>(path) : null;

    public T? instantateUI<T>(int resourceId)
        where T : class => getPath(resourceId) is { } path ? instantateUI<T>(path) : null;

    /// <summary>
    /// Null outside the race scene, even for a valid id, because the object comes from that scene's
    /// spawn pool.
    /// </summary>
    public T? instantateUI3D<T>(int resourceId)
        where T : class => getPath(resourceId) is { } path ? instantateUI3D<T>(path) : null;

    public T? instantateNotPool<T>(int resourceId)
        where T : class => getPath(resourceId) is { } path ? instantateNotPool<T>(path) : null;

    /// <inheritdoc cref="ResourceHelper.instantateEnable"/>
    public T? instantateEnable<T>(int resourceId)
        where T : class => getPath(resourceId) is { } path ? instantateEnable<T>() : null;

    /// <summary>One of a series of templates, told apart by the number after the name.</summary>
    public T? instantateNumbering<T>(int resourceId, int number)
        where T : class =>
        GameTableHelper.instance.getResourcePathNumbering(resourceId, number) is { } path ? instantate<T>(path) : null;

    /// <summary>
    /// The base version returns null for every id, so without this override instantateWithId, and
    /// spawn with it, would never build anything.
    /// </summary>
    protected override string? getResourcePath(int resourceId) => getPath(resourceId);

    private static string? getPath(int resourceId, string complaint = "Invalid resource id {0}")
    {
        if (Logx.isActive)
            Logx.assert(resourceId > 0, complaint, resourceId);
        // The range is tested again because the assertion runs only while logging is active. Id 0
        // or -1 gives null here without reaching the table.
        return resourceId > 0 ? GameTableHelper.instance.getResourcePath(resourceId) : null;
    }
}
