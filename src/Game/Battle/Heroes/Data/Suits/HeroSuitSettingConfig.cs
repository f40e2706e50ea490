namespace Game.Battle;

/// <summary>A place where the player can store a loadout.</summary>
public sealed partial class HeroSuitSettingConfig : NSConfigObject
{
    /// <summary>The name until the player chooses another.</summary>
    [Read] public string? name { get; private set; }
}
