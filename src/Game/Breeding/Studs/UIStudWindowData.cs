using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public class UIStudWindowData : UIGameWindowData
{
    /// <summary>Who is to have the foal.</summary>
    public LocalMyHorse? mare;

    /// <summary>Told who was chosen, whose he is, and which row of the studs for hire he comes from.</summary>
    public Action<LocalMyHorse, eStudHorse, int>? selectCallback;
}
