namespace Game.Battle;

/// <summary>Removes a shadow of the hero when its lifetime is over.</summary>
public class HeroSurviveSkill : HeroBaseSkill
{
    private float delay;
    private float currentDelay;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        delay = hero.config.floatValue("duration", float.MaxValue);
        currentDelay = 0;
    }

    public override void enableUpdate(float dt)
    {
        currentDelay += dt;
        if (currentDelay < delay)
            return;

        currentDelay = 0;
        hero.enterDeathState();
    }
}
