/*
 * Gives both stud lists one data type: the callback for the choice, and the mare for breeding
 * costs.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>Stallions to choose a father from.</summary>
public abstract class UIStudScrollView : UIScrollView
{
    public class Data : BaseData
    {
        public Action<LocalMyHorse, eStudHorse, int>? selectCallback;
        public LocalMyHorse? mare;
    }
}
