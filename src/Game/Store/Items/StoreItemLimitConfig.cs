namespace Game.Store;

/// <summary>How often a way to pay can be used, and when it is available again.</summary>
public sealed partial class StoreItemLimitConfig : NSConfigObject
{
    /// <summary>One of <see cref="StoreItemLimitType"/>.</summary>
    [Read] public string type { get; private set; } = StoreItemLimitType.None;

    /// <summary>Seconds until a "cooldown" price is available again, or for which an activated offer lasts.</summary>
    [Read] public int cooldown { get; private set; }

    /// <summary>Number of purchases in a period; -1 for any.</summary>
    [Read] public int count { get; private set; } = 1;

    /// <summary>The schedule in <c>open.json</c> that limits the offer; 0 for none.</summary>
    [Read] public int openId { get; private set; }

    /// <summary>The <see cref="UpdateTimeType"/> at which an activated offer ends.</summary>
    public UpdateTimeType timeType { get; private set; }

    /// <summary>Whether it is off until the game activates it.</summary>
    public bool NeedsActivation => type is StoreItemLimitType.NeedActivate or StoreItemLimitType.NeedActivateNoReset;

    /// <summary>The kind of weapon that the arena's theme must have; null for a limit without a theme.</summary>
    public int? ThemeWeapon => type switch
    {
        StoreItemLimitType.ThemeFist => WeaponCategory.Fist,
        StoreItemLimitType.ThemeSword => WeaponCategory.Sword,
        StoreItemLimitType.ThemeBlade => WeaponCategory.Blade,
        StoreItemLimitType.ThemeStick => WeaponCategory.Stick,
        _ => null,
    };

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        timeType = (UpdateTimeType)parameters.intValue("timeType", NeedsActivation ? (int)UpdateTimeType.Interval : (int)UpdateTimeType.None);
}

public static class StoreItemLimitType
{
    public const string None = "none";
    public const string Cooldown = "cooldown";
    public const string Day = "day";
    public const string Week = "week";

    /// <summary>Has no timer of its own: its shelf must refresh each month.</summary>
    public const string Month = "month";

    /// <summary>Is only reset when its shelf refreshes.</summary>
    public const string LimitCount = "limitCount";

    public const string NeedActivate = "needActivate";

    /// <summary>Can't be activated again once it is sold out.</summary>
    public const string NeedActivateNoReset = "needActivateNoReset";

    /// <summary>On while that live event is running.</summary>
    public const string BWHD = "bwhd";

    public const string ThemeFist = "themeFist";
    public const string ThemeSword = "themeSword";
    public const string ThemeBlade = "themeBlade";
    public const string ThemeStick = "themeStick";
}
