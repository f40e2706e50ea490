/*
 * Joins each body to the entry of basic under the same id, once the list has been read.
 */
namespace Game.Battle;

/// <summary>The bodies of all foes, with their health, attack and defence.</summary>
public sealed partial class FoePropertyConfigRoot : SimpleConfigRoot<FoePropertyConfig>
{
    [Read] public Dictionary<int, FoeBasicPropertyConfig> basic { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var property in configList)
        {
            property.reload(this);
            // A body without an entry is logged and stays loaded, with basic left null.
            if (property.basic == null)
                Log.Error($"找不到血量配置：{property.id}");
        }
    }
}
