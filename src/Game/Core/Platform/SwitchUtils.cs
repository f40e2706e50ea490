namespace Game.Core;

/// <summary>The player's switches for music, sounds and vibration, stored as "yes" and "no".</summary>
public static partial class SwitchUtils
{
    public static bool getCustomSwitch(string key) => getCustomSwitch(key, "yes");

    public static bool getCustomSwitch(string key, string defaultValue)
    {
        if (string.IsNullOrEmpty(UserDefaults.StringFromUserDefaults(key)))
            UserDefaults.SetStringToUserDefaults(defaultValue, key);
        return UserDefaults.StringFromUserDefaults(key) == "yes";
    }

    public static void setCustomSwitch(bool value, string key) =>
        UserDefaults.SetStringToUserDefaults(value ? "yes" : "no", key);
}
