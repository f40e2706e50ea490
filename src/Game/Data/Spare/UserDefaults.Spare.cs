/*
 * Adds shortcuts for single entries: floats are stored as objects and converted by ObjectConvert
 * when read. Setters take the value before the key.
 */
namespace Game.Data;

partial class UserDefaults
{
    public static void RemoveObjectFromUserDefaults(string key) => Table.DelUserData(key);

    public static void SetFloatToUserDefaults(float value, string key) => SetObjectToUserDefaults(value, key);

    public static float FloatFromUserDefaults(string key) => ObjectConvert.toFloat(ObjectFromUserDefaults(key));

    public static void setCustomValue(object? value, string key) => SetObjectToUserDefaults(value, key);
}
