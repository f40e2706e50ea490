namespace Game.Battle;

/// <summary>What is fought in a stage: its groups of foes, and its time limit.</summary>
public sealed partial class ChapterWaveConfig : NSConfigObject
{
    /// <summary>The id that stands for a group or wave that is drawn later.</summary>
    public const int Open = -1;

    [Read] public List<int> group { get; private set; } = [];

    /// <summary>The groups, without the open ones.</summary>
    public List<ChapterGroupConfig> groupConfigs { get; private set; } = [];

    /// <summary>The number of the foe's portrait.</summary>
    [Read] public int foeIcon { get; private set; }

    [Read] public string? name { get; private set; }

    /// <summary>Seconds; 0 for no limit.</summary>
    [Read] public float timeLimit { get; private set; }

    [Read] public bool isBoss { get; private set; }

    public ChapterWaveSignConfig? sign { get; private set; }

    public IEnumerable<FoeConfig> AllFoes =>
        groupConfigs.SelectMany(static group => group.timelineConfigs).SelectMany(static row => row).SelectMany(static line => line.foeConfigs);

    public bool isNotFound => group.Contains(Open);

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        sign = parameters.containsKey("sign") ? parameters.objectValueByDict<ChapterWaveSignConfig>("sign") : null;

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        groupConfigs = [];
        foreach (var id in group)
        {
            if (configRoot.group.TryGetValue(id, out var config))
                groupConfigs.Add(config);
            else if (id != Open)
                Log.Error($"bornGroup:{id} is null");
        }

        if (foeIcon == 0)
            ShowFirstFoe();
    }

    /// <summary>Makes this a copy of an open wave, with a group in its open places.</summary>
    public void copyConfig(ChapterWaveConfig waveCon, ChapterGroupConfig group)
    {
        id = waveCon.id;
        this.group = [.. waveCon.group];
        groupConfigs = [.. waveCon.groupConfigs];
        timeLimit = waveCon.timeLimit;
        ShowFirstFoe();
        for (var i = 0; i < this.group.Count; i++)
        {
            if (this.group[i] == Open)
                groupConfigs.Insert(Math.Min(i, groupConfigs.Count), group);
        }
    }

    public FoeConfig? getFoeConfig() => groupConfigs.Select(static group => group.getFoeConfig()).FirstOrDefault(static foe => foe != null);

    public int getFoeCount() => groupConfigs.Sum(static group => group.getFoeCount());

    private void ShowFirstFoe()
    {
        if (getFoeConfig() is not { } foe)
            return;

        foeIcon = foe.basic.character;
        name = foe.basic.name;
    }
}
