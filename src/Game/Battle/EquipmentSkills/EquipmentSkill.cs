namespace Game.Battle;

/// <summary>A skill that comes with what the hero wears.</summary>
// TODO: skills of equipment
public partial class EquipmentSkill : SkillInterval
{
    /// <summary>Of several that are ready, the one with the highest is next.</summary>
    public int skillOrder { get; init; }

    /// <summary>One of <see cref="EquipmentSkillStatus"/>.</summary>
    public int status { get; set; }

    /// <summary>The hero stood where it was about to hurt when it began.</summary>
    public bool sourceUnitInWarning { get; set; }

    /// <summary>Multiplies what its shots do.</summary>
    public double baseAttackRate { get; set; } = 1;

    /// <summary>0 until it is to go.</summary>
    public int removeStatus { get; private set; }

    /// <summary>It goes as soon as it is done.</summary>
    public void deleteDirty() => removeStatus = 1;

    public BulletInstanceData createBulletInstance(BulletConfig config, Vector2 position) =>
        new(config, unit, position) { attackRate = config.attackRate * baseAttackRate };
}
