namespace Game.Events;

/// <summary>An event that is made of common modules. Its entries are its contents, of which each run uses one.</summary>
public sealed class HDConfig : SimpleConfigRoot<HDContentConfig>
{
    public bool display { get; private set; }

    /// <summary>
    /// Whether the event, though not displayed, is listed for players who joined more than a day before its run.
    /// </summary>
    public bool displayByOpenData { get; private set; }

    public List<string> activeModule { get; private set; } = [];

    public HDAppearanceConfig appearance { get; private set; } = null!;

    public string name { get; private set; } = "";

    /// <summary>Source text behind the rules button; null for an event without one.</summary>
    public string? Rules { get; private set; }

    /// <summary>The id of the event's times in open.json.</summary>
    public int open { get; private set; }

    public HDCycleConfig cycle { get; private set; } = null!;

    public HDExchangeConfig exchange { get; private set; } = null!;

    public int resourceType { get; private set; }

    /// <summary>The id of its condition in unlockSystem.json; -1 for none.</summary>
    public int unlockId { get; private set; }

    public int order { get; private set; }

    public int maxDay { get; private set; }

    protected override string key => "content";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        display = parameters.boolValue("display", true);
        activeModule = parameters.stringListValue("activeModule") ?? [];
        appearance = parameters.objectValue<HDAppearanceConfig>("appearance");
        name = parameters.stringValue("name", null) ?? "";
        Rules = parameters.stringValue("rules", null);
        open = parameters.intValue("open");
        cycle = parameters.objectValue<HDCycleConfig>("cycle");
        exchange = parameters.objectValue<HDExchangeConfig>("exchange");
        resourceType = parameters.intValue("resourceType");
        unlockId = parameters.intValue("unlockId", -1);
        order = parameters.intValue("order");
        maxDay = parameters.intValue("maxDay", -1);
        displayByOpenData = parameters.boolValue("displayByOpenData");
        configList.ForEach(content => content.checkTask(id));
    }
}

/// <summary>What an event offers during one run. Each <see cref="HDSection"/> adds its tables.</summary>
public sealed partial class HDContentConfig : NSConfigObject
{
    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var section in HDSection.All)
            section.Read(this, parameters);
    }
}

/// <summary>The ids of an event's contents, in the order in which its runs use them.</summary>
public sealed class HDCycleConfig : NSConfigObject
{
    public List<int> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => list = parameters.intListValue("list") ?? [];
}

/// <summary>The sale of points for gems, a number of times in a run.</summary>
public sealed class HDExchangeConfig : NSConfigObject
{
    public double gem { get; private set; }

    public int hdPoint { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (gem, hdPoint, count) = (parameters.doubleValue("gem"), parameters.intValue("hdPoint"), parameters.intValue("count"));
}
