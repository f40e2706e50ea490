using Game.Core;
using Game.Data;

namespace Game.Meta.Equipments;

// TODO: equipment - its tables of abilities, caps, attacks, lasting damage, merging and smithing
public sealed class EquipmentConfigRoot : SimpleConfigRoot<EquipmentConfig>
{
    /// <summary>Serves all that name no other.</summary>
    public const int UsualUpgrade = 1000;

    public Dictionary<int, EquipmentUpgradeConfig> upgrades { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        upgrades = parameters.objectDictValueByDict<EquipmentUpgradeConfig>("upgrade");
        foreach (var config in configs.Values)
            config.reload(this);
    }
}
