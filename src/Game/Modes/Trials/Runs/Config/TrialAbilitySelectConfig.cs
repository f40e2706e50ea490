namespace Game.Modes;

/// <summary>What a run with abilities offers.</summary>
// TODO: runs with choices - its lists of abilities, store, gold stages, segments and boxes
public sealed class TrialAbilitySelectConfig : NSConfigObject
{
    /// <summary>The sects that a player's first runs draw from.</summary>
    public List<int> initSect { get; private set; } = [];

    /// <summary>One for each sect, under the sect's id.</summary>
    public List<SectAbilityListConfig> abilityList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        initSect = parameters.intListValue("initSect");
        abilityList = parameters.objectListValue<SectAbilityListConfig>("abilityList");
    }
}

public sealed class SectAbilityListConfig : NSConfigObject;
