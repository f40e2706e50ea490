namespace Game.Battle;

/// <summary>The entrance of a foe that is never visible itself: it summons others, who fight for it.</summary>
public abstract class FoeBaseHidePrepare : FoeBaseEntrance
{
    public override bool endVisible => false;

    /// <summary>The summon of those others; null after the entrance.</summary>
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
        summonObj?.createUnitAction += createUnitAction;
        runStayAction();
    }

    public override void WillExit(State? next, bool disposed)
    {
        summonObj?.createUnitAction -= createUnitAction;
        summonObj = null;
        base.WillExit(next, disposed);
    }

    /// <summary>Called when the summon has begun, before anybody has come.</summary>
    public abstract void runStayAction();

    protected virtual void createUnitAction(FoeSummonUnitConfig entry, Foe foe) { }
}
