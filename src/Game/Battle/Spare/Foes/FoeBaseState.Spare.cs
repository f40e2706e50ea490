/*
 * Gives states zero range and speed unless they override them.
 */
namespace Game.Battle;

partial class FoeBaseState
{
    public virtual float attackRange => 0;

    public virtual Vector2 speed => Vector2.Zero;

    public void startHurt() => hurtId = 0;

    public void stopHurt() => hurtId = 0;
}
