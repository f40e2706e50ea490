namespace Game.Battle;

/// <summary>Waves and groups that can fill open stages, by their kind.</summary>
public sealed partial class ChapterStagePoolListConfig : NSConfigObject
{
    [Read] public List<ChapterStagePoolConfig> list { get; private set; } = [];
}

public sealed partial class ChapterStagePoolConfig : NSObject
{
    /// <summary>One of <see cref="ChapterStagePoolType"/>.</summary>
    [Read] public string? type { get; private set; }

    [Read] public List<PoolWaveConfig> wave { get; private set; } = [];

    [Read] public List<PoolGroupConfig> group { get; private set; } = [];

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        foreach (var entry in wave)
        {
            entry.waveConfig = configRoot.wave.GetValueOrDefault(entry.id);
            if (entry.waveConfig == null)
                Log.Error($"waveConfig not found: {entry.id}");
        }

        foreach (var entry in group)
        {
            entry.groupConfig = configRoot.group.GetValueOrDefault(entry.id);
            if (entry.groupConfig == null)
                Log.Error($"groupConfig not found: {entry.id}");
        }
    }
}

/// <summary>A wave or group that can be drawn from a certain stage on.</summary>
public abstract partial class PoolEntryConfig : NSConfigObject
{
    /// <summary>The first stage for which this can be drawn, from 1.</summary>
    [Read] public int unlockWave { get; private set; }

    /// <summary>The wave or group with the entry's id; null if there is none.</summary>
    internal abstract NSConfigObject? Config { get; }
}

public sealed class PoolWaveConfig : PoolEntryConfig
{
    public ChapterWaveConfig? waveConfig { get; set; }

    internal override NSConfigObject? Config => waveConfig;
}

public sealed class PoolGroupConfig : PoolEntryConfig
{
    public ChapterGroupConfig? groupConfig { get; set; }

    internal override NSConfigObject? Config => groupConfig;
}
