namespace Game.Battle;

/// <summary>Thunder palms, and a property that is raised while auto-attack is on.</summary>
public abstract class BookAutoTLZSkill(BookCue cue) : BookTLZSkill(cue)
{
    public virtual string property => BattleProperty.AttackRate;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (battleObject.autoAttacking)
            changeToAutoAttackAction();
    }

    public override void changeToAutoAttackAction() => SetPlainProperty(property, BookConfig.aRate1);

    public override void changeToManualAttackAction() => SetPlainProperty(property, 0);
}
