namespace Game.Meta;

/// <summary>The groups from which a run offers abilities.</summary>
public static class AbilityCategory
{
    public const string BaseAbility = "baseAbility";
    public const string ExtraAbility = "extraAbility";
    public const string CommonAbility = "commonAbility";
}

/// <summary>Whether a run offers the ability as a sect's or as a common one.</summary>
public static class AbilityType
{
    public const string sect = "sect";
    public const string common = "common";
}

/// <summary>Whether a run offers the ability for picking or for sale.</summary>
public static class AbilitySelectType
{
    public const string normal = "normal";
    public const string store = "store";
}
