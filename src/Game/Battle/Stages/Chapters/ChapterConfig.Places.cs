namespace Game.Battle;

/// <summary>Where the stages take place.</summary>
public partial class ChapterConfig
{
    /// <summary>The places, in the order of the stages.</summary>
    [Read] public List<ChapterBgConfig> bg { get; private set; } = [];

    /// <summary>Where a stage takes place; none before the first place begins.</summary>
    public ChapterBgConfig? getBgConfig(int wave) => LastOf(bg, wave, static place => place.startWave);

    /// <summary>The place that begins exactly with a stage.</summary>
    public ChapterBgConfig? getChangeBgConfig(int wave) => bg.Find(place => place.startWave == wave);

    /// <summary>The places that begin between two stages, both included.</summary>
    public List<ChapterBgConfig> getBgConfigs(int beginWave, int endWave) =>
        bg.FindAll(place => place.startWave >= beginWave && place.startWave <= endWave);
}
