namespace Game.Battle;

/// <summary>The foe stands where it is, and attacks only after enough hits.</summary>
public class FoeStaticMove2 : FoeMove
{
    private FoePatience patience;

    public FoeStaticMoveConfig moveConfig => (FoeStaticMoveConfig)config;
    public override FoeMoveType moveType => FoeMoveType.Normal;
    public override bool stopHurtAnime => true;

    public override void enterPrepareAction(State? previous)
    {
        patience.Calm();
        findTarget();
        TakePlace();
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        if (patience.EndsWith(parameters, moveConfig.hurt))
            baseStatus = FoeMoveStatus.Over;
    }

    /// <summary>It stays where it is, and turns to the next target when it strikes back.</summary>
    public override void onUnitChanged() => findTarget();

    protected virtual void TakePlace() => Stand();

    protected void Stand()
    {
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
    }
}
