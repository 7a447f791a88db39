namespace Fernhoof.Unused;

/// <summary>Asks the device whether the game may use something. Lives until the answer.</summary>
public class AndroidPermissions : Component
{
    public const string PERMISSION_GRANTED = "Granted";
    public const string PERMISSION_DENIED = "Denied";

    private Action<bool> m_callback = null!;

    public enum AndroidNativePermission
    {
        WRITE_EXTERNAL_STORAGE = 0,
        CAMERA = 1,
    }

    /// <summary>Whether the camera may be used.</summary>
    public static void check(Action<bool> callback)
    {
        var owner = new SceneObject(nameof(AndroidPermissions));
        var question = owner.AddComponent<AndroidPermissions>();
        question.m_callback = callback;
        Engine.Objects.World.Current.Add(owner);
        // Programs of a desktop need not ask.
        Engine.Objects.World.Current.NextFrame(() => question.PermissionRequestCallbackInternal(PERMISSION_GRANTED));
    }

    public void PermissionRequestCallbackInternal(string message)
    {
        m_callback(message == PERMISSION_GRANTED);
        Owner.Destroy();
    }
}
