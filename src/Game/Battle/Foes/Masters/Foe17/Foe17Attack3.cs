namespace Game.Battle;

/// <summary>
/// The child throws snowballs with fuses of different lengths, so that they don't burst in the order in which they were thrown.
/// </summary>
public sealed class Foe17Attack3 : Foe17Attack
{
    private int _warningIndex;

    public new Foe17Attack3Config config => (Foe17Attack3Config)base.config;

    protected override bool WindsUpAgain => true;

    public override void runPrepareAction()
    {
        Aim(config.pos, _currentCount);
        base.runPrepareAction();
    }

    public override void runAtkAction()
    {
        _warningIndex = (config.warningSeq.Count > 0 ? config.warningSeq.getRandomOne() : _currentCount) % config.warningTimes.Count;
        Throw(config.atkNames.Cycled(_currentCount)!, config.atkTimes.Cycled(_warningIndex));
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        createBullet(config.bulletConfig.Cycled(_currentCount - 1)!, config.warningTimes.Cycled(_warningIndex));
        return true;
    }
}
