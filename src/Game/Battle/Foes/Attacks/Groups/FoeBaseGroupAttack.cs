namespace Game.Battle;

/// <summary>
/// A leader's attack: the leader tells its company when to strike, vanish and come back. It takes as long as they need.
/// </summary>
public abstract class FoeBaseGroupAttack : FoeBaseAttack
{
    /// <summary>The leader's company vanishes, and waits until the leader calls it back.</summary>
    public virtual bool CallsCompanyBack => false;

    public override int atkRangeType => config.rangeType;

    /// <summary>A leader that is never seen itself stays hidden after the attack.</summary>
    public override bool StaysHidden(State? next) => enemyData.isGroupCtrl;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        prepare();
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            warningObject.hideWarning();
        baseStatus = 0;
        base.WillExit(next, disposed);
    }

    public abstract void prepare();

    public virtual void runOverAction()
    {
        warningObject.hideWarning();
        enemy.timeScaleRate = 1;
        enemy.isCounter = false;
        stateOver();
    }

    protected bool AnyFliesOrReels() => enemy.AnyOfCompanyDoes(HitFly) || enemy.AnyOfCompanyDoes(Stun);
}
