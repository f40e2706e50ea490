namespace Game.Battle;

/// <summary>While it runs, the hero gathers strength whenever the player lets him stand.</summary>
public abstract class BookSkillByIdle : BookSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        var charging = new BoolObjectUnitQuote(hero.chargeObject!.effectObj) { result = true };
        Scope.Defer(charging.Dispose);
    }
}
