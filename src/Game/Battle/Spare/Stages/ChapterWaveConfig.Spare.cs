/*
 * Combines the answers of a wave's groups: the first boss, all bosses, foes to check and the
 * longest escape time.
 */
namespace Game.Battle;

partial class ChapterWaveConfig
{
    public FoeConfig? getBossConfig() =>
        groupConfigs.Select(static group => group.getBossConfig()).FirstOrDefault(static foe => foe != null);

    public void getBossConfigs(List<FoeConfig> foes) => groupConfigs.ForEach(group => group.getBossConfigs(foes));

    public void getCheckFoeConfigs(List<FoeConfig> foes) => groupConfigs.ForEach(group => group.getCheckFoeConfigs(foes));

    /// <summary>
    /// Max throws on an empty sequence, so a wave without groups yields 0.
    /// </summary>
    public float getEscapeTime() => groupConfigs.Select(static group => group.getEscapeTime()).DefaultIfEmpty().Max();
}
