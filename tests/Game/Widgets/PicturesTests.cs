/*
 * Tests the picture helpers: downloading a texture, sharing a screenshot and writing colours as
 * hex text. Downloads go through the static Download.Client, which the tests replace with a client
 * whose handler, Answer, replies from memory. The old client is kept before each test and put back
 * after it. Download and sharing report through callbacks, so the tests run the host until these
 * have come.
 */
using System.Net;
using Engine.Hosting;
using Engine.Maths;
using Engine.Objects;
using Engine.Rendering;
using Fernhoof.Services;
using MurvexHelper;

namespace Fernhoof.Tests;

public class PicturesTests
{
    private static readonly byte[] m_png = new Texture(2, 3).ToPng();

    private HttpClient m_client = null!;

    [SetUp]
    public void keepClient() => m_client = Download.Client;

    /// <summary>
    /// The client is static and the download test disposes its own, so later users would otherwise
    /// be left with a disposed one.
    /// </summary>
    [TearDown]
    public void restoreClient() => Download.Client = m_client;

    /// <summary>
    /// Both a good status and readable image data are needed: a real PNG sent with NotFound is
    /// refused, and so are the bytes 1, 2, 3 sent with OK.
    /// </summary>
    [TestCase(HttpStatusCode.OK, true, true)]
    [TestCase(HttpStatusCode.NotFound, true, false)]
    [TestCase(HttpStatusCode.OK, false, false)]
    public void onlyAPictureIsAPicture(HttpStatusCode status, bool isPng, bool isExpected)
    {
        using var host = new HeadlessHost();
        using var client = Download.Client = new HttpClient(new Answer(status, isPng ? m_png : [1, 2, 3]));
        (Texture? texture, string? error)? result = null;
        host.World.Add(new SceneObject("Profile")).AddComponent<CoroutineHelper>()
            .StartRoutine(GraphicHelper.coDownloadTexture("https://example.org/a.png", (texture, error) => result = (texture, error)));
        host.RunUntil(() => result is not null);

        // Exactly one of the two is set: a texture on success, an error text on failure.
        Assert.That(result!.Value.texture is not null, Is.EqualTo(isExpected));
        Assert.That(result.Value.error is null, Is.EqualTo(isExpected));
    }

    [Test]
    public void aSharedPictureIsAmongThePlayersOwn()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        (AppInfo.DataFolder, AppInfo.PicturesFolder) = (Path.Combine(folder, "data"), Path.Combine(folder, "pictures"));
        using var host = new HeadlessHost();
        bool isDone = false;
        // The slash in the title can't stand in a file name. Kept as it is, it would point into a
        // subfolder and the search below would find nothing.
        GraphicHelper.shareScreenShot(host.World.Add(new SceneObject("Photo")).AddComponent<CoroutineHelper>(),
            "Bella / Duke", "A race", "shot.png", needCapture: true, () => isDone = true);
        host.RunUntil(() => isDone);

        Assert.That(Directory.GetFiles(AppInfo.PicturesFolder, "Bella*.png"), Has.Length.EqualTo(1));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Half of 255 is 127.5 and is written as 7F = 127, so the fraction is dropped. The text must
    /// also survive the way to a colour and back, without losing one more step to that.
    /// </summary>
    [TestCase(1f, 0.5f, 0f, "FF7F00")]
    [TestCase(0f, 0f, 1f, "0000FF")]
    public void coloursAsText(float red, float green, float blue, string hex)
    {
        Assert.That(GraphicHelper.colorToHex(new Color(red, green, blue)), Is.EqualTo(hex));
        Assert.That(GraphicHelper.colorToHex(GraphicHelper.hexToColor(hex)), Is.EqualTo(hex));
    }

    private sealed class Answer(HttpStatusCode status, byte[] content) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(new HttpResponseMessage(status) { Content = new ByteArrayContent(content) });
    }
}
