/*
 * Supplies the foal's template: an object with just the Foal component.
 */
namespace Fernhoof;

public partial class Foal
{
    [Template("Model/Foal")]
    internal static SceneObject build() => new("Foal") { Components = [new Foal()] };
}
