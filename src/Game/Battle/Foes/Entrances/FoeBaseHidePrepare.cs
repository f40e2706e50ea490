namespace Game.Battle;

/// <summary>A foe that is never seen itself: it calls those who fight for it.</summary>
public abstract class FoeBaseHidePrepare : FoeBaseEntrance
{
    public override bool endVisible => false;

    /// <summary>Its call, while the entrance lasts.</summary>
    protected FoeSummonObject? summonObj { get; private set; }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Conceal(previous);
        enemy.hideDamageByState = true;
        if (previous != null)
        {
            runOverAction();
            return;
        }

        resetPos();
        summonObj = Summon(config.summon);
        if (summonObj != null)
            summonObj.createUnitAction += createUnitAction;
        runStayAction();
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (summonObj != null)
            summonObj.createUnitAction -= createUnitAction;
        summonObj = null;
        base.WillExit(next, disposed);
    }

    /// <summary>It has called; nobody is there yet.</summary>
    public abstract void runStayAction();

    protected virtual void createUnitAction(FoeSummonUnitConfig entry, Foe foe) { }
}
