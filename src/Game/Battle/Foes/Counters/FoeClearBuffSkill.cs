namespace Game.Battle;

/// <summary>Every so often the foe uses the attack with which it shakes off what works on it.</summary>
public sealed class FoeClearBuffSkill : FoeBaseCounterSkill
{
    private PhaseTimer timer;

    public FoeClearBuffConfig config => enemyData.foeConfig.clearBuff!;

    protected override bool IsBusy => Role is State.Attack or State.Transform or State.Retransform or State.HitFly;

    public override void update(float dt)
    {
        base.update(dt);
        if (Armed && !Triggered && enemy.active && config.time > 0 && timer.Passed(dt))
            Trigger(config.attack.FirstOrDefault());
    }

    protected override void Rearm() => timer.Start(config.time);
}
