namespace Game.Battle;

/// <summary>Removes a shadow of the hero when its lifetime is over.</summary>
public class HeroSurviveSkill : HeroBaseSkill
{
    private readonly PhaseClock clock = new();

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        clock.Start(hero.config.floatValue("duration", float.MaxValue));
    }

    public override void enableUpdate(float dt)
    {
        if (!clock.Passed(dt))
            return;

        clock.Elapsed = 0;
        hero.enterDeathState();
    }
}
