namespace Game.Meta;

/// <summary>What smithing as a whole has brought one of the player's pieces.</summary>
public sealed class EquipmentSmithSkillInstance(EquipmentSmithInstance smithInstance) : UnitSimpleData<EquipmentSmithSkillConfig>
{
    public EquipmentSmithInstance smithInstance { get; } = smithInstance;

    public float actualRate => (float)getRate(smithInstance.level);

    public double getRate(int level)
    {
        var rate = config.getRateByLevel(level);
        for (var step = level; step > 0 && smithInstance.config.upgradeMaterial.TryGetValue(step, out var taken); step--)
            rate += config.RateFor(taken);
        return rate;
    }
}
