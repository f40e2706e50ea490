namespace Engine.UI;

/// <summary>Which class an item of a package is built as. The packages' generated binders fill it at start-up.</summary>
public static class UIClasses
{
    private static readonly Dictionary<string, Func<UIComponent>> Factories = [];
    private static Func<Loader>? loaderFactory;

    /// <summary>Counts registrations, so that packages notice when a class was replaced.</summary>
    internal static int Version { get; private set; }

    /// <summary>
    /// From now on this item is built by the factory, wherever it stands. The package need not be loaded, and a later class replaces
    /// an earlier one at once.
    /// </summary>
    public static void Register(string url, Func<UIComponent> factory)
    {
        Factories[UIPackages.Normalize(url)] = factory;
        Version++;
    }

    /// <summary>Every loader built from now on is made by this factory.</summary>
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
