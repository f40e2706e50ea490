/*
 * Checks that the player's settings reach the key-value store as one JSON text, outlast a restart
 * and can then be read as a number or a text.
 */
namespace Game.Tests.Data;

public sealed class UserDefaultsTests : GameTest
{
    public UserDefaultsTests() => WithoutContent();

    [Fact]
    public void Settings_last_and_can_be_read_as_another_kind()
    {
        // Asking with a default also stores it: the JSON below has GameMusicVolume though nothing
        // else sets it.
        Assert.Equal(1.0, UserDefaults.getCustomValue("GameMusicVolume", 1.0));
        UserDefaults.SetIntegerToUserDefaults(5, "level");
        UserDefaults.SetBoolToUserDefaults(true, "on");
        UserDefaults.SetStringToUserDefaults("x", "gone");
        UserDefaults.RemoveObjectFromUserDefaults("gone");
        Assert.Equal("""{"GameMusicVolume":1,"level":5,"on":true}""", KeyValueStore.Player.Get("userDefaults"));

        Restart();
        // The 5 was saved as an integer, yet reads as 5f and as "5".
        Assert.Equal((1f, 5f, "5", true), (
            UserDefaults.FloatFromUserDefaults("GameMusicVolume"), UserDefaults.FloatFromUserDefaults("level"),
            UserDefaults.StringFromUserDefaults("level"), UserDefaults.BoolFromUserDefaults("on")));
        Assert.False(UserDefaults.ContainsUserDefaults("gone"));
        Assert.Equal((null, 0, false), (
            UserDefaults.StringFromUserDefaults(
                "gone"), UserDefaults.IntegerFromUserDefaults("gone"), UserDefaults.BoolFromUserDefaults("gone")));
    }
}
