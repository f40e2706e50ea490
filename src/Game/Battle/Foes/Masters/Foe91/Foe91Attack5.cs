/*
 * Lands the foe on one randomly picked offset around the target and puts a hoop on each of the
 * others. runPrepareAction makes that choice after the vanish that runBlinkPrepareAction starts.
 * Once the clock has passed, updatePrepareAction hands over to StepOut, which shows the foe after
 * the smoke and moves on to Stay.
 */
namespace Game.Battle;

/// <summary>
/// Several places around the hero are marked. The stall keeper comes down on one of them, and hoops on the others.
/// </summary>
public sealed class Foe91Attack5 : FoeBlinkAttack
{
    private const int HoopLooks = 3;

    public new Foe91Attack5Config config => (Foe91Attack5Config)base.config;

    protected override int CountedBlinks => 2;

    protected override bool KeepsFacing => false;

    public override void runBlinkPrepareAction() => Clock.Start(Blink.Vanish(config.disappearTime));

    public override void runPrepareAction()
    {
        var spots = config.pos.InDrawnOrder(config.seq).ConvertAll(offset => enemy.getMovePosition(Shots.TargetFoot + offset));
        var own = IntConvert.toCCRandomIndex(spots.Count);
        enemy.footCenter = spots[own];
        // Taken out by index so that no hoop comes down on the foe's own spot: four offsets give
        // three hoops.
        spots.RemoveAt(own);
        base.runPrepareAction();
        // The random index runs from 0 to 2, so the looks are skill1_1 to skill1_3.
        foreach (var spot in spots)
            Shots.Put(config.bulletConfig!, spot, hoop => hoop.ani = $"skill1_{IntConvert.toCCRandomIndex(HoopLooks) + 1}");
    }

    public override void updatePrepareAction(float dt)
    {
        if (!Clock.Passed(dt))
            return;

        LeavePhase();
        Perform(StepOut());
    }

    public override void eventAtkTrigger()
    {
        FoeAttackAtkObject_TriggerAttackEvent();
        warningObject.hideWarning();
    }

    public override void runOverAction()
    {
        enemy.playHoldAnime();
        base.runOverAction();
    }

    private IEnumerable<AttackStep> StepOut()
    {
        yield return Blink.Smoke();
        Blink.Show();
        status = FoeAttackStatus.Stay;
    }
}
