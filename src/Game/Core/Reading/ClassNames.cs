namespace Game.Core;

/// <summary>Finds the game's classes by the bare names that configuration gives them.</summary>
public static class ClassNames
{
    private static readonly Lazy<Dictionary<string, Type>> All = new(static () =>
    {
        var all = new Dictionary<string, Type>();
        foreach (var type in typeof(ClassNames).Assembly.GetTypes())
        {
            // Configuration speaks of things to be made from it: they win over a screen or message of the same name.
            if (!type.IsNested && !all.TryAdd(type.Name, type) && type.IsAssignableTo(typeof(NSObject)))
                all[type.Name] = type;
        }

        return all;
    });

    public static Type? Find(string name) => All.Value.GetValueOrDefault(name);

    /// <summary>For classes that live outside the game, in its tests.</summary>
    internal static void Add<T>() where T : NSObject => All.Value[typeof(T).Name] = typeof(T);
}
