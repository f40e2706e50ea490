namespace Game.Battle;

/// <summary>Reads values of the foes' configuration, in which a single value can stand for a list.</summary>
internal static class FoeConfigValues
{
    public static List<float> oneOrMoreFloats(this Dictionary<string, object?>? parameters, string key, float defaultValue = 0) =>
        parameters.oneOrMore(key, static value => ObjectConvert.toFloat(value), defaultValue);

    /// <returns>At least one value.</returns>
    public static List<T> oneOrMore<T>(this Dictionary<string, object?>? parameters, string key, Func<object?, T> read, T defaultValue) =>
        parameters?.GetValueOrDefault(key) switch
        {
            null or List<object?> { Count: 0 } => [defaultValue],
            List<object?> list => [.. list.Select(read)],
            var single => [read(single)],
        };

    /// <summary>A list of lists. A plain list counts as the only one in it.</summary>
    public static List<List<T>> listsOrOne<T>(
        this Dictionary<string, object?>? parameters, string key, Func<object?, T> read, T defaultValue) =>
        parameters.listValue(key) switch
        {
            null or [] => [[defaultValue]],
            [List<object?>, ..] lists => [.. lists.OfType<List<object?>>().Select(list => list.Select(read).ToList())],
            var single => [[.. single.Select(read)]],
        };

    public static T? objectIfThere<T>(this Dictionary<string, object?>? parameters, string key) where T : NSObject, new() =>
        parameters.dictionaryValue(key) == null ? null : parameters.objectValue<T>(key);

    /// <returns>Null for an unknown bullet.</returns>
    public static BulletConfig? bulletValue(this Dictionary<string, object?>? parameters, string key, int defaultId = 0) =>
        BulletDataHandler.Find(parameters.intValue(key, defaultId));

    /// <summary>Bullets by their ids; null for an unknown one.</summary>
    public static List<BulletConfig?> bulletListValue(this Dictionary<string, object?>? parameters, string key) =>
        [.. parameters.intListValue(key).Select(BulletDataHandler.Find)];

    public static List<BulletConfig?> oneOrMoreBullets(this Dictionary<string, object?>? parameters, string key) =>
        parameters.oneOrMore(key, static id => ObjectConvert.toInt(id), 0).ConvertAll(BulletDataHandler.Find);
}
