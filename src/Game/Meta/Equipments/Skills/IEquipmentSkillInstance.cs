namespace Game.Meta;

/// <summary>What screens need to list anything on one of the player's pieces that has a level.</summary>
public interface IEquipmentSkillInstance
{
    string name { get; }

    string url { get; }

    /// <summary>The description with the present numbers.</summary>
    string desc { get; }

    int level { get; }

    int maxLevel { get; }

    bool isLock { get; }

    bool passive { get; }

    /// <summary>The effect of each level from the second on.</summary>
    List<DescObject>? upgradeDescObjs { get; }

    void upgradeLevel(int level = 1);
}
