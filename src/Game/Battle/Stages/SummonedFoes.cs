namespace Game.Battle;

/// <summary>Some foes only summon others, and don't count themselves. This replaces them by those whom they summon.</summary>
internal static class SummonedFoes
{
    public static IEnumerable<FoeConfig> Expand(IEnumerable<FoeConfig> foes, EducationData mainData)
    {
        foreach (var foe in foes)
        {
            if (foe.prepareConfig?.summon is not { avatarHeathType: FoeAvatarHealthType.HealthClear } summon)
            {
                yield return foe;
                continue;
            }

            for (var i = 0; i < summon.count; i++)
            {
                foreach (var called in summon.foe)
                {
                    if (mainData.getFoeConfig(called.id) is { } config)
                        yield return config;
                }
            }
        }
    }
}
