namespace Game.Events;

/// <summary>The configuration of an event that has points, chained tasks and packs.</summary>
public abstract class PointEventConfig : NSConfigObject
{
    public bool display { get; private set; }

    public HDAppearanceConfig appearance { get; private set; } = null!;

    /// <summary>Source text that is translated when shown, as are the rules.</summary>
    public string name { get; private set; } = "";

    /// <summary>Null hides the rules button.</summary>
    public string? Rules { get; private set; }

    public int order { get; private set; }

    /// <summary>The id of the event's times in open.json.</summary>
    public int open { get; private set; }

    /// <summary>The id of its condition in unlockSystem.json; -1 for none.</summary>
    public int unlockId { get; private set; }

    public List<string> activeModule { get; private set; } = [];

    public int resourceType { get; private set; }

    /// <summary>The ids of the store items on the event's store page.</summary>
    public List<int> packList { get; private set; } = [];

    public Dictionary<int, HDTaskConfig> tasks { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        display = parameters.boolValue("display", true);
        appearance = parameters.objectValue<HDAppearanceConfig>("appearance");
        name = parameters.stringValue("name", "");
        Rules = parameters.stringValue("rules", null);
        (order, open) = (parameters.intValue("order"), parameters.intValue("open"));
        unlockId = parameters.intValue("unlockId", -1);
        activeModule = parameters.stringListValue("activeModule") ?? [];
        resourceType = parameters.intValue("resourceType");
        packList = parameters.intListValue("packList") ?? [];
        tasks = parameters.objectDictValueByDict<HDTaskConfig>("task");
    }
}
