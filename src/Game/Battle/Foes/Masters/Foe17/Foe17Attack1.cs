/*
 * Repeats aim, throw and release for each snowball, with _currentCount as the index of the throw
 * until Throw raises it.
 */
namespace Game.Battle;

/// <summary>Each snowball lands farther from the child, and the last ones on the hero.</summary>
public sealed class Foe17Attack1 : Foe17Attack
{
    public new Foe17Attack1Config config => (Foe17Attack1Config)base.config;

    private bool Draws => config.select == FoeSelectAttackType.random;

    public override void runPrepareAction()
    {
        Aim(config.pos, _currentCount);
        base.runPrepareAction();
    }

    public override void runAtkAction() => Throw(config.atkNames.AtOrLast(_currentCount)!, config.atkTimes.Cycled(_currentCount));

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        // Throw has already raised the count, so the current snowball is one back.
        createBullet(config.bulletConfig.Picked(config.select, _currentCount - 1)!);
        return true;
    }

    /// <summary>
    /// Three entries give three throws, or _atkCount throws if they are drawn. Throws beyond the
    /// end of pos land on the target.
    /// </summary>
    public override void runStayOverAction() =>
        status = _currentCount < (Draws ? _atkCount : config.bulletConfig.Count) ? FoeAttackStatus.Prepare : FoeAttackStatus.Over;
}
