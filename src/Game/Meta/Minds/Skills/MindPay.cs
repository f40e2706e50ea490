namespace Game.Meta;

/// <summary>Which resource an inner art's skill gives, and how. The art's configuration has the amounts.</summary>
/// <param name="Ranged">Draws amount and rate from the art's random range.</param>
/// <param name="ByChance">Gives the resource only with the art's probability.</param>
/// <param name="Property">A property of the hero that the skill also raises, by the art's rate; null for none.</param>
public readonly record struct MindPay(int Resource, MindSkillByTaskWithResourceType How, bool Ranged = false, bool ByChance = false, string? Property = null);

public enum MindSkillByTaskWithResourceType
{
    /// <summary>Adds an amount to the reward that the player is getting.</summary>
    Count = 0,

    /// <summary>Raises the reward's amount of the resource by a share.</summary>
    ExtraRate = 1,

    /// <summary>Adds an amount, but only if the reward contains the resource.</summary>
    ExtraCount = 2,

    /// <summary>Gives the resource at once and shows it in a window of its own.</summary>
    Window = 3,

    /// <summary>Adds a separate list below the reward that the player is claiming.</summary>
    ExtraReward = 4,
}
