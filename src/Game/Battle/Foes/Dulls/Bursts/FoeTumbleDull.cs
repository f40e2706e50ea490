namespace Game.Battle;

/// <summary>A pause in which the foe somersaults over its target after enough hits.</summary>
public class FoeTumbleDull : FoeBaseBurstDull
{
    /// <summary>Seconds for which the animation is in the air.</summary>
    private const float FlightTime = 0.7f;

    public FoeTumbleDullConfig? dullConfig => config as FoeTumbleDullConfig;

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        base.unitOnAttackedEvent(unit, parameters);
        if (dullConfig is not { } tumble || attackTarget is not { } other || !HasHadEnough(tumble.triggerCount))
            return;

        var toOwnSide = new Vector2(range * FoeLandings.SideOf(enemy, other), 0);
        var targetVec = other.footCenter - toOwnSide;
        if (Vector2.DistanceSquared(enemy.getMovePosition(targetVec), targetVec) >= 1e-10f)
            targetVec = other.footCenter + toOwnSide;

        Burst((targetVec - enemy.footCenter) / FlightTime, enemy.playAnime("jump", false));
        canBeFind = false;
    }

    protected override void AfterBurst()
    {
        canBeFind = true;
        baseStatus = FoeRelativeDullStatus.StayOver;
    }
}
