/*
 * Draws one time for each wind-up and uses it as both the preparation and the warning time.
 */
namespace Game.Battle;

/// <summary>An attack with a random wind-up time.</summary>
public class FoeRandomAttack : FoeAttack
{
    private float _warningTime;

    public new FoeRandomAttackConfig config => (FoeRandomAttackConfig)base.config;

    public override void runPrepareAction()
    {
        // Drawn before the base call, so that whatever reads PrepareTime there gets this strike's
        // value.
        _warningTime = config.warningTimes.getRandomOne();
        base.runPrepareAction();
    }

    public override void runWarningAction()
    {
        if (_warningTime > 0)
            WarnAhead(Capped(_warningTime), attackRange);
    }

    protected override float PrepareTime => _warningTime;
}
