using System.Globalization;

namespace Game.Battle;

/// <summary>
/// Reads the keys of a foe's configuration. "move" and "attack" belong to its first stage, "stage2move" and "stage2attack" to the
/// second. Attacks and pauses can have numbers, as in "attack3" and "stage2attack3". A suffix after "_" tells apart two that use
/// the same class.
/// </summary>
public partial class FoeConfig
{
    private const string Stage = "stage";

    private void initializePrepareConfig(
        Dictionary<string, object?>? parameters, string key, string defaultClass, Dictionary<int, FoePrepareConfig> configs)
    {
        foreach (var entry in StagesOf(parameters, key))
        {
            if (Make<FoePrepareConfig>(entry, defaultClass, entry.Key) is { } made)
                configs[entry.Stage] = made;
        }
    }

    private void initializeStateConfig(
        Dictionary<string, object?>? parameters, string key, string defaultClass, Dictionary<int, FoeMoveConfig> configs)
    {
        foreach (var entry in StagesOf(parameters, key))
        {
            if (Make<FoeMoveConfig>(entry, defaultClass, entry.Key, key) is { } made)
                configs[entry.Stage] = made;
        }
    }

    private void initializeDullConfig(
        Dictionary<string, object?>? parameters, string key, string defaultClass, Dictionary<int, Dictionary<string, FoeDullConfig>> configs)
    {
        foreach (var entry in NamesOf(parameters, key))
        {
            if (Make<FoeDullConfig>(entry, defaultClass, entry.BaseKey, entry.Name, key) is { } made)
                Names(configs, entry.Stage)[entry.StoredName] = made;
        }
    }

    private void initializeAttackConfig(
        Dictionary<string, object?>? parameters, string key, string defaultClass, Dictionary<int, Dictionary<string, FoeAttackConfig>> configs)
    {
        foreach (var entry in NamesOf(parameters, key))
        {
            if (Make<FoeAttackConfig>(entry, defaultClass, entry.BaseKey, entry.Name, key) is not { } made)
                continue;

            made.attackKey = entry.Name;
            if (made.SingleForms().Cast<FoeAttackConfig>().FirstOrDefault(static form => form.BrokenLimit != null) is { } broken)
                Log.Error($"foe: config.{id}.{entry.Key}: {broken.BrokenLimit}");
            Names(configs, entry.Stage)[entry.StoredName] = made;
        }
    }

    private static Dictionary<string, T> Names<T>(Dictionary<int, Dictionary<string, T>> configs, int stage)
    {
        if (!configs.TryGetValue(stage, out var names))
            configs[stage] = names = [];
        return names;
    }

    /// <summary>Entries of roles that each stage has once.</summary>
    private IEnumerable<Entry> StagesOf(Dictionary<string, object?>? parameters, string role)
    {
        foreach (var (key, value) in parameters ?? [])
        {
            if (key.EndsWith(role, StringComparison.Ordinal) && StageOf(key, key.Replace(role, "")) is { } stage)
                yield return new Entry(key, value as Dictionary<string, object?>, stage, key, role, role);
        }
    }

    /// <summary>Entries of roles that each stage can have several times.</summary>
    private IEnumerable<Entry> NamesOf(Dictionary<string, object?>? parameters, string role)
    {
        foreach (var (key, value) in parameters ?? [])
        {
            var parts = key.Split('_');
            var at = parts[0].IndexOf(role, StringComparison.Ordinal);
            if (at < 0 || StageOf(key, parts[0][..at]) is not { } stage)
                continue;

            var name = parts[0][at..];
            var stored = parts.Length > 1 ? $"{name}_{parts[1]}" : name;
            yield return new Entry(key, value as Dictionary<string, object?>, stage, parts[0], name, stored);
        }
    }

    /// <param name="prefix">The part of the key before the role.</param>
    private int? StageOf(string key, string prefix)
    {
        if (prefix.Length == 0)
            return 1;
        if (int.TryParse(prefix.Replace(Stage, ""), NumberStyles.None, CultureInfo.InvariantCulture, out var stage))
            return stage;

        Log.Error($"foe {id}: '{key}' names no stage");
        return null;
    }

    /// <summary>
    /// Creates the settings. If their class doesn't exist, that is logged and the default class used, so that the foe still
    /// fights.
    /// </summary>
    /// <param name="keys">Keys by which the category may name the class, the most specific one first.</param>
    private T? Make<T>(Entry entry, string defaultClass, params ReadOnlySpan<string> keys) where T : NSObject
    {
        var className = defaultClass;
        foreach (var key in keys)
        {
            if (basic.categoryConfig?.Config.TryGetValue(key, out var named) != true)
                continue;
            className = named;
            break;
        }

        if (ClassNames.Find(className)?.IsAssignableTo(typeof(T)) != true)
        {
            Log.Error($"foe {id}: there is no {typeof(T).Name} '{className}' for '{entry.Key}'");
            className = defaultClass;
        }

        var made = DataUtils.Instance.getObject<T>(className);
        try
        {
            made?.initialize(entry.Value);
        }
        catch (Exception error) when (BadValue.PassedBy(entry.Key, error))
        {
            throw;
        }

        return made;
    }

    /// <param name="Key">The key as it is written.</param>
    /// <param name="BaseKey">The key without the suffix after "_".</param>
    /// <param name="Name">The same without the stage.</param>
    private readonly record struct Entry(
        string Key, Dictionary<string, object?>? Value, int Stage, string BaseKey, string Name, string StoredName);
}
