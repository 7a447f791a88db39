/*
 * Builds the farm's screen, the watch for a new day and the three room views. The views are placed
 * objects whose position and direction serve as cameras: m_camValue pairs each with its field of
 * view, in the order stable, foals, mating.
 */
using System.Numerics;
using Engine.Scenes;
using Fernhoof.Farm;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

public partial class UIFarmScene
{
    [SceneSource("Farm_UI")]
    private static IEnumerable<SceneObject> build()
    {
        SceneObject stable = StableView.build("StableView", isFoal: false);
        SceneObject foals = StableView.build("FoalView", isFoal: true);
        // Looks from 8 before the stage of the cut-scenes at its middle, z = -34.
        SceneObject mating = view("MatingView", new Vector3(0f, 2.3f, -42f), new Vector3(0f, 1.5f, -34f));
        yield return Ui.scene(new UIFarmScene
        {
            m_isLoadTouchEffect = true,
            m_camValue = [new(stable, StableView.FieldOfView), new(foals, StableView.FieldOfView), new(mating, 42f)],
        });
        yield return new SceneObject("NewDay") { Components = [new FarmNewDay()] };
        yield return new SceneObject("RoomViews") { Children = [stable, foals, mating] };
    }

    private static SceneObject view(string name, Vector3 from, Vector3 towards)
    {
        var view = new SceneObject(name, new Transform { LocalPosition = from });
        view.Transform.LookAt(towards);
        return view;
    }
}
