/*
 * Draws one time per attack and bases both the ground mark and the wind-up on it.
 */
namespace Game.Battle;

/// <summary>Winds up for another time at each attack.</summary>
public class FoeRandomAttack : FoeAttack
{
    private float _warningTime;

    public new FoeRandomAttackConfig config => (FoeRandomAttackConfig)base.config;

    public override void runPrepareAction()
    {
        // Drawn before the base call, so that PrepareTime already holds this attack's value there.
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
