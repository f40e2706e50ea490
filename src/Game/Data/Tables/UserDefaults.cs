/*
 * Gives typed access to one key-value table: setters go through SetObjectToUserDefaults to the
 * handler, and getters fetch the stored object and let ObjectConvert turn it into the wanted type.
 */
namespace Game.Data;

/// <summary>Settings of this device that are needed before the player's data is loaded: language, volumes, switches.</summary>
public static partial class UserDefaults
{
    private static UserDefaultsDataHandler Table => UserDefaultsDataHandler.Instance;

    /// <summary>
    /// A key stored with null counts as absent.
    /// </summary>
    public static bool ContainsUserDefaults(string key) => ObjectFromUserDefaults(key) != null;

    /// <summary>
    /// The value comes before the key here, unlike in the handler; with two strings, swapped
    /// arguments still compile.
    /// </summary>
    public static void SetStringToUserDefaults(string? value, string key) => SetObjectToUserDefaults(value, key);

    public static string? StringFromUserDefaults(string key) => ObjectConvert.toString(ObjectFromUserDefaults(key), null);

    public static void SetBoolToUserDefaults(bool value, string key) => SetObjectToUserDefaults(value, key);

    public static bool BoolFromUserDefaults(string key) => ObjectConvert.toBool(ObjectFromUserDefaults(key));

    public static void SetIntegerToUserDefaults(int value, string key) => SetObjectToUserDefaults(value, key);

    public static int IntegerFromUserDefaults(string key) => ObjectConvert.toInt(ObjectFromUserDefaults(key));

    public static void SetObjectToUserDefaults(object? value, string key) => Table.SetUserData(key, value);

    public static object? ObjectFromUserDefaults(string key) => Table.GetUserData(key);

    /// <summary>
    /// A missing key is first stored with the default, so later reads through the other getters
    /// find it too.
    /// </summary>
    public static object? getCustomValue(string key, object? defaultValue)
    {
        if (!ContainsUserDefaults(key))
            SetObjectToUserDefaults(defaultValue, key);
        return ObjectFromUserDefaults(key);
    }
}
