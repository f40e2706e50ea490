using System.Collections;

namespace Game.Core;

/// <summary>Writes saved data. A value that equals its default is removed, so that a save only holds what the player has changed.</summary>
public static partial class DictionaryConvert
{
    public static void setBool(this Dictionary<string, object?> parameters, string key, bool value, bool defaultValue = false) =>
        Write(parameters, key, value, value != defaultValue);

    public static void setInt(this Dictionary<string, object?> parameters, string key, int value, int defaultValue = 0) =>
        Write(parameters, key, value, value != defaultValue);

    public static void setLong(this Dictionary<string, object?> parameters, string key, long value, long defaultValue = 0) =>
        Write(parameters, key, value, value != defaultValue);

    public static void setFloat(this Dictionary<string, object?> parameters, string key, float value, float defaultValue = 0) =>
        Write(parameters, key, value, value != defaultValue);

    public static void setDouble(this Dictionary<string, object?> parameters, string key, double value, double defaultValue = 0) =>
        Write(parameters, key, value, value != defaultValue);

    public static void setString(this Dictionary<string, object?> parameters, string key, string? value, string? defaultValue) =>
        Write(parameters, key, value, value != defaultValue);

    /// <summary>Stores the dictionary itself, so that later changes to it are saved as well.</summary>
    public static void setDict(this Dictionary<string, object?> parameters, string key, IDictionary? value) =>
        Write(parameters, key, value, value?.Count > 0);

    /// <summary>Stores the list itself, so that later changes to it are saved as well.</summary>
    public static void setList(this Dictionary<string, object?> parameters, string key, IList? value) =>
        Write(parameters, key, value, value?.Count > 0);

    private static void Write<T>(Dictionary<string, object?> parameters, string key, T value, bool worthSaving)
    {
        if (worthSaving)
            parameters[key] = value;
        else
            parameters.Remove(key);
    }
}
