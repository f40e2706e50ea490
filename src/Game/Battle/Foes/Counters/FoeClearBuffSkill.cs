namespace Game.Battle;

/// <summary>Lets the foe use the attack that removes the effects on it, at regular intervals.</summary>
public sealed class FoeClearBuffSkill : FoeBaseCounterSkill
{
    private readonly PhaseClock timer = new();

    public FoeClearBuffConfig config => enemyData.foeConfig.clearBuff!;

    protected override bool IsBusy => Role is State.Attack or State.Transform or State.Retransform;

    protected override bool CanAnswer => !IsBusy && Role != State.HitFly;

    public override void update(float dt)
    {
        base.update(dt);
        if (Armed && !Triggered && enemy.active && config.time > 0 && timer.Passed(dt))
            Trigger(config.attack.FirstOrDefault());
    }

    protected override void Rearm() => timer.Start(config.time);
}
