using Game.Data;

namespace Game.Battle.Foes;

// TODO: foes - configuration
public partial class FoeConfigRoot : SimpleConfigRoot<FoeConfig>
{
    /// <summary>One for each kind of looks.</summary>
    public List<UnitStackConfig> stackConfigs { get; } = [];

    /// <summary>Gives the foes their bodies.</summary>
    public void reload(FoePropertyConfigRoot propertyConfigRoot) { }
}
