using Engine.Animation.Skeletal;
using Engine.Rendering;

namespace MurvexHelper;

/// <summary>The clips that a model can play.</summary>
public static partial class GraphicHelper
{
    public static PoseClip? findClip(ModelAnimator animator, string clipName) =>
        findClip(animator, clipName, name => name == clipName);

    /// <summary>The first clip whose name has this text in it.</summary>
    public static PoseClip? findClipContainClipName(ModelAnimator animator, string clipName) =>
        findClip(animator, clipName, name => name.Contains(clipName, StringComparison.Ordinal));

    /// <summary>Seconds; 0 when there is no such clip.</summary>
    public static float getLength(ModelAnimator animator, string clipName) => findClip(animator, clipName)?.Duration ?? 0f;

    /// <inheritdoc cref="getLength"/>
    public static float getLengthContainClipName(ModelAnimator animator, string clipName) =>
        findClipContainClipName(animator, clipName)?.Duration ?? 0f;

    private static PoseClip? findClip(ModelAnimator animator, string clipName, Func<string, bool> isMeant)
    {
        if (Logx.isActive)
        {
            Logx.assert(animator is not null, "animator is null");
            Logx.assert(!string.IsNullOrEmpty(clipName), "clipName is null or empty");
        }

        return Array.Find(animator!.Model.Clips, clip => isMeant(clip.Name));
    }
}
