namespace Game.Battle;

/// <summary>The hero's lines.</summary>
public sealed partial class HeroDialogueConfigRoot : NSConfigObject
{
    /// <summary>The lines by occasion, which is one of <see cref="HeroDialogueKey"/>.</summary>
    [Read] public Dictionary<string, HeroDialogueConfig> dialogue { get; private set; } = [];

    /// <summary>The hero's remarks about weapons on the equipment screen.</summary>
    public List<string> weaponCommonTips { get; private set; } = [];

    public List<string> weaponAdvancedTips { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        weaponCommonTips = Tips("common");
        weaponAdvancedTips = Tips("advanced");

        List<string> Tips(string list) =>
            parameters.dictionaryValue("weapon").dictionaryListValue(list).ConvertAll(static tip => tip.stringValue("desc", ""));
    }
}

/// <summary>The hero's lines for one occasion. He says each of them once, in this order.</summary>
public sealed class HeroDialogueConfig : NSObject
{
    public string? key { get; private set; }

    public List<string> desc { get; private set; } = [];

    public override void initialize(string? key, Dictionary<string, object?>? parameters)
    {
        this.key = key;
        desc = parameters.stringListValue("desc");
    }
}

/// <summary>The occasions on which the hero speaks.</summary>
public static class HeroDialogueKey
{
    /// <summary>A lent weapon did more than a normal strike for the first time.</summary>
    public const string WeaponTryUse = "weaponTryUse";
}
