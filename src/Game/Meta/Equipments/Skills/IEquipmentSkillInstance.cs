namespace Game.Meta;

/// <summary>Whatever the player can raise on one of his pieces, as the screens list it.</summary>
public interface IEquipmentSkillInstance
{
    string name { get; }

    string url { get; }

    /// <summary>With the numbers as they are now.</summary>
    string desc { get; }

    int level { get; }

    int maxLevel { get; }

    bool isLock { get; }

    bool passive { get; }

    /// <summary>What each level from the second on brings.</summary>
    List<DescObject>? upgradeDescObjs { get; }

    void upgradeLevel(int level = 1);
}
