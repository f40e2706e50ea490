namespace Game.Modes;

/// <summary>The techs and adventures of a roguelike run.</summary>
public sealed class TrialRoguelikeConfig : NSConfigObject
{
    public TrialRoguelikeBoxConfig box { get; private set; } = new();

    public TrialRoguelikeAdventureConfig adventure { get; private set; } = new();

    public TrialRoguelikeSelectConfig select { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        box = parameters.objectValueByDict<TrialRoguelikeBoxConfig>("box");
        adventure = parameters.objectValueByDict<TrialRoguelikeAdventureConfig>("adventure");
        select = parameters.objectValueByDict<TrialRoguelikeSelectConfig>("select");
    }
}

/// <summary>The number of won stages after which each kind of choice comes.</summary>
public sealed class TrialRoguelikeBoxConfig : NSConfigObject
{
    public List<int> tech { get; private set; } = [];

    public List<int> common { get; private set; } = [];

    public List<int> adventure { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => (tech, common, adventure) =
        (parameters.intListValue("tech"), parameters.intListValue("common"), parameters.intListValue("adventure"));
}

public sealed class TrialRoguelikeAdventureConfig : NSConfigObject
{
    /// <summary>If false, the last one is repeated.</summary>
    public bool loop { get; private set; }

    /// <summary>Ids of stage rewards.</summary>
    public List<int> seq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (loop, seq) = (parameters.boolValue("loop"), parameters.intListValue("seq"));
}

public sealed class TrialRoguelikeSelectConfig : NSConfigObject
{
    public List<TrialRoguelikePoolConfig> pool { get; private set; } = [];

    /// <summary>The pools of successive offers.</summary>
    public List<string> seq { get; private set; } = [];

    /// <summary>If false, the pool is random once <see cref="seq"/> is used up.</summary>
    public bool loop { get; private set; }

    /// <summary>Techs that complete an offer with too few.</summary>
    public List<int> backup { get; private set; } = [];

    /// <summary>By the number of choices from a type of list since the last common one.</summary>
    public Dictionary<int, TrialRoguelikeLevelWeightConfig> levelWeight1 { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        pool = parameters.objectListValue<TrialRoguelikePoolConfig>("pool");
        seq = parameters.stringListValue("seq");
        loop = parameters.boolValue("loop");
        backup = parameters.intListValue("backup");
        levelWeight1 = parameters.objectDictValueByDict<TrialRoguelikeLevelWeightConfig>("levelWeight1");
    }
}
