namespace Engine.Drawing;

/// <summary>The layers of the battle view, back to front. What stands in a later one covers what stands in an earlier one.</summary>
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

    /// <summary>Place from the back. An unknown name counts as "Default", behind the scenery, and is logged once.</summary>
    public static int PlaceOf(string? name)
    {
        if (name != null && Places.TryGetValue(name, out var place))
            return place;

        // Fresh nodes carry "0" until somebody gives them a layer, so this explains an effect that nobody can see.
        if (!string.IsNullOrEmpty(name))
            Log.WarnOnce($"sorting layer {name}", $"there is no sorting layer '{name}'; it is drawn behind everything");
        return 0;
    }
}
