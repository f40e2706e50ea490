namespace Game.Battle;

/// <summary>The child throws snowballs without winding up, where he looked when he began. The balls mark their own ground.</summary>
public abstract class Foe17Attack : FoeBombAttack
{
    /// <summary>Where the next ball lands.</summary>
    protected Vector2 targetPos { get; set; }

    public override void runPrepareAction()
    {
        BeginWindUp();
        status = FoeAttackStatus.Stay;
    }

    /// <summary>At a place from his own feet, x towards the target. When the places are used up, at the target.</summary>
    protected void Aim(List<Vector2> places, int turn) =>
        targetPos = turn < places.Count ? enemy.footCenter + places[turn] * new Vector2(-Shots.Side, 1) : Shots.TargetFoot;

    /// <param name="seconds">0 for as long as the animation takes.</param>
    protected void Throw(string anime, float seconds = 0)
    {
        _currentCount++;
        resetHurtId();
        enemy.disableHitFlyByState = true;
        _delay = Play(anime, seconds);
    }

    protected void createBullet(BulletConfig con, float warningTime = 0) =>
        Shots.Lob(con, targetPos, data => data.warningTime = warningTime);
}
