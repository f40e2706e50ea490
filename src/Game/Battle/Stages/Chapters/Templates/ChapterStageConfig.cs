namespace Game.Battle;

/// <summary>A stage of a chapter: the wave with the same id, or an open place for one.</summary>
public sealed partial class ChapterStageConfig : NSConfigObject
{
    /// <summary>Null while the place is open.</summary>
    public ChapterWaveConfig? con { get; private set; }

    public bool isNotFound => id == ChapterWaveConfig.Open || con is { isNotFound: true };

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        con = configRoot.wave.GetValueOrDefault(id);
        if (con == null && id >= 0)
            Log.Error($"ChapterWaveConfig.reload: {id} not found");
    }
}
