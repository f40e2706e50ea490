namespace Game.Store;

/// <summary>The arena's theme as the store sees it: some goods are only sold while their kind of weapon is fought with.</summary>
/// <param name="Name">A source sentence.</param>
internal sealed record ArenaSeason(int Id, string? Name, int WeaponType)
{
    /// <summary>
    /// Seconds before the end of a season from which the next one counts, since a shelf may refresh a moment early.
    /// </summary>
    private const int RankDeltaTime = 30;

    /// <returns>None where the arena has no themes.</returns>
    public static ArenaSeason? Of(EducationData hub)
    {
        var themes = hub.pttDataRoot;
        var theme = themes.currData ?? themes.dataList.FirstOrDefault();
        if (themes.deadline > 0 && themes.deadline - NTPManager.Instance.time <= RankDeltaTime)
            theme = theme?.nextData;
        return theme == null ? null : new(theme.id, theme.config.name, theme.config.weaponType);
    }
}
