namespace Engine.UI;

/// <summary>The classes of the packages' items. The generated binders of the packages register them at start-up.</summary>
public static class UIClasses
{
    private static readonly Dictionary<string, Func<UIComponent>> Factories = [];
    private static Func<Loader>? loaderFactory;

    /// <summary>Counts registrations, so that packages notice when a class was replaced.</summary>
    internal static int Version { get; private set; }

    /// <summary>
    /// From now on, this item is created by the factory wherever it is used. The package need not be loaded, and a later factory replaces
    /// an earlier one at once.
    /// </summary>
    public static void Register(string url, Func<UIComponent> factory)
    {
        Factories[UIPackages.Normalize(url)] = factory;
        Version++;
    }

    /// <summary>From now on, every loader is created by this factory.</summary>
    public static void RegisterLoader(Func<Loader> factory) => loaderFactory = factory;

    internal static Func<UIComponent>? Find(string url, string urlByName) =>
        Factories.GetValueOrDefault(url) ?? Factories.GetValueOrDefault(urlByName);

    internal static Loader CreateLoader() => loaderFactory?.Invoke() ?? new Loader();

    internal static void Reset()
    {
        Factories.Clear();
        loaderFactory = null;
        Version++;
    }
}
