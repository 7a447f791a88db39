/*
 * Gives a loader its steps: the base class holds the title, and the four load steps pass their
 * request to the matching SceneHelper method. The loader's progress callback goes along unchanged,
 * so the final 1 that SceneHelper reports is what starts the next step.
 */
namespace MurvexHelper;

/// <summary>One step of a <see cref="SceneLoader"/>. It is over when it reports 1.</summary>
public class SceneLoaderItem(string name)
{
    /// <summary>Title of the loading screen while the step runs.</summary>
    public string name { get; } = name;

    /// <summary>
    /// An override has to report 1 or more just once: SceneLoader starts the next step on each such
    /// report.
    /// </summary>
    public virtual void run(Action<float> progress)
    {
    }
}

public class SceneLoaderLoadSceneItem(string name, SceneLoadData loadData) : SceneLoaderItem(name)
{
    public override void run(Action<float> progress) => SceneHelper.instance.load(loadData, progress);
}

public class SceneLoaderAsyncLoadSceneItem(string name, SceneLoadData loadData) : SceneLoaderItem(name)
{
    public override void run(Action<float> progress) => SceneHelper.instance.asyncLoad(loadData, progress);
}

public class SceneLoaderLoadSceneItemAdditive(string name, SceneLoadData loadData) : SceneLoaderItem(name)
{
    public override void run(Action<float> progress) => SceneHelper.instance.loadAdditive(loadData, progress);
}

public class SceneLoaderAsyncLoadSceneItemAdditive(string name, SceneLoadData loadData) : SceneLoaderItem(name)
{
    public override void run(Action<float> progress) => SceneHelper.instance.asyncLoadAdditive(loadData, progress);
}
