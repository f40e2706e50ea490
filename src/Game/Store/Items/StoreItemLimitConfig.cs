namespace Game.Store;

/// <summary>How often a price can be paid, and when it comes back.</summary>
public sealed class StoreItemLimitConfig : NSConfigObject
{
    /// <summary>One of <see cref="StoreItemLimitType"/>.</summary>
    public string type { get; private set; } = StoreItemLimitType.None;

    /// <summary>Seconds until a "cooldown" price is back, or for which an activated offer lasts.</summary>
    public int cooldown { get; private set; }

    /// <summary>Purchases in a period; -1 for any number.</summary>
    public int count { get; private set; }

    /// <summary>The window of <c>open.json</c> that bounds the offer; 0 for none.</summary>
    public int openId { get; private set; }

    /// <summary>The <see cref="UpdateTimeType"/> that ends an activated offer.</summary>
    public int timeType { get; private set; }

    /// <summary>It is off until the game switches it on.</summary>
    public bool NeedsActivation => type is StoreItemLimitType.NeedActivate or StoreItemLimitType.NeedActivateNoReset;

    /// <summary>The kind of weapon that the arena's theme must have; none for a limit that follows no theme.</summary>
    public int? ThemeWeapon => type switch
    {
        StoreItemLimitType.ThemeFist => WeaponCategory.Fist,
        StoreItemLimitType.ThemeSword => WeaponCategory.Sword,
        StoreItemLimitType.ThemeBlade => WeaponCategory.Blade,
        StoreItemLimitType.ThemeStick => WeaponCategory.Stick,
        _ => null,
    };

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = parameters.stringValue("type", StoreItemLimitType.None);
        cooldown = parameters.intValue("cooldown");
        count = parameters.intValue("count", 1);
        openId = parameters.intValue("openId");
        timeType = parameters.intValue("timeType", NeedsActivation ? UpdateTimeType.Interval : UpdateTimeType.None);
    }
}

public static class StoreItemLimitType
{
    public const string None = "none";
    public const string Cooldown = "cooldown";
    public const string Day = "day";
    public const string Week = "week";

    /// <summary>Has no timer of its own: its shelf must refresh each month.</summary>
    public const string Month = "month";

    /// <summary>Comes back only when its shelf refreshes.</summary>
    public const string LimitCount = "limitCount";

    public const string NeedActivate = "needActivate";

    /// <summary>Can't be switched on again once it is bought out.</summary>
    public const string NeedActivateNoReset = "needActivateNoReset";

    /// <summary>On while that live event runs.</summary>
    public const string BWHD = "bwhd";

    public const string ThemeFist = "themeFist";
    public const string ThemeSword = "themeSword";
    public const string ThemeBlade = "themeBlade";
    public const string ThemeStick = "themeStick";
}
