namespace Game.Core;

/// <summary>For kinds of class to which each feature adds its own, without a list.</summary>
public static class Subclasses
{
    /// <summary>An instance of every concrete subclass in the game, in the order of their names.</summary>
    public static IEnumerable<T> OneOfEach<T>() => typeof(Subclasses).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
        .OrderBy(static type => type.FullName, StringComparer.Ordinal)
        .Select(static type => (T)Activator.CreateInstance(type)!);
}
