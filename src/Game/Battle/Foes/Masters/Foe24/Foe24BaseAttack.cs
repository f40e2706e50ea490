namespace Game.Battle;

/// <summary>The kite flyer goes up, and hangs above his target where no weapon gets at him.</summary>
public abstract class Foe24BaseAttack : FoeBasePassingAttack
{
    public Vector2 targetXY => Ground + airXY;

    /// <summary>The place that he hangs above.</summary>
    protected virtual Vector2 Ground => Shots.TargetFoot;

    /// <summary>He is up at once; only the animation shows the way.</summary>
    /// <returns>Seconds that it takes at its own speed.</returns>
    protected float Leap()
    {
        var (ground, air) = (Ground, targetXY);
        enemy.removeLinearVelocity();
        enemyNode.setDirection(1);
        HideByState(true);
        enemy.groundCenter = ground;
        enemy.xyType = UnitXYType.Air;
        enemy.footCenter = air;
        return enemy.playAnime("jump3", false);
    }
}
