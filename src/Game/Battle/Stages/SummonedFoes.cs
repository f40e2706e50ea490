namespace Game.Battle;

/// <summary>Some foes only summon others, and don't count themselves. This replaces them by those whom they summon.</summary>
internal static class SummonedFoes
{
    /// <summary>Whom a foe summons that does not count itself; null for every other foe.</summary>
    public static FoeSummonConfig? OfLeader(FoeConfig foe) =>
        foe.prepareConfig?.summon is { avatarHeathType: FoeAvatarHealthType.HealthClear } summon ? summon : null;

    public static IEnumerable<FoeConfig> Expand(IEnumerable<FoeConfig> foes, EducationData mainData)
    {
        foreach (var foe in foes)
        {
            if (OfLeader(foe) is not { } summon)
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
