namespace Game.Battle;

/// <summary>Strikes with the tutor's ruler, each with its own wind-up and reach.</summary>
public class Foe5Attack4 : FoeBombAttack
{
    public new Foe5Attack4Config config => (Foe5Attack4Config)base.config;

    protected override bool WindsUpAgain => true;

    public override bool IsValidNextState(State? next) => next?.stateType != State.FoeFollowDisappear && base.IsValidNextState(next);

    public override void runPrepareAction()
    {
        BeginFirmWindUp();
        WindUp(config.prepareTimes[_currentCount]);
        WarnAhead(Capped(config.warningTimes[_currentCount]), config.ranges[_currentCount]);
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() =>
        StrikeIf(target => enemy.inAttackRange(target, config.ranges.AtOrLast(_currentCount - 1), config.rangeType));
}

/// <summary>As <see cref="Foe5Attack4"/>, but with a random number of strikes.</summary>
public sealed class Foe5Attack5 : Foe5Attack4
{
    public override void prepare()
    {
        _atkCount = ((Foe5Attack5Config)config).counts.getRandomOne();
        base.prepare();
    }
}
