namespace Game.Battle;

/// <summary>A new wave or group of foes that fills open stages, together with what the player has met before.</summary>
public sealed partial class ChapterReplaceSceneConfig : NSObject
{
    /// <summary>One of <see cref="ChapterStagePoolType"/>. Null stands for the pool that contains the new foes.</summary>
    [Read] public string? type { get; private set; }

    [Read] public int wave { get; private set; }

    [Read] public int group { get; private set; }

    [Read] public int scene { get; private set; }

    public ChapterWaveConfig? waveConfig { get; private set; }

    public ChapterGroupConfig? groupConfig { get; private set; }

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        waveConfig = configRoot.wave.GetValueOrDefault(wave);
        groupConfig = configRoot.group.GetValueOrDefault(group);
    }
}
