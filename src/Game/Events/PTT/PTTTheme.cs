namespace Game.Events;

/// <summary>The words by which a trial's configuration names its theme.</summary>
public static class PTTTheme
{
    public const string None = "none", Fist = "fist", Sword = "sword", Blade = "blade", Stick = "stick";

    public static readonly IReadOnlyDictionary<string, int> ThemeWeaponDict = new Dictionary<string, int>
    {
        [Fist] = WeaponCategory.Fist,
        [Sword] = WeaponCategory.Sword,
        [Blade] = WeaponCategory.Blade,
        [Stick] = WeaponCategory.Stick,
    };

    /// <returns>-1 for a theme without a weapon.</returns>
    public static int GetWeaponTypeByTheme(string? theme) => ThemeWeaponDict.GetValueOrDefault(theme ?? None, -1);
}

/// <summary>Lengths of time in the arena, in seconds.</summary>
public static partial class PTTConst
{
    /// <summary>How long a theme lasts.</summary>
    public const int PttPeriod = 14 * 24 * 3600;
}
