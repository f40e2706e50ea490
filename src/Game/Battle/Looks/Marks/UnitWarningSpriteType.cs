namespace Game.Battle;

/// <summary>The styles of danger marks that reach ahead.</summary>
public static class UnitWarningSpriteType
{
    public const int Normal = 0;
    public const int Axe = 1;

    /// <summary>The names in data rows.</summary>
    public static readonly Dictionary<string, int> Types = new() { ["normal"] = Normal, ["axe"] = Axe };
}
