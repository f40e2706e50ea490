/*
 * Sets the number of strikes, lets the base class dash and run the phases, and returns to the stay
 * phase after each strike until the count is used up.
 */
namespace Game.Battle;

/// <summary>A series of strikes. Each calls a bolt down on the hero's place.</summary>
public class BoltSeriesAttack : DashVolleyAttack
{
    public new BoltSeriesConfig config => (BoltSeriesConfig)base.config;

    protected virtual string ClosingAnime => "atkover1";

    public override void prepare()
    {
        _atkCount = WithExtraStrikes(config.count);
        base.prepare();
    }

    /// <summary>
    /// With two bolts, a `_currentCount` of 3 gives index 2, past the end, so the second bolt
    /// serves again.
    /// </summary>
    public override void eventAtkTrigger() =>
        PutFacing(config.bulletConfig.AtOrLast(_currentCount - 1)!, Shots.TargetFoot, towardsFoe: true);

    public override void runStayOverAction()
    {
        if (attackCountOver)
            Perform(Close());
        else
            status = FoeAttackStatus.Stay;
    }

    private IEnumerable<AttackStep> Close()
    {
        // The wait lasts as long as the animation, so the attack ends only after it.
        yield return Play(ClosingAnime);
        status = FoeAttackStatus.Over;
    }
}
