namespace Game.Battle;

/// <summary>While the hero fights automatically, he takes less damage.</summary>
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

/// <summary>Normal hits heal the hero.</summary>
public sealed class BuffSkill14 : BuffSkill
{
    private readonly LifeSteal steal = new();

    public override void BattleObject_waveStartEvent() => steal.BeginWave();

    public override void hurtUnitEvent(UnitHurtParameters ps) => steal.Count(hero, ps, Config.aCount, Config.rate, Config.aRate);
}

/// <summary>The hero gets a shield at the start of each wave.</summary>
public sealed class BuffSkill15 : BuffSkill
{
    private WaveShield shield = null!;

    public override void enableUpdate(float dt) => shield.Update(dt);

    protected override void Begin() => shield = new WaveShield(this, Scope, () => Config.rate);
}

/// <summary>A bell protects the hero at once, and again after each cooldown.</summary>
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

/// <summary>Waves with a time limit give the hero more time.</summary>
public sealed class BuffSkill30 : BuffSkill
{
    public override void startTimeLimitWaveEvent(BattleStageObject stage) => stage.timeLimit += Config.time;
}
