namespace Game.Meta;

/// <summary>
/// What screens need to list a skill of a kind of equipment. Skills, abilities, caps, attacks and damage over time share it.
/// </summary>
public interface IEquipmentSkillConfig
{
    int configId { get; }

    string? name { get; }

    string iconUrl { get; }

    string localizedDesc { get; }

    bool passive { get; }

    int maxLevel { get; }

    /// <summary>The effect of each level from the second on.</summary>
    List<DescObject>? upgradeDescObjs { get; }
}
