namespace Game.Battle;

/// <summary>One stunning blow, or several after one wind-up.</summary>
public class FoeStunAttack : FoeBaseStunAttack
{
    public new FoeStunAttackConfig config => (FoeStunAttackConfig)base.config;

    protected override float HeroStunTime => config.stunTime;
}
