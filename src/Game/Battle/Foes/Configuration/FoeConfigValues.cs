namespace Game.Battle;

/// <summary>How the configuration of foes writes its values: where a list may stand, a single value will do.</summary>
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

    /// <summary>Lists of values; a plain list is the only one.</summary>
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

    /// <returns>None for an unknown bullet.</returns>
    public static BulletConfig? bulletValue(this Dictionary<string, object?>? parameters, string key, int defaultId = 0) =>
        Bullet(parameters.intValue(key, defaultId));

    /// <summary>An unknown bullet leaves its place empty.</summary>
    public static List<BulletConfig?> bulletListValue(this Dictionary<string, object?>? parameters, string key) =>
        [.. parameters.intListValue(key).Select(Bullet)];

    public static List<BulletConfig?> oneOrMoreBullets(this Dictionary<string, object?>? parameters, string key) =>
        parameters.oneOrMore(key, static id => ObjectConvert.toInt(id), 0).ConvertAll(Bullet);

    private static BulletConfig? Bullet(int id) => BulletDataHandler.Instance.configRoot?.getConfig(id);
}
