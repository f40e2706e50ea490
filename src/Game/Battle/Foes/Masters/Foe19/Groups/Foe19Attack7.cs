namespace Game.Battle;

/// <summary>The captain jumps out of sight and lands far from the hero. Meanwhile lines of arrows fall on the hero.</summary>
public sealed class Foe19Attack7 : FoeBaseAttack
{
    public new Foe19Attack7Config config => (Foe19Attack7Config)base.config;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Perform(Jump());
        Perform(Shots.Groups(config.bulletGroup, config.bulletGroup.count, config.bulletConfig));
    }

    private IEnumerable<AttackStep> Jump()
    {
        yield return Blink.Vanish(config.disappearTime, config.disappearAni);
        Blink.MoveTo(AwayFromHero(attackRange) + config.pos.getRandomOne());
        yield return Blink.Appear(config.appearAni);
        stateOver();
    }
}
