namespace Game.Battle;

/// <summary>
/// The child throws snowballs without winding up, and doesn't turn to the hero meanwhile. The snowballs themselves mark the
/// ground.
/// </summary>
public abstract class Foe17Attack : FoeBombAttack
{
    /// <summary>Where the next snowball lands.</summary>
    protected Vector2 targetPos { get; set; }

    public override void runPrepareAction()
    {
        BeginWindUp();
        status = FoeAttackStatus.Stay;
    }

    /// <summary>
    /// Aims at one of the places, which are counted from the child's feet, x towards the target. After the last place, aims at
    /// the target.
    /// </summary>
    protected void Aim(List<Vector2> places, int turn) =>
        targetPos = turn < places.Count ? enemy.footCenter + places[turn] * new Vector2(-Shots.Side, 1) : Shots.TargetFoot;

    /// <param name="seconds">Seconds of the throw; 0 for as long as the animation takes.</param>
    protected void Throw(string anime, float seconds = 0)
    {
        _currentCount++;
        resetHurtId();
        enemy.disableHitFlyByState = true;
        Clock.Start(Play(anime, seconds));
    }

    protected void createBullet(BulletConfig con, float warningTime = 0) =>
        Shots.Lob(con, targetPos, data => data.warningTime = warningTime);
}
