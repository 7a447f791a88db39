using System.Numerics;
using Engine.Rendering;

namespace Fernhoof;

// Living horses in the interface.
public partial class GameResourceHelper
{
    /// <summary>
    /// A copy of one of the player's horses in front of a camera that draws into the picture. For races it is saddled and
    /// has its jockey. The caller disposes both; nothing happens for an unknown horse.
    /// </summary>
    public void instantaeHorseTextureRenderer(
        RenderTexture renderTexture, string horseUuid, eProfileMode mode, Action<HorseAnimation, ObjectTextureRenderer> callback)
    {
        var farm = FarmHorseController.getInstance();
        HorseAnimation? horse = mode is eProfileMode.Race or eProfileMode.Box
            ? farm.createRaceHorseCommonRenderTexture(horseUuid, Vector3.Zero, Vector3.One, nameof(eLayer.HorseTexture))
            : farm.createHorseCommonRenderTexture(horseUuid, Vector3.Zero, Vector3.One, nameof(eLayer.HorseTexture));
        show(eResource.ObjectTextureRenderer, renderTexture, horse, callback);
    }

    /// <summary>The same for a foal.</summary>
    public void instantaeHorseTextureRenderer2(
        RenderTexture renderTexture, string horseUuid, eProfileMode mode, Action<HorseAnimation, ObjectTextureRenderer> callback) =>
        show(eResource.ObjectTextureRenderer2, renderTexture,
            FarmHorseController.getInstance().createFoalCommon(horseUuid, null, Vector3.Zero, Vector3.One, nameof(eLayer.HorseTexture)), callback);

    private static void show(
        eResource rig, RenderTexture renderTexture, HorseAnimation? model, Action<HorseAnimation, ObjectTextureRenderer> callback)
    {
        if (model is null)
            return;

        if (spawn<ObjectTextureRenderer>(rig) is not { } renderer)
        {
            model.Dispose();
            return;
        }

        renderer.setRenderTexture(renderTexture);
        renderer.setObject(model, true, true, false);
        callback(model, renderer);
    }
}
