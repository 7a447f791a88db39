namespace Fernhoof;

/// <summary>A horse of a training stall, and how it is.</summary>
public class UITrainScrollItem : UIHealthScrollItem
{
    internal static SceneObject build() => build(new UITrainScrollItem());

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
