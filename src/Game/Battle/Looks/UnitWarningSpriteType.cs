namespace Game.Battle;

/// <summary>How a warning along the ground is drawn.</summary>
public static class UnitWarningSpriteType
{
    public const int Normal = 0;
    public const int Axe = 1;

    /// <summary>As configuration calls them.</summary>
    public static readonly Dictionary<string, int> Types = new() { ["normal"] = Normal, ["axe"] = Axe };
}
