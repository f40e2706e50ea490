namespace Game.Store;

/// <summary>The arena's current theme: some items are only sold while it has their kind of weapon.</summary>
/// <param name="Name">A source sentence.</param>
internal sealed record ArenaSeason(int Id, string? Name, int WeaponType)
{
    /// <summary>
    /// Seconds before the end of a season from which the next one counts, since a shelf may refresh slightly early.
    /// </summary>
    private const int RankDeltaTime = 30;

    /// <returns>Null if the arena has no themes.</returns>
    public static ArenaSeason? Of(EducationData hub)
    {
        var themes = hub.pttDataRoot;
        var theme = themes.currData ?? themes.dataList.FirstOrDefault();
        if (themes.deadline > 0 && themes.deadline - NTPManager.Instance.time <= RankDeltaTime)
            theme = theme?.nextData;
        return theme == null ? null : new(theme.id, theme.config.name, theme.config.weaponType);
    }
}
