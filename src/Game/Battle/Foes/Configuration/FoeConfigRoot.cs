namespace Game.Battle;

/// <summary>All kinds of foes. Helpers of the hero are written the same way, in a module of their own.</summary>
public partial class FoeConfigRoot : SimpleConfigRoot<FoeConfig>
{
    /// <summary>One for each kind of looks.</summary>
    public List<UnitStackConfig> stackConfigs { get; } = [];

    /// <summary>Gives the foes their bodies, and with them the classes that play their roles.</summary>
    public void reload(FoePropertyConfigRoot propertyConfigRoot)
    {
        foreach (var config in configList)
            config.reload(propertyConfigRoot);

        stackConfigs.Clear();
        stackConfigs.AddRange(configList
            .Select(static config => new UnitStackConfig(config.basic.categoryString, config.basic.characterString))
            .Distinct());
    }
}
