namespace Game.Meta;

/// <summary>What the skill of an inner art pays, and how. The amounts stand in the art's configuration.</summary>
/// <param name="How">One of <see cref="MindSkillByTaskWithResourceType"/>.</param>
/// <param name="Ranged">Amount and rate are drawn from the art's range.</param>
/// <param name="ByChance">It pays only with the art's probability.</param>
/// <param name="Property">A property of the hero that it also holds, at the art's rate.</param>
public readonly record struct MindPay(int Resource, int How, bool Ranged = false, bool ByChance = false, string? Property = null);

public static class MindSkillByTaskWithResourceType
{
    /// <summary>Into the reward that is being given.</summary>
    public const int Count = 0;

    /// <summary>A share on top of what that reward has of the resource.</summary>
    public const int ExtraRate = 1;

    /// <summary>An amount on top, but only if that reward has the resource.</summary>
    public const int ExtraCount = 2;

    /// <summary>Claimed at once, and shown in a window of its own.</summary>
    public const int Window = 3;

    /// <summary>In a list of its own under the reward that is being claimed.</summary>
    public const int ExtraReward = 4;
}
