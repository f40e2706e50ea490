namespace Game.Events;

/// <summary>One written character that a cracker can hold.</summary>
public sealed partial class HDSfWordConfig : NSConfigObject
{
    [Read] public string? desc { get; private set; }
}

/// <summary>A saying of four words, with the picture and the slogan of its card.</summary>
public sealed partial class HDSfPhaseConfig : NSConfigObject
{
    [Read("list")] public List<int> wordIdList { get; private set; } = [];

    /// <summary>The saying's words, without ids that name no word.</summary>
    public List<HDSfWordConfig> wordList { get; private set; } = [];

    [Read] public string? url { get; private set; }

    [Read] public string? slogan { get; private set; }

    public void reloadWord(Dictionary<int, HDSfWordConfig> words) =>
        wordList = [.. wordIdList.Where(words.ContainsKey).Select(id => words[id])];
}

/// <summary>A configuration with nothing but a reward.</summary>
public abstract partial class HDSfRewardConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

/// <summary>The reward for a complete saying.</summary>
public sealed class HDSfPhaseRewardConfig : HDSfRewardConfig;

/// <summary>The reward in a cracker.</summary>
public sealed class HDSfDrawRewardConfig : HDSfRewardConfig;

partial class HDContentConfig
{
    public bool containSf { get; private set; }

    public Dictionary<int, HDSfWordConfig> sfWord { get; private set; } = [];

    public Dictionary<int, HDSfPhaseConfig> sfPhase { get; private set; } = [];

    public Dictionary<int, HDSfPhaseRewardConfig> sfPhaseReward { get; private set; } = [];

    public Dictionary<int, HDSfDrawRewardConfig> sfDrawReward { get; private set; } = [];

    /// <summary>The number of sayings that are chosen for a run.</summary>
    public int sfPhaseCount { get; private set; }

    internal void ReadSpringFestival(Dictionary<string, object?>? tables)
    {
        containSf = tables != null;
        sfWord = tables.objectDictValueByDict<HDSfWordConfig>("word");
        sfPhase = tables.objectDictValueByDict<HDSfPhaseConfig>("phase");
        sfPhaseReward = tables.objectDictValueByDict<HDSfPhaseRewardConfig>("phaseReward");
        sfDrawReward = tables.objectDictValueByDict<HDSfDrawRewardConfig>("drawReward");
        sfPhaseCount = tables.intValue("phaseCount", sfPhase.Count);
        foreach (var phase in sfPhase.Values)
            phase.reloadWord(sfWord);
    }
}
