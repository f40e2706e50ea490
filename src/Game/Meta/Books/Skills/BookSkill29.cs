namespace Game.Battle;

/// <summary>At the start of each wave the hero gets a shield that absorbs damage.</summary>
public sealed class BookSkill29 : BookSaSkill
{
    private WaveShield shield = null!;

    /// <summary>The health that the shield has left.</summary>
    public double extra => shield.Left;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        shield = new WaveShield(this, Scope, () => bookData.finalRate);
    }

    public override void enableUpdate(float dt) => shield.Update(dt);
}
