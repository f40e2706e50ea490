/*
 * Adds up time scaled by attack speed and, once the hero's attack delay is reached, picks a target
 * and hands him his next state.
 */
namespace Game.Battle;

/// <summary>Makes a hero fight automatically who is not the player's own.</summary>
public class HeroAISkill : HeroBaseSkill
{
    private HealthUnit? target;
    private float currentDelay;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        target = null;
        currentDelay = 0;
        invincible = hero.isAIOnlyAtk;
    }

    public override void enableUpdate(float dt)
    {
        // At an attackSpeed of 0.5 a second counts as 1.5, so a delay of 3 is over after 2
        // seconds.
        currentDelay += (float)(1 + hero.attackSpeed) * dt;
        if (currentDelay < heroData.autoAttackDelay)
            return;

        // A target kept from a refused attempt is replaced once it is unassailable or no longer in
        // front.
        if (target is not { assailable: true } || !hero.isFrontTarget(target))
            target = hero.findNearestTarget();
        if (target == null)
            hero.setNextStateNoTargetByAI();
        else if (hero.stateMachine.CanEnterState(State.HeroAttack))
            hero.setNextStateByAI(target);
        else
            return; // he tries again in the next frame

        target = null;
        currentDelay = 0;
    }
}
