/*
 * Gets the last wave; waves count from 0, hence max - 1.
 */
namespace Game.Battle;

partial class ChapterConfig
{
    public ChapterWaveConfig? getLastWaveConfig() => getWaveConfig(max - 1);
}
