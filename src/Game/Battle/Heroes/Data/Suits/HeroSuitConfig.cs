namespace Game.Battle;

/// <summary>One of the loadouts of equipment between which the hero changes.</summary>
public sealed partial class HeroSuitConfig : NSConfigObject
{
    [Read("suitSetting")] public Dictionary<int, HeroSuitSettingConfig> suitSettings { get; private set; } = [];
}
