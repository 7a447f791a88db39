using System.Numerics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Horses that screens show among their texts.</summary>
public static class HorsePortraits
{
    private const int PortraitLayers = 1 << (int)eLayer.HorseTexture;

    private static readonly Vector3 s_portraitScale = new(0.6f);

    extension(GameResourceHelper resources)
    {
        /// <summary>Draws one of the player's horses into the picture; ready for a race if that is what it is shown for.</summary>
        /// <returns>By callback: the model, or null when the player does not have it, and the camera with it.</returns>
        public void instantaeHorseTextureRenderer(
            RenderTexture renderTexture, string uuid, eProfileMode mode, Action<Entity?, ObjectTextureRenderer>? callback)
        {
            var farm = FarmHorseController.getInstance();
            string layer = nameof(eLayer.HorseTexture);
            Entity? model = mode == eProfileMode.Race
                ? farm.createRaceHorseCommonRenderTexture(uuid, Vector3.Zero, s_portraitScale, layer)
                : farm.createHorseCommonRenderTexture(uuid, Vector3.Zero, s_portraitScale, layer);
            photograph(model, eResource.ObjectTextureRenderer, renderTexture, callback);
        }

        /// <summary>The same for a foal that is yet to be born.</summary>
        public void instantaeHorseTextureRenderer2(
            RenderTexture renderTexture, Action<Entity?, ObjectTextureRenderer>? callback) => photograph(
                FarmHorseController.getInstance().createFoalCommonRenderTexture(Vector3.Zero, s_portraitScale, nameof(eLayer.HorseTexture)),
                eResource.ObjectTextureRenderer2, renderTexture, callback);

        /// <summary>The same for a horse that can still be won: a row of the item table.</summary>
        public void instantaeHorseTextureRenderer(RenderTexture renderTexture, int horseId, Action<Entity?, ObjectTextureRenderer>? callback) => photograph(
            FarmHorseController.getInstance().createHorseKindRenderTexture(horseId, Vector3.Zero, s_portraitScale, nameof(eLayer.HorseTexture)),
            eResource.ObjectTextureRenderer, renderTexture, callback);

        /// <summary>The same for a runner of the present field, ready for the race.</summary>
        public void instantaeAiHorseTextureRenderer(RenderTexture renderTexture, string uuid, Action<Entity?, ObjectTextureRenderer>? callback) => photograph(
            FarmHorseController.getInstance().createRaceAiHorseCommonRenderTexture(uuid, Vector3.Zero, s_portraitScale, nameof(eLayer.HorseTexture)),
            eResource.ObjectTextureRenderer, renderTexture, callback);
    }

    private static void photograph(
        Entity? model, eResource rig, RenderTexture renderTexture, Action<Entity?, ObjectTextureRenderer>? callback)
    {
        if (GameResourceHelper.spawn<ObjectTextureRenderer>(rig) is not { } renderer)
            return;

        renderer.setRenderTexture(renderTexture);
        if (model is not null)
        {
            renderer.setObject(model.Owner, true, true, false);
            SceneObject shadow = rig == eResource.ObjectTextureRenderer2 ? PortraitShadow.create(0.26f, 0.46f) : PortraitShadow.create(0.44f, 0.78f);
            shadow.SetParent(renderer.m_objectPosition, keepWorld: false);
        }
        renderer.setCullingMask(PortraitLayers);
        callback?.Invoke(model, renderer);
    }
}
