/*
 * Frames an entrance: DidEnter reports its start to the foe, and runOverAction, which subclasses
 * run once their phases are done, reports its end and then closes the state. WillExit reports the
 * end as well, so an entrance that is cut short is covered too. The config has to be loaded before
 * DidEnter, which reads it.
 */
namespace Game.Battle;

/// <summary>The entrance of a foe.</summary>
public abstract class FoeBasePrepare : FoeBaseState
{
    public FoePrepareConfig config { get; private set; } = null!;

    public override string sourceStateType => Prepare;

    public override string _nextStateType => enemyData.moveStateType;

    /// <summary>
    /// With 0.5 on the foe and 2 in the config this is 1.5 * 2 = 3, so getHurtParameters turns an
    /// attack of 10 into a change of -30.
    /// </summary>
    public virtual double attackRate => (enemy.attackRate + 1) * config.attackRate;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Add(enemyData.moveStateType);
    }

    public override void loadConfig() => config = enemyData.prepareConfig;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.onPrepareStateStart();
        enemy.resetDirectionType = config.resetDirectionType;
        // An invincibility that names a trigger isn't begun here.
        if (config.invincible is { trigger: null } invincible)
            triggerInvincible(invincible);
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.onPrepareStateOver();
        base.WillExit(next, disposed);
    }

    public virtual void runOverAction()
    {
        enemy.playHoldAnime();
        enemy.onPrepareStateOver();
        stateOver();
    }

    public override UnitHurtParameters getHurtParameters()
    {
        var parameters = base.getHurtParameters();
        parameters.change = -enemyData.attack * attackRate;
        return parameters;
    }

    /// <summary>Puts the foe where it appears.</summary>
    public void resetPos()
    {
        enemy.resetMovePendUnit();
        enemy.resetPos();
    }
}
