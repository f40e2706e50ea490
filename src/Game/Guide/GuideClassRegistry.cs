namespace Game.Guide;

/// <summary>Creates triggers and steps from the class names in the configuration.</summary>
public static class GuideClassRegistry
{
    private static readonly Dictionary<string, Type> Classes =
        Subclasses.Of<GuideTrigger>().Concat(Subclasses.Of<GuideStep>()).ToDictionary(static type => type.Name);

    /// <returns>Null if no class of that kind has the name.</returns>
    public static T? Create<T>(string className) where T : class =>
        Classes.GetValueOrDefault(className) is { } type && type.IsSubclassOf(typeof(T)) ? (T?)Activator.CreateInstance(type) : null;
}
