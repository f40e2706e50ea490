/*
 * Drops one bullet on the target when the attack event fires; with no bullet or no target it still
 * reports the event as handled.
 */
namespace Game.Battle;

/// <summary>One shot from above at the target.</summary>
public class FoeShootAttack : FoeAttack
{
    public FoeShootAttackConfig shootConfig => (FoeShootAttackConfig)config;

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        if (shootConfig.bullet is not { } bullet || attackTarget is not { } target)
            return true;

        // Only the height comes from the foe's shooting position, so the shot falls from straight
        // above the target's feet.
        var from = new Vector2(target.footCenter.X, enemyNode.getShootPos(battleScene.bulletNode).Y);
        var data = createBulletInstance(bullet, from, shootConfig.attackRate);
        data.angle = Vector2Convert.angle(from, target.center);
        enemy.createBullet(data);
        return true;
    }
}
