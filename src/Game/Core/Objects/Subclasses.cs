namespace Game.Core;

/// <summary>Finds all subclasses of a type, so that a feature can add its own without a list.</summary>
public static class Subclasses
{
    /// <summary>Loading thousands of types takes a while, so it happens in the background.</summary>
    private static readonly Task<Type[]> Classes = Task.Run(static () => typeof(Subclasses).Assembly.GetTypes());

    /// <summary>Starts loading the types before the first query.</summary>
    public static void ReadAhead() => _ = Classes;

    /// <summary>An instance of every concrete subclass in the game, in the order of their names.</summary>
    public static IEnumerable<T> OneOfEach<T>() => Classes.Result
        .Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
        .OrderBy(static type => type.FullName, StringComparer.Ordinal)
        .Select(static type => (T)Activator.CreateInstance(type)!);
}
