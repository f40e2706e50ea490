namespace Game.Events;

/// <summary>The configuration of an event that has points, chained tasks and packs.</summary>
public abstract partial class PointEventConfig : NSConfigObject
{
    [Read] public bool display { get; private set; } = true;

    [Read] public HDAppearanceConfig appearance { get; private set; } = null!;

    /// <summary>Source text that is translated when shown, as are the rules.</summary>
    [Read] public string name { get; private set; } = "";

    /// <summary>Null hides the rules button.</summary>
    [Read("rules")] public string? Rules { get; private set; }

    [Read] public int order { get; private set; }

    /// <summary>The id of the event's times in open.json.</summary>
    [Read] public int open { get; private set; }

    /// <summary>The id of its condition in unlockSystem.json; -1 for none.</summary>
    [Read] public int unlockId { get; private set; } = -1;

    [Read] public List<string> activeModule { get; private set; } = [];

    [Read] public int resourceType { get; private set; }

    /// <summary>The ids of the store items on the event's store page.</summary>
    [Read] public List<int> packList { get; private set; } = [];

    [Read("task")] public Dictionary<int, HDTaskConfig> tasks { get; private set; } = [];
}
