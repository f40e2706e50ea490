/*
 * Supplies a health unit with fixed start values for tests. Have fills the configuration of the
 * shared BattlePropertyDataHandler instance, from which such units take their base values.
 */
namespace Game.Tests.Battle;

/// <summary>A unit with 1000 health and 100 attack.</summary>
public class Fighter : HealthUnit
{
    public override string unitInsClassName => nameof(HealthUnitIns);

    public override UnitInsParameters getUnitInsParameter() => new() { maxHealth = 1000, attack = 100 };

    /// <summary>Sets the base values of these properties for all units.</summary>
    public static void Have(params (string Key, double Value)[] properties)
    {
        // Numbers the entries "1", "2" and so on in argument order, since ToDictionary throws on a
        // repeated key.
        var id = 0;
        BattlePropertyDataHandler.Instance.configRoot.initialize(new Dictionary<string, object?>
        {
            ["config"] = properties.ToDictionary(_ => (++id).ToString(), property => (object?)new Dictionary<string, object?>
            {
                ["key"] = property.Key,
                ["baseValue"] = property.Value,
                ["calculate"] = (int)UnitCalculate.Add,
            }),
        });
    }
}
