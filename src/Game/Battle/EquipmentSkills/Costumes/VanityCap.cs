namespace Game.Battle;

/// <summary>
/// A bonus of a costume, while it is worn and goes with the hero's weapon. A subclass overrides what it wants to hear.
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
