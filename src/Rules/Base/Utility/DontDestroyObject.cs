namespace MurvexHelper;

/// <summary>Lets its object outlive scene changes.</summary>
public sealed class DontDestroyObject : Component
{
    protected override void OnWake() => World.KeepOnSceneChange(Owner);
}
