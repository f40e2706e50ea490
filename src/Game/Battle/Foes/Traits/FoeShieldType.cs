namespace Game.Battle;

/// <summary>What a shield takes.</summary>
public static class FoeShieldType
{
    public const int None = 0;

    /// <summary>So much damage.</summary>
    public const int Health = 1;

    /// <summary>So many hits.</summary>
    public const int Count = 2;

    public const int Invincible = 3;

    /// <summary>All normal strikes.</summary>
    public const int Block = 4;

    /// <summary>As configuration calls them.</summary>
    public static readonly Dictionary<string, int> Values = new()
    {
        ["health"] = Health, ["count"] = Count, ["invincible"] = Invincible, ["block"] = Block,
    };

    /// <summary>Those with a bar of their own.</summary>
    public static readonly HashSet<int> UIs = [Health, Count, Block];

    public static bool HasUI(int type) => UIs.Contains(type);
}
