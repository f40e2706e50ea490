namespace Game.Meta;

/// <summary>
/// Whatever a kind of equipment can do, as the screens list it: skills, abilities, caps, attacks and lasting damage alike.
/// </summary>
public interface IEquipmentSkillConfig
{
    int configId { get; }

    string? name { get; }

    string iconUrl { get; }

    string localizedDesc { get; }

    bool passive { get; }

    int maxLevel { get; }

    /// <summary>What each level from the second on brings.</summary>
    List<DescObject>? upgradeDescObjs { get; }
}
