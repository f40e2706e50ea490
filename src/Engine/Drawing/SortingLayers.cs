namespace Engine.Drawing;

/// <summary>The layers of the battlefield, back to front.</summary>
public static class SortingLayers
{
    public const string Default = "Default";

    private static readonly string[] BackToFront =
    [
        Default, "Background", "BackgroundEffect", "MiddleGround", "MiddleGroundEffect", "Ground", "GroundEffect", "Unit",
        "UnitEffect", "Bullet", "Decoration", "Building", "Air", "UI", "Foreground", "ForegroundEffect",
    ];

    private static readonly Dictionary<string, int> Places =
        BackToFront.Select((name, place) => (name, place)).ToDictionary(layer => layer.name, layer => layer.place);

    public static IReadOnlyList<string> Names => BackToFront;

    /// <summary>Position from the back. An unknown name counts as "Default", behind the scenery, and is logged once.</summary>
    public static int PlaceOf(string? name)
    {
        if (name != null && Places.TryGetValue(name, out var place))
            return place;

        // New nodes have the layer "0" until one is set. Without this line in the log, an invisible effect would be hard to explain.
        if (!string.IsNullOrEmpty(name))
            Log.WarnOnce($"sorting layer {name}", $"there is no sorting layer '{name}'; it is drawn behind everything");
        return 0;
    }
}
