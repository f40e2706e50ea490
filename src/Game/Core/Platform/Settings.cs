namespace Game.Core;

/// <summary>
/// Settings that can be changed without a new build, from settings.json beside the program: addresses, ports, and the
/// keys that game and server share.
/// </summary>
public static class Settings
{
    private static readonly string file = Path.Combine(AppContext.BaseDirectory, "settings.json");

    private static readonly Dictionary<string, object?> values =
        JsonParse.DeserializeObject<Dictionary<string, object?>>(File.ReadAllText(file))
        ?? throw new InvalidDataException($"{file} is no JSON object");

    public static string Text(string name) => ObjectConvert.toString(Value(name), "");

    public static int Number(string name) => ObjectConvert.toInt(Value(name));

    public static bool Flag(string name) => ObjectConvert.toBool(Value(name));

    private static object Value(string name) =>
        values.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"{file} lacks \"{name}\"");
}
