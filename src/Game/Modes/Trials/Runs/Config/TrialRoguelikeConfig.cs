namespace Game.Modes;

/// <summary>The techs and adventures of a roguelike run.</summary>
public sealed partial class TrialRoguelikeConfig : NSConfigObject
{
    [Read] public TrialRoguelikeBoxConfig box { get; private set; } = new();

    [Read] public TrialRoguelikeAdventureConfig adventure { get; private set; } = new();

    [Read] public TrialRoguelikeSelectConfig select { get; private set; } = new();
}

/// <summary>The number of won stages after which each kind of choice comes.</summary>
public sealed partial class TrialRoguelikeBoxConfig : NSConfigObject
{
    [Read] public List<int> tech { get; private set; } = [];

    [Read] public List<int> common { get; private set; } = [];

    [Read] public List<int> adventure { get; private set; } = [];
}

public sealed partial class TrialRoguelikeAdventureConfig : NSConfigObject
{
    /// <summary>If false, the last one is repeated.</summary>
    [Read] public bool loop { get; private set; }

    /// <summary>Ids of stage rewards.</summary>
    [Read] public List<int> seq { get; private set; } = [];
}

public sealed partial class TrialRoguelikeSelectConfig : NSConfigObject
{
    [Read] public List<TrialRoguelikePoolConfig> pool { get; private set; } = [];

    /// <summary>The pools of successive offers.</summary>
    [Read] public List<string> seq { get; private set; } = [];

    /// <summary>If false, the pool is random once <see cref="seq"/> is used up.</summary>
    [Read] public bool loop { get; private set; }

    /// <summary>Techs that complete an offer with too few.</summary>
    [Read] public List<int> backup { get; private set; } = [];

    /// <summary>By the number of choices from a type of list since the last common one.</summary>
    [Read] public Dictionary<int, TrialRoguelikeLevelWeightConfig> levelWeight1 { get; private set; } = [];
}
