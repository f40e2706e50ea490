namespace Game.Battle;

/// <summary>
/// Mud bursts out under the hero again and again, while the lady of the mud follows him below the ground. At the end she comes
/// out herself.
/// </summary>
public sealed class Foe90Attack1 : Foe90BaseDigAttack
{
    public new Foe90Attack1Config config => (Foe90Attack1Config)base.config;

    public override void runPrepareAction()
    {
        BeginFirmWindUp();
        status = FoeAttackStatus.Stay;
    }

    protected override IEnumerable<AttackStep> Burrow()
    {
        var bursts = Perform(AttackStep.Series(config.bulletConfig.Count, config.interval, index => Shots.Put(
            config.bulletConfig[index]!, enemy.getMovePosition(Shots.TargetFoot), mud => mud.targetUnit = attackTarget)));
        yield return GoUnder();
        yield return Dig.Steer(float.MaxValue, dt => Approach(Shots.TargetFoot, config.speed * dt), () => !bursts.IsRunning);

        var place = config.prepareTime > 0 ? Shots.TargetFoot : enemy.footCenter;
        WarnAt(place, config.warningTime);
        yield return Dig.Tunnel(place, config.prepareTime);
        BurstOut();
    }
}
