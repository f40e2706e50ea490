namespace Game.Battle;

/// <summary>
/// All kinds of foes. Another instance holds the hero's allies, which have the same format in a module of their own.
/// </summary>
public partial class FoeConfigRoot : SimpleConfigRoot<FoeConfig>
{
    /// <summary>One for each combination of category and skeleton.</summary>
    public List<UnitStackConfig> stackConfigs { get; } = [];

    /// <summary>Attaches the foes' bodies, and with them the classes that play their roles.</summary>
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
