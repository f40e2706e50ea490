namespace Game.Events;

/// <summary>A live event of any family, as the list, the side buttons and the event window see it.</summary>
public interface IHDData
{
    /// <summary>The module in which the event is saved, such as "hd".</summary>
    string module { get; }

    /// <summary>The event's id within its family.</summary>
    int configId { get; }

    /// <summary>The event's title: source text that is translated when shown.</summary>
    string name { get; }

    HDAppearanceConfig appearance { get; }

    /// <summary>The event's tabs from left to right, by the names of <see cref="HDModule"/>.</summary>
    List<string> activeModule { get; }

    /// <summary>The <see cref="RewardChannel"/> under which the event's rewards are recorded.</summary>
    string channel { get; }

    /// <summary>The event's place in the list of events; below 100.</summary>
    int order { get; }

    bool isOpen { get; }

    /// <summary>Whether the event may be in the list of events.</summary>
    bool display { get; }

    OpenData? openData { get; }

    UnlockSystemData? unlockData { get; }

    string redPointKey { get; }

    /// <summary>For how many days from his first a player may take part; -1 for the whole run.</summary>
    int maxDay => -1;

    /// <summary>The period of the run to which the player's data belongs; below 1 before his first.</summary>
    int RunPeriod { get; }

    /// <summary>
    /// What he loses with the end of the run unless he has taken it before. Empty for an event without such rewards, or one whose rewards
    /// wait for the next run.
    /// </summary>
    IEnumerable<IGoal> Goals { get; }
}

/// <summary>An event with points of its own.</summary>
public interface IPointEvent : IHDData
{
    event Action<IPointEvent>? changeCountAction;

    /// <summary>The resource that stands for the event's points in lists of rewards.</summary>
    int resourceType { get; }

    /// <summary>The points that can be spent.</summary>
    int hdPoint { get; }
}

/// <summary>An event that keeps its points itself, not as tickets among the player's resources.</summary>
public interface IPointKeeper : IPointEvent
{
    void addCount(int cnt);

    void removeCount(int cnt);
}

/// <summary>
/// An event with chained tasks. <see cref="EducationData"/> counts them, shows their banners and saves the module.
/// </summary>
public interface ITaskEvent : IPointKeeper
{
    IReadOnlyList<ChainedTask> Tasks { get; }

    bool CountsTasks => isOpen;
}
