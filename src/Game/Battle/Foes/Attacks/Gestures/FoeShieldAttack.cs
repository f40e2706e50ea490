/*
 * Starts the attack animation, changes the shield at once, and returns the animation's length.
 */
namespace Game.Battle;

/// <summary>The foe renews its shield.</summary>
public class FoeShieldAttack : FoeBaseGestureAttack
{
    protected override float runStayAction()
    {
        var length = enemy.playAttackAnime(config);
        enemyData.changeShield();
        return length;
    }
}
