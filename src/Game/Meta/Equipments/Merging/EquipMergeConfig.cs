namespace Game.Meta;

/// <summary>A recipe that makes something new from several pieces.</summary>
public sealed partial class EquipMergeConfig : NSConfigObject
{
    /// <summary>The id of the resulting equipment; -1 if the recipe gives <see cref="result"/> instead.</summary>
    [Read] public int resultId { get; private set; } = IC.NotFound;

    /// <summary>Whether one tap can fill all slots.</summary>
    [Read] public bool oneClick { get; private set; }

    [Read] public List<EquipmentMergeMaterialConfig> material { get; private set; } = [];

    public SimpleRewardListConfig cost { get; private set; } = [];

    public SimpleRewardListConfig result { get; private set; } = [];

    /// <summary>Without a name, screens show the name of the resulting equipment.</summary>
    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public string? tab { get; private set; }

    /// <summary>Whether the recipe can be carried out several times at once.</summary>
    [Read] public bool supportMultiple { get; private set; }

    [Read] public int supportMultipleMaxCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        cost = new SimpleRewardListConfig(parameters.objectValue("cost", null));
        result = new SimpleRewardListConfig(parameters.objectValue("result", null));
    }
}
