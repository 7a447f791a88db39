namespace Fernhoof;

/// <summary>A place to try out on a running scene how well things pack. Idle in the game itself.</summary>
public class TestCompression : Component
{
    protected override void OnStart()
    {
    }

    protected override void OnUpdate()
    {
    }
}
