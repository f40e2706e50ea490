namespace Game.Store;

/// <summary>The arena's theme as the store sees it: some goods are only sold while their kind of weapon is fought with.</summary>
/// <param name="Name">A source sentence.</param>
internal sealed record ArenaSeason(int Id, string? Name, int WeaponType)
{
    public static ArenaSeason? Of(EducationData hub) => hub.pttDataRoot.ThemeToPrepare(NTPManager.Instance.time) is { } theme
        ? new ArenaSeason(theme.id, theme.config.name, theme.config.weaponType)
        : null;
}
