namespace Engine.Scenes;

/// <summary>Creates components by the names of their classes, for objects that are described by data.</summary>
public static class ComponentTypes
{
    private static readonly Dictionary<string, Func<Component>> Factories = [];

    public static void Register<T>(string? name = null) where T : Component, new() => Factories[name ?? typeof(T).Name] = () => new T();

    public static Component? Create(string name)
    {
        if (Factories.TryGetValue(name, out var factory))
            return factory();

        Log.WarnOnce($"component {name}", $"there is no component '{name}'");
        return null;
    }
}
