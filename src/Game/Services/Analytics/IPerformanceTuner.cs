namespace Fernhoof.Services;

public enum eTunerError
{
    Ok,
    NotSupported,
}

/// <summary>A service that watches how well the game runs on many devices, for its makers.</summary>
public interface IPerformanceTuner
{
    /// <summary>With the name of each report that was sent.</summary>
    event Action<string>? telemetryUploaded;

    eTunerError start();
}

/// <summary>Nothing leaves this computer, so nobody is told how well the game runs on it.</summary>
public sealed class NoPerformanceTuner : IPerformanceTuner
{
    public event Action<string>? telemetryUploaded
    {
        add { }
        remove { }
    }

    public eTunerError start() => eTunerError.NotSupported;
}
