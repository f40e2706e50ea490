namespace Game.Events;

/// <summary>An event that is made of common modules. Its entries are its contents, of which each run uses one.</summary>
public sealed partial class HDConfig : SimpleConfigRoot<HDContentConfig>
{
    [Read] public bool display { get; private set; } = true;

    /// <summary>
    /// Whether the event, though not displayed, is listed for players who joined more than a day before its run.
    /// </summary>
    [Read] public bool displayByOpenData { get; private set; }

    [Read] public List<string> activeModule { get; private set; } = [];

    [Read] public HDAppearanceConfig appearance { get; private set; } = null!;

    [Read] public string name { get; private set; } = "";

    /// <summary>Source text behind the rules button; null for an event without one.</summary>
    [Read("rules")] public string? Rules { get; private set; }

    /// <summary>The id of the event's times in open.json.</summary>
    [Read] public int open { get; private set; }

    [Read] public HDCycleConfig cycle { get; private set; } = null!;

    [Read] public HDExchangeConfig exchange { get; private set; } = null!;

    [Read] public int resourceType { get; private set; }

    /// <summary>The id of its condition in unlockSystem.json; -1 for none.</summary>
    [Read] public int unlockId { get; private set; } = -1;

    [Read] public int order { get; private set; }

    [Read] public int maxDay { get; private set; } = -1;

    protected override string key => "content";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        configList.ForEach(content => content.checkTask(id));
    }
}

/// <summary>What an event offers during one run. Each <see cref="HDSection"/> adds its tables.</summary>
public sealed partial class HDContentConfig : NSConfigObject
{
    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        foreach (var section in HDSection.All)
            section.Read(this, parameters);
    }
}

/// <summary>The ids of an event's contents, in the order in which its runs use them.</summary>
public sealed partial class HDCycleConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];
}

/// <summary>The sale of points for gems, a number of times in a run.</summary>
public sealed partial class HDExchangeConfig : NSConfigObject
{
    [Read] public double gem { get; private set; }

    [Read] public int hdPoint { get; private set; }

    [Read] public int count { get; private set; }
}
