/*
 * Forwards to con; without it, results are null and lists stay unchanged.
 */
namespace Game.Battle;

partial class ChapterStageConfig
{
    public FoeConfig? getFoeConfig() => con?.getFoeConfig();

    public FoeConfig? getBossConfig() => con?.getBossConfig();

    public void getBossConfigs(List<FoeConfig> foes) => con?.getBossConfigs(foes);
}
