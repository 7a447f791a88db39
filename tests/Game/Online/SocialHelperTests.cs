/*
 * Checks what SocialHelper remembers of a sign-in: the player, the code for the server and whether
 * he signed out. It runs on a bare host that holds only this helper, without the rest of the game.
 * Tests that need a player put in OnePlayer, then sign in through login(), which lets the host run
 * and hands back the answer.
 */
using Engine.Hosting;
using Engine.Objects;
using Fernhoof.Home;
using Fernhoof.Online;

namespace Fernhoof.Tests;

public class SocialHelperTests
{
    private HeadlessHost m_host = null!;
    private SocialHelper m_social = null!;

    [SetUp]
    public void start()
    {
        m_host = new HeadlessHost();
        m_social = m_host.World.Add(new SceneObject("Social")).AddComponent<SocialHelper>();
        // The helper gets its service before it is initialized; a test may still exchange it
        // afterwards.
        m_social.service = new LocalGamesService();
        m_social.initialize();
    }

    [TearDown]
    public void end() => m_host.Dispose();

    /// <summary>The league service takes the code only once, so each sign-in must bring a new one.</summary>
    [Test]
    public void signingInBringsAPlayerAndACode()
    {
        m_social.service = new OnePlayer();
        // Before the first sign-in the code is an empty text and the user is null.
        Assert.That((m_social.getAuth(eSocialMedia.Google), m_social.getUser(eSocialMedia.Google)), Is.EqualTo(("", (SocialUser?)null)));
        Assert.That(login(eSocialMedia.Google), Is.EqualTo((true, "")));
        Assert.That((m_social.getAuth(eSocialMedia.Google), m_social.getUser(eSocialMedia.Google)?.name), Is.EqualTo(("code 1", "Kim")));

        m_social.logout(eSocialMedia.Google);
        Assert.That(m_social.isLoggedInGpgsGameCenter(), Is.False);
        Assert.That(m_social.getMedia(eSocialMedia.Google)!.isSignedOut, "the next start does not sign in by itself");
        login(eSocialMedia.Google);
        Assert.That(m_social.isLoggedInGpgsGameCenter());
        // OnePlayer numbers its codes, so "code 2" proves that a new one was fetched and the first
        // was not handed out again.
        Assert.That(m_social.getAuth(eSocialMedia.Google), Is.EqualTo("code 2"));
    }

    [Test]
    public void aFailedSignInKeepsThePlayerBefore()
    {
        var service = new OnePlayer();
        m_social.service = service;
        login(eSocialMedia.Google);
        // From here on the service refuses, while the helper still holds what the first sign-in
        // brought.
        service.error = "Authentication canceled";
        Assert.That(login(eSocialMedia.Google), Is.EqualTo((false, "Authentication canceled")));
        Assert.That((m_social.getAuth(eSocialMedia.Google), m_social.getUser(eSocialMedia.Google)?.name), Is.EqualTo(("code 1", "Kim")));
    }

    /// <summary>
    /// A way to sign in that was not set up must still call back, or whoever waits for the answer
    /// would hang.
    /// </summary>
    [Test]
    public void otherWaysToSignInAnswerThatTheyFailed() =>
        Assert.That(login(eSocialMedia.Apple), Is.EqualTo((false, "Failed find media Apple")));

    /// <summary>
    /// Runs the host for a tenth of a second and insists on exactly one answer, so both silence and
    /// a second call fail here.
    /// </summary>
    private (bool, string) login(eSocialMedia media)
    {
        var answers = new List<(bool, string)>();
        m_social.login(media, isDownloadProfile: false, (isSuccess, error) => answers.Add((isSuccess, error)));
        m_host.Run(0.1f);
        Assert.That(answers, Has.Count.EqualTo(1));
        return answers[0];
    }
}
