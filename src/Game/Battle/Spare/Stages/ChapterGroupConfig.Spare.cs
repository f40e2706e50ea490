/*
 * Collects foes across a group's lines. The list methods append to the caller's list without
 * clearing it. The escape time skips foes without a leave time and is 0 when none has one.
 */
namespace Game.Battle;

partial class ChapterGroupConfig
{
    public void getCheckFoeConfigs(List<FoeConfig> foes)
    {
        foreach (var line in All)
        {
            if (line.isNormal)
                foes.AddRange(line.foeConfigs);
        }
    }

    /// <summary>
    /// The first boss in line order, or null without one.
    /// </summary>
    public FoeConfig? getBossConfig() => All.SelectMany(static line => line.foeConfigs).FirstOrDefault(static foe => foe.isBoss);

    public void getBossConfigs(List<FoeConfig> foes) =>
        foes.AddRange(All.SelectMany(static line => line.foeConfigs).Where(static foe => foe.isBoss));

    /// <summary>Seconds until the last of the foes leaves by itself.</summary>
    public float getEscapeTime() => All.SelectMany(static line => line.foeConfigs).Max(static foe => foe.leave?.time) ?? 0;
}
