namespace Game.Battle;

/// <summary>One of the loadouts of equipment between which the hero changes.</summary>
public sealed class HeroSuitConfig : NSConfigObject
{
    public Dictionary<int, HeroSuitSettingConfig> suitSettings { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        suitSettings = parameters.objectDictValueByDict<HeroSuitSettingConfig>("suitSetting");
    }
}
