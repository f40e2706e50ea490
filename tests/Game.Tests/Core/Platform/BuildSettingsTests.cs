/*
 * Guards values and rules that a build depends on: the keys and settings it ships with, the
 * comparison of version numbers and the stored switches. The constructor first calls
 * WithoutContent from the base class, so the tests run in that state.
 */
namespace Game.Tests.Core;

public sealed class BuildSettingsTests : GameTest
{
    public BuildSettingsTests() => WithoutContent();

    [Fact]
    public void Saved_games_stay_readable_with_the_shipped_keys()
    {
        // The keys are spelled out here because XXTEA is symmetric: data written under one key
        // cannot be read with another, so a changed key would lock players out of their saves.
        Assert.Equal("Tq8Bm2XvNw5KpYr7", CommonConfig.XXTEAGameKey);
        Assert.Equal("Plumtrevak", CommonConfig.XXTEAWebKey);
        var error = Assert.Throws<KeyNotFoundException>(() => Settings.Text("nothing"));
        Assert.Contains("settings.json lacks \"nothing\"", error.Message);
    }

    [Fact]
    public void The_build_knows_its_channel_and_store_page()
    {
        Assert.Equal("GooglePlay-Production", CommonConfig.GetChannel());
        Assert.Equal("production", EnvUtils.envStr);
        Assert.EndsWith("id=com.morvu.tallowmere", UrlUtils.GetAppUrl());
    }

    /// <summary>
    /// Parts are compared as numbers, so 10 is above 2 and above 9. A missing part counts as 0:
    /// 1.2.0 and 1.2 are equal, and equal is not older.
    /// </summary>
    [Theory]
    [InlineData("1.2", "1.2.1", true)]
    [InlineData("1.2.0", "1.2", false)]
    [InlineData("2.0", "10.0", true)]
    [InlineData("1.10", "1.9", false)]
    [InlineData("", "1.0", false)]
    public void Versions_compare_by_number(string older, string newer, bool expected) =>
        Assert.Equal(expected, VersionUtils.CompareAppVersionMore(older, newer));

    [Fact]
    public void A_version_without_numbers_is_an_error() =>
        Assert.Throws<FormatException>(() => VersionUtils.CompareAppVersionMore("1..2", "1.0.2"));

    [Fact]
    public void Switches_start_on_and_stay_as_set()
    {
        // A switch that was not set before reads as on.
        Assert.True(SwitchUtils.getCustomSwitch("testSwitch"));
        SwitchUtils.setCustomSwitch(false, "testSwitch");
        Assert.False(SwitchUtils.getCustomSwitch("testSwitch"));

        SwitchUtils.ONOFFTapticEngineSwitch(false);
        Assert.False(SwitchUtils.GetTapticEngineSwitch());
        Assert.False(CommonConfig.TapticEngine);
        // The setting is static and outlives this test, so it is switched on again for those that
        // follow.
        SwitchUtils.ONOFFTapticEngineSwitch(true);
    }
}
