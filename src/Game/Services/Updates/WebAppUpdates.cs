/*
 * Downloads a JSON record of the newest version in a routine on the host and passes it on, or null
 * when the address isn't https, no bytes came or the JSON can't be parsed.
 */
using System.Collections;
using System.Text;
using System.Text.Json;
using Engine.Hosting;

namespace Fernhoof.Services;

/// <summary>Reads the newest version from a small file on the web. Without an address there is nothing to ask.</summary>
public class WebAppUpdates(Component host, string url) : IAppUpdates
{
    public void find(Action<AppUpdate?> done)
    {
        // This null waits a frame too, because the interface promises its answer on a later frame.
        if (url.StartsWith("https://", StringComparison.Ordinal))
            host.StartRoutine(coFind(done));
        else
            host.World.NextFrame(() => done(null));
    }

    private IEnumerator coFind(Action<AppUpdate?> done)
    {
        using var download = new Download(url);
        yield return download;
        done(download.Bytes is { } bytes ? read(bytes) : null);
    }

    private static AppUpdate? read(byte[] bytes)
    {
        try
        {
            return RecordSerializer.FromJson<AppUpdate>(Encoding.UTF8.GetString(bytes));
        }
        catch (JsonException)
        {
            Log.Warning("The file with the newest version can't be read.");
            return null;
        }
    }
}
