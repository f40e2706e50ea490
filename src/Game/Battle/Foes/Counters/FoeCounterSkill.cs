/*
 * Counts normal hits on the foe and hero stuns, and triggers the first configured attack when
 * either reaches its number or a random draw succeeds. Each of these paths ends in Check, which is
 * called only while Counts holds; Rearm then starts the hits afresh. The optional bar mirrors the
 * hits.
 */
namespace Game.Battle;

/// <summary>The foe strikes back after a number of hits, when the hero is stunned, or at random.</summary>
public sealed class FoeCounterSkill : FoeBaseCounterSkill
{
    private FoeCounterBar? bar;
    private int currentAttackCount;
    private int currentStunCount;

    public FoeCounterConfig config => enemyData.foeConfig.counter!;

    private bool Counts => Armed && !Triggered && (config.state.Count == 0 || config.state.Contains(Role));

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        currentStunCount = 0;
        bar = config.displayUI ? new FoeCounterBar(enemy) : null;
        ShowHits(0);
        Scope.Listen(battleObject, it =>
        {
            it.unitBeginStunEvent += OnBeginStun;
            it.unitEndStunEvent += OnEndStun;
        });
    }

    public override void stop(bool dispose)
    {
        bar?.Release();
        bar = null;
        base.stop(dispose);
    }

    protected override void Rearm() => ShowHits(0);

    /// <summary>The random trigger gets one chance with each new state of the foe.</summary>
    protected override void OnStateChanged()
    {
        base.OnStateChanged();
        // Even when the draw fails, Check still compares the counts, so stuns that began in a
        // state that doesn't count can trigger here.
        if (Counts)
            Check(config.trigger.hasRandomTriggerOption && FloatConvert.toCCRandom01(1) < config.trigger.randomTrigger);
        else if (!Triggered)
            ShowHits(0);
    }

    protected override void OnAttacked(UnitHurtParameters hit)
    {
        if (!Counts || !config.trigger.hasAttackOption || !hit.IsNormalAttack)
            return;

        ShowHits(currentAttackCount + 1);
        Check();
    }

    private void OnBeginStun(Unit stunned)
    {
        if (stunned.group != UnitGroup.Hero)
            return;

        currentStunCount++;
        if (Counts)
            Check();
    }

    private void OnEndStun(Unit stunned)
    {
        // Check sets the count to 0 while heroes may still be stunned; when such a stun ends, 0 -
        // 1 would give -1 and delay the next trigger.
        if (stunned.group == UnitGroup.Hero)
            currentStunCount = Math.Max(currentStunCount - 1, 0);
    }

    private void Check(bool byChance = false)
    {
        var trigger = config.trigger;
        // With attackCount 3, the first two hits give false and the third is due; a trigger set to
        // 0 is skipped, as 0 >= 0 would hold at once.
        var due = byChance
            || trigger.hasAttackOption && currentAttackCount >= trigger.attackCount
            || trigger.hasHeroStunOption && currentStunCount >= trigger.heroStunCount;
        if (!due)
            return;

        currentStunCount = 0;
        bar?.Show(currentAttackCount, trigger.attackCount, due: true);
        Trigger(config.attack.FirstOrDefault());
    }

    private void ShowHits(int hits)
    {
        currentAttackCount = hits;
        bar?.Show(hits, config.trigger.attackCount);
    }
}
