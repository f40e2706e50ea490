namespace Game.Battle;

/// <summary>What a shield protects from.</summary>
public static class FoeShieldType
{
    public const int None = 0;

    /// <summary>A certain amount of damage. Hits can't launch the foe into the air meanwhile.</summary>
    public const int Health = 1;

    /// <summary>A certain amount of damage, shown without a bubble. Hits can launch the foe.</summary>
    public const int Count = 2;

    public const int Invincible = 3;

    /// <summary>All normal hits.</summary>
    public const int Block = 4;

    /// <summary>By their names in configuration.</summary>
    public static readonly Dictionary<string, int> Values = new()
    {
        ["health"] = Health, ["count"] = Count, ["invincible"] = Invincible, ["block"] = Block,
    };

    /// <summary>The types that have a bar over the foe's head.</summary>
    public static readonly HashSet<int> UIs = [Health, Count, Block];

    public static bool HasUI(int type) => UIs.Contains(type);
}
