namespace Game.Battle;

partial class BulletDeleteType
{
    /// <summary>The names of these types in data rows.</summary>
    public static readonly IReadOnlyDictionary<string, int> typeMap = new Dictionary<string, int>
    {
        ["none"] = none,
        ["moveRange"] = moveRange,
        ["reachTarget"] = rearchTarget,
        ["contact"] = contact,
    };
}
