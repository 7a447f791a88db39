/*
 * Fills a list entry with one horse: after the base set-up, the uuid in Data goes to setHorse, and
 * a null or different kind of data skips that step.
 */
namespace Fernhoof;

/// <summary>A horse under treatment.</summary>
public class UICureScrollItem : UIHealthScrollItem
{
    internal static SceneObject build() => build(new UICureScrollItem());

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is Data data)
            setHorse(data.horseUuid);
    }

    public sealed class Data : BaseData
    {
        public string horseUuid = "";
    }
}
