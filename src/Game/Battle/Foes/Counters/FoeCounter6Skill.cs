/*
 * Plays a rhythm of shots that starts when the foe winds up for a listed attack. OnWindUp picks
 * the settings and the list of delays, and update then steps through that list with one timer. The
 * volley is over when timeIndex reaches the end of the list.
 */
namespace Game.Battle;

/// <summary>While the foe winds up for some of its attacks, shots come up at its feet in a rhythm.</summary>
public sealed class FoeCounter6Skill : FoeBaseWatchSkill
{
    private List<float> startTime = [];
    private int timeIndex;
    private int attackCount;
    private readonly PhaseClock timer = new();

    public FoeCounter6Config config => enemyData.foeConfig.counter6!;

    /// <summary>The settings of the current volley.</summary>
    public FoeCounter6Config? atkConfig { get; private set; }

    private bool Fires => timeIndex < startTime.Count;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        (startTime, attackCount) = ([], 0);
        Scope.Listen(enemy, it => it.counterPrepareEvent += OnWindUp);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (!Fires || !enemy.active || !timer.Passed(dt))
            return;

        // With delays 0.5 and 0.2, the second shot comes 0.2 seconds after the first; timeIndex
        // then reaches 2 and Fires turns false. The step is taken before the bullet is checked, so
        // a missing bullet doesn't stall the rhythm.
        timer.Start(startTime.AtOrLast(++timeIndex));
        if (atkConfig?.bulletConfig is not { } bullet)
            return;

        var data = createBulletInstance(bullet, enemy.footCenter, config.attackRate);
        data.dots = enemy.MakeDots(config.dot);
        data.warningSpriteType = config.warningSpriteType;
        data.signCount = config.signCount;
        enemy.createBullet(data);
    }

    private void OnWindUp(FoeAttackSkillObject attack)
    {
        // A wind-up during a running volley is ignored, so a rhythm is never cut short by a new
        // one.
        if (!Armed || Fires || config.type != FoeCounter6Type.attack || !config.keys.Contains(attack.nextKey))
            return;

        atkConfig = config.attacks.GetValueOrDefault(attack.nextKey, config);
        if (atkConfig.seqType is not (FoeCounter6SeqType.Random or FoeCounter6SeqType.Sequence))
            Log.Error("未知的sequenceType:" + atkConfig.seqType);
        // attackCount is shared by all listed attacks, so each sequential volley moves it on. An
        // unknown seqType is drawn at random.
        startTime = (atkConfig.seqType == FoeCounter6SeqType.Sequence
            ? atkConfig.startTime.AtOrLast(attackCount++)
            : atkConfig.startTime.getRandomOne()) ?? [];
        timeIndex = 0;
        timer.Start(startTime.AtOrLast(0));
    }
}
