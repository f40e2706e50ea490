namespace Game.Meta;

/// <summary>A recipe that makes something new from several pieces.</summary>
public sealed class EquipMergeConfig : NSConfigObject
{
    /// <summary>The id of the resulting equipment; -1 if the recipe gives <see cref="result"/> instead.</summary>
    public int resultId { get; private set; }

    /// <summary>Whether one tap can fill all slots.</summary>
    public bool oneClick { get; private set; }

    public List<EquipmentMergeMaterialConfig> material { get; private set; } = [];

    public SimpleRewardListConfig cost { get; private set; } = [];

    public SimpleRewardListConfig result { get; private set; } = [];

    /// <summary>Without a name, screens show the name of the resulting equipment.</summary>
    public string? name { get; private set; }

    public string? desc { get; private set; }

    public string? tab { get; private set; }

    /// <summary>Whether the recipe can be carried out several times at once.</summary>
    public bool supportMultiple { get; private set; }

    public int supportMultipleMaxCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        resultId = parameters.intValue("resultId", IC.NotFound);
        oneClick = parameters.boolValue("oneClick");
        material = parameters.objectListValue<EquipmentMergeMaterialConfig>("material");
        cost = new SimpleRewardListConfig(parameters.objectValue("cost", null));
        result = new SimpleRewardListConfig(parameters.objectValue("result", null));
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        tab = parameters.stringValue("tab", null);
        supportMultiple = parameters.boolValue("supportMultiple");
        supportMultipleMaxCount = parameters.intValue("supportMultipleMaxCount");
    }
}
