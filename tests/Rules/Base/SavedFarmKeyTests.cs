using Fernhoof.Base;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What players have on their disks must open for ever.</summary>
public class SavedFarmKeyTests
{
    /// <summary>If this fails, content/settings/AESSettings.json was changed: with it no saved farm can be read.</summary>
    [Test]
    public void farmsSavedByTheFirstVersionOpen() =>
        Assert.That(AES.Decode("HLqcX0w3D7sNnsXDSg1L1g==", AESSettings.instance.db), Is.EqualTo("Fernhoof Farm"));
}
