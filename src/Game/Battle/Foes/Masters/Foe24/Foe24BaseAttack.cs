namespace Game.Battle;

/// <summary>An attack in which the kite flyer is in the air above his target, where normal attacks can't reach him.</summary>
public abstract class Foe24BaseAttack : FoeBasePassingAttack
{
    public Vector2 targetXY => Ground + airXY;

    /// <summary>The place on the ground below the flying foe.</summary>
    protected virtual Vector2 Ground => Shots.TargetFoot;

    /// <summary>Moves the foe up at once. Only its animation shows the way.</summary>
    /// <returns>The length of the animation at normal speed, in seconds.</returns>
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
