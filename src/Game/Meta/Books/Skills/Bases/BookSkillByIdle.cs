namespace Game.Battle;

/// <summary>While this skill runs, the hero charges his next attack whenever he stands still.</summary>
public abstract class BookSkillByIdle : BookSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        var charging = new BoolObjectUnitQuote(hero.chargeObject!.effectObj) { result = true };
        Scope.Defer(charging.Dispose);
    }
}
