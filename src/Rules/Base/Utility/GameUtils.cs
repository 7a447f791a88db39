namespace MurvexHelper;

public static class GameUtils
{
    /// <summary>The first of that kind below an object, each child before its own children; null when there is none.</summary>
    public static SceneObject? FirstChildOrDefault(SceneObject parent, Func<SceneObject, bool> predicate) =>
        parent.Tree().Skip(1).FirstOrDefault(predicate);
}
