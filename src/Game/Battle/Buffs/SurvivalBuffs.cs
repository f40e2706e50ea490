namespace Game.Battle;

/// <summary>He takes less damage while he fights by himself.</summary>
public sealed class BuffSkill1 : BuffSkill
{
    public override void hurtBeforeAction(UnitHurtParameters ps)
    {
        if (!battleObject.autoAttacking)
            return;

        var spared = Math.Abs(ps.realChange) * Config.rate;
        ps.changeReal(spared);
        ps.changeAttack(spared);
    }
}

/// <summary>Normal hits heal him.</summary>
public sealed class BuffSkill14 : BuffSkill
{
    private readonly LifeSteal steal = new();

    public override void BattleObject_waveStartEvent() => steal.BeginWave();

    public override void hurtUnitEvent(UnitHurtParameters ps) => steal.Count(hero, ps, Config.aCount, Config.rate, Config.aRate);
}

/// <summary>Each wave begins with a shield.</summary>
public sealed class BuffSkill15 : BuffSkill
{
    private WaveShield shield = null!;

    public override void enableUpdate(float dt) => shield.Update(dt);

    protected override void Begin() => shield = new WaveShield(this, Scope, () => Config.rate);
}

/// <summary>A bell covers him at once, and again after each rest.</summary>
public sealed class BuffSkill23 : BuffSkill
{
    private GoldenBell bell = null!;

    public override void enableUpdate(float dt)
    {
        bell.Update(dt);
        if (!bell.Stands && bell.Rested >= Config.aTime)
            bell.Lower(Config.time);
    }

    protected override void Begin()
    {
        bell = new GoldenBell(this);
        bell.Lower(Config.time);
    }
}

/// <summary>Waves with a time limit give him longer.</summary>
public sealed class BuffSkill30 : BuffSkill
{
    public override void startTimeLimitWaveEvent(BattleStageObject stage) => stage.timeLimit += Config.time;
}
