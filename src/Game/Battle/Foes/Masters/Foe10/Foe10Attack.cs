namespace Game.Battle;

/// <summary>The sower lobs a seed at the hero's feet, or near them.</summary>
public sealed class Foe10Attack : FoeAttack
{
    public new Foe10AttackConfig config => (Foe10AttackConfig)base.config;

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        Shots.Lob(config.bullet!, Shots.TargetFoot + config.pos.getRandomOne(), data => data.locus!.speed = config.speed);
        return true;
    }
}
