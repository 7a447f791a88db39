using Engine.Routines;

namespace Engine.Hosting;

/// <summary>
/// A file on its way from the web. Yield it in a routine, then look at <see cref="Bytes"/> or <see cref="Error"/>; it
/// always ends. Dispose it to give up.
/// </summary>
public sealed class Download : IWaitable, IDisposable
{
    private const long MostBytes = 32 * 1024 * 1024;

    private readonly CancellationTokenSource _cancel = new();
    private readonly Task<byte[]> _task;

    /// <summary>Starts at once. Only web addresses are asked.</summary>
    public Download(string url) => _task = Uri.TryCreate(url, UriKind.Absolute, out Uri? uri)
        && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp)
            ? Client.GetByteArrayAsync(uri, _cancel.Token)
            : Task.FromException<byte[]>(new ArgumentException($"'{url}' is no web address."));

    /// <summary>Tests put one here that answers by itself.</summary>
    public static HttpClient Client { get; set; } = new()
    {
        Timeout = TimeSpan.FromSeconds(20),
        MaxResponseContentBufferSize = MostBytes,
    };

    public bool IsDone => _task.IsCompleted;

    /// <summary>Null until it has arrived, and when it failed.</summary>
    public byte[]? Bytes => _task.IsCompletedSuccessfully ? _task.Result : null;

    /// <summary>Why it failed; an answer such as "not found" is a failure too.</summary>
    public string? Error => _task.IsCanceled ? "No answer in time." : _task.Exception?.InnerException?.Message;

    public void Dispose()
    {
        _cancel.Cancel();
        _cancel.Dispose();
    }
}
