namespace Game.Battle;

/// <summary>One hit or one healing, from the one who deals it to the one who takes it.</summary>
// TODO: damage
public class UnitHurtParameters : HurtParameters
{
    public HealthUnit? sourceUnit { get; set; }

    public HealthUnit? targetUnit { get; set; }

    /// <summary>Below 0 it hurts, above 0 it heals.</summary>
    public double change { get; set; }

    public virtual void hurt()
    {
        targetUnit?.hurt(this);
        sourceUnit?.damage(this);
    }
}
