namespace Game.Battle;

public sealed class Foe56Attack1 : BoltGroupAttack;

/// <summary>As <see cref="Foe56Attack1"/>, but the bolts fall in their order, from a little ahead of the foe.</summary>
public sealed class Foe56Attack3 : BoltGroupAttack
{
    private const float Ahead = 2;

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        createBullet(enemy.footCenter - new Vector2(Shots.Side * Ahead, 0), index => config.pos[index]);
    }
}
