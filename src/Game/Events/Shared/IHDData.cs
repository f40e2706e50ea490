namespace Game.Events;

/// <summary>A live event of any family, as the list, the side buttons and the event window see it.</summary>
public interface IHDData
{
    /// <summary>The module in which it is saved: "hd".</summary>
    string module { get; }

    /// <summary>Its id within its family.</summary>
    int configId { get; }

    /// <summary>The source sentence of its title.</summary>
    string name { get; }

    HDAppearanceConfig appearance { get; }

    /// <summary>Its tabs from left to right, by the names of <see cref="HDModule"/>.</summary>
    List<string> activeModule { get; }

    /// <summary>The <see cref="RewardChannel"/> through which it gives.</summary>
    string channel { get; }

    /// <summary>Its place in the list; below 100.</summary>
    int order { get; }

    bool isOpen { get; }

    /// <summary>It may stand in the list.</summary>
    bool display { get; }

    OpenData? openData { get; }

    UnlockSystemData? unlockData { get; }

    string redPointKey { get; }

    /// <summary>For how many days from his first a player may take part; -1 for the whole run.</summary>
    int maxDay => -1;
}

/// <summary>An event that pays in points of its own.</summary>
public interface IPointEvent : IHDData
{
    event Action<IPointEvent>? changeCountAction;

    /// <summary>The resource that stands for its points in reward lists.</summary>
    int resourceType { get; }

    /// <summary>The points that can be spent.</summary>
    int hdPoint { get; }
}

/// <summary>An event with chained tasks. The hub counts them, shows their banners and saves the module.</summary>
public interface ITaskEvent : IPointEvent
{
    IReadOnlyList<ChainedTask> Tasks { get; }

    void addCount(int cnt);

    bool CountsTasks => isOpen;
}
