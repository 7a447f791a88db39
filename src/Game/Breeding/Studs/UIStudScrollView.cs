namespace Fernhoof;

/// <summary>Stallions to choose a father from.</summary>
public abstract class UIStudScrollView : UIScrollView
{
    public class Data : BaseData
    {
        public Action<LocalMyHorse, eStudHorse, int>? selectCallback;
    }
}
