namespace Game.Core;

/// <summary>For kinds of class to which each feature adds its own, without a list.</summary>
public static class Subclasses
{
    /// <summary>The machine takes a while to get to know thousands of classes, and does so beside the game.</summary>
    private static readonly Task<Type[]> Classes = Task.Run(static () => typeof(Subclasses).Assembly.GetTypes());

    /// <summary>Begins before the first is asked for.</summary>
    public static void ReadAhead() => _ = Classes;

    /// <summary>An instance of every concrete subclass in the game, in the order of their names.</summary>
    public static IEnumerable<T> OneOfEach<T>() => Classes.Result
        .Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
        .OrderBy(static type => type.FullName, StringComparer.Ordinal)
        .Select(static type => (T)Activator.CreateInstance(type)!);
}
