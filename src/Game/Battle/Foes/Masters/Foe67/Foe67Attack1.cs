namespace Game.Battle;

/// <summary>The sweeper's wife sends a few straight gusts. Each strike has its own numbered animations.</summary>
public class Foe67Attack1 : FoeAttack
{
    public new Foe67Attack1Config config => (Foe67Attack1Config)base.config;

    protected virtual float ShortBy => 1;

    protected override bool WindsUpAgain => true;

    private AimedShot Shot => field ??= new AimedShot(this);

    public override void prepare()
    {
        _atkCount = IC.GetRandom(config.count1, config.count);
        Begin();
    }

    public override void runPrepareAction()
    {
        BeginWindUp();
        Clock.Start(Shot.Aim(enemy.playAnime($"atkpre{_currentCount + 1}", false), config.Times, _currentCount));
    }

    public override void playAttackAnime() => Clock.Start(enemy.playAnime($"atk{_currentCount}", false));

    public override void runAtkAction()
    {
        BeginStrike();
        if (config.Times.atkTimes.AtOrLast(_currentCount - 1) is > 0 and var seconds && !attackCountOver)
            Clock.Start(seconds);
    }

    public override void eventAtkTrigger() => Shot.Fire(Shots, config.bulletConfig.Cycled(_currentCount - 1)!, ShortBy);

    protected virtual void Begin() => status = FoeAttackStatus.Prepare;
}

/// <summary>As the sweeper's attack: his wife dashes about first, and then rows of leaf heaps burst.</summary>
public sealed class Foe67Attack3 : BurstingRowsAttack;

/// <summary>The same attack of the sweeper's wife, but without the dashes.</summary>
public sealed class Foe67Attack4 : BurstingRowsAttack
{
    public override void prepare()
    {
        _atkCount = config.bulletGroup.count;
        status = FoeAttackStatus.Prepare;
    }
}
