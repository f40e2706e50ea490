namespace Game.Battle;

/// <summary>A new wave or group of foes that fills open stages, together with what the player has met before.</summary>
public sealed class ChapterReplaceSceneConfig : NSObject
{
    /// <summary>One of <see cref="ChapterStagePoolType"/>. Null stands for the pool that contains the new foes.</summary>
    public string? type { get; private set; }

    public int wave { get; private set; }

    public int group { get; private set; }

    public int scene { get; private set; }

    public ChapterWaveConfig? waveConfig { get; private set; }

    public ChapterGroupConfig? groupConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = parameters.stringValue("type", null);
        wave = parameters.intValue("wave");
        group = parameters.intValue("group");
        scene = parameters.intValue("scene");
    }

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        waveConfig = configRoot.wave.GetValueOrDefault(wave);
        groupConfig = configRoot.group.GetValueOrDefault(group);
    }
}
