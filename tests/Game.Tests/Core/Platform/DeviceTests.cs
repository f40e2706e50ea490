/*
 * Covers the device identifier, the hashing of identifiers and the clipboard. The identifier
 * belongs to the profile that StartProgram opens, so the main test switches between two profiles
 * and comes back to the first.
 */
namespace Game.Tests.Core;

public sealed class DeviceTests : GameTest
{
    public DeviceTests() => StartProgram("one", Now);

    [Fact]
    public void A_player_keeps_his_device_and_nobody_reads_it_in_the_log()
    {
        var log = new List<string>();
        void Listen(LogLevel level, string text) => log.Add(text);
        // Listening has to begin before InitInfo, because the identifier first turns up there and
        // would be logged there if anywhere.
        Log.Written += Listen;
        DeviceUtils.InitInfo();
        var first = DeviceUtils.deviceId;
        Log.Written -= Listen;

        StartProgram("two", Now);
        DeviceUtils.InitInfo();
        Assert.NotEqual(first, DeviceUtils.deviceId);

        // Going back to the first profile must bring its identifier back, which shows that it was
        // stored and not made anew.
        StartProgram("one", Now);
        DeviceUtils.InitInfo();
        Assert.Equal(first, DeviceUtils.deviceId);
        Assert.True(Guid.TryParse(first, out _));
        Assert.DoesNotContain(log, line => line.Contains(first));
    }

    [Fact]
    public void Identifiers_are_hashed_and_nothing_stays_nothing()
    {
        Assert.Equal("781e5e245d69b566979b86e28d23f2c7", DeviceUtils.GetMd5Hash("0123456789"));
        Assert.Equal("", DeviceUtils.GetMd5Hash(""));
        // The cast picks the overload for bytes; a missing array gives no hash instead of an
        // exception.
        Assert.Equal("", DeviceUtils.GetMd5Hash((byte[]?)null));
    }

    [Fact]
    public void Codes_go_to_the_clipboard_and_back()
    {
        UniClipUtils.CopyCodeToString("AB12");

        Assert.Equal("AB12", UniClipUtils.GetShearPlateString());
    }
}
