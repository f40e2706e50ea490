namespace Game.Battle;

/// <summary>
/// A bonus of a costume. It applies while the costume is worn and fits the hero's weapon. Subclasses override the events they
/// need.
/// </summary>
public class VanityCap : WornSkill
{
    public VanityIns vanityIns { get; private set; } = null!;

    public VanityCapConfig cap { get; private set; } = null!;

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        vanityIns = Given<VanityIns>(parameters, "vanityIns");
        cap = Given<VanityCapConfig>(parameters, "cap");
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it =>
        {
            it.eSkillEffectEvent += skillEffectEvent;
            it.hurtFinalStopEvent += hurtFinalStopEvent;
            it.beforeTriggerCriticalAction += beforeTriggerCriticalAction;
            it.calRealChangeFinshByHurtParametersAction += calRealChangeFinshByHurtParametersAction;
            it.createTSBulletAction += createTSBulletAction;
            it.createFgBulletAction += createFgBulletAction;
        });
    }

    public virtual void createTSBulletAction(BulletInstanceData ins) { }

    public virtual void createFgBulletAction(BulletInstanceData ins) { }
}
