namespace Game.Battle;

/// <summary>Each wave begins with a shield that takes hits in the hero's place.</summary>
public sealed class BookSkill29 : BookSaSkill
{
    private WaveShield shield = null!;

    /// <summary>What is left of the shield.</summary>
    public double extra => shield.Left;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        shield = new WaveShield(this, Scope, () => bookData.finalRate);
    }

    public override void enableUpdate(float dt) => shield.Update(dt);
}
