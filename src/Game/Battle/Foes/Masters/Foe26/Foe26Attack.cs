namespace Game.Battle;

/// <summary>The escort chief somersaults over the hero and strikes from behind.</summary>
public sealed class Foe26Attack : FoeAttack
{
    /// <summary>Seconds between the two move events of the animation "jump".</summary>
    private const float FlightTime = 0.7f;

    private Vector2 moveSpeed;

    public override Vector2 speed => moveSpeed;

    public override void prepare() => Perform(Somersault());

    public override void FoeMoveObject_SetOver()
    {
        base.FoeMoveObject_SetOver();
        canBeFind = true;
    }

    private IEnumerable<AttackStep> Somersault()
    {
        var behind = enemy.getMovePosition(Shots.TargetFoot - new Vector2(Shots.OwnSide * enemyData.moveRange, 0));
        moveSpeed = (behind - enemy.footCenter) / FlightTime;
        canBeFind = false;
        yield return enemy.playAnime("jump", false);
        canBeFind = true;
        enemy.resetDirection();
        status = FoeAttackStatus.Prepare;
    }
}
