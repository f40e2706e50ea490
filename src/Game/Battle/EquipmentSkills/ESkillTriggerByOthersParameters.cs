namespace Game.Battle;

/// <summary>Another effect's request that a weapon skill fire.</summary>
public sealed partial class ESkillTriggerByOthersParameters
{
    public float rate { get; set; }

    public int count { get; set; }

    /// <summary>The skill's slot, 1 to 3.</summary>
    public int order { get; set; }

    /// <summary>Below 0, the skill fires behind the hero.</summary>
    public float scale { get; set; } = 1;

    /// <summary>The item whose skill should fire; null for any item.</summary>
    public EquipmentConfig? equipmentConfig { get; set; }
}
