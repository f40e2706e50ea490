namespace Game.Battle;

public sealed class Foe43Attack : RisingBlotsAttack;

/// <summary>Blots in lanes. Afterwards the pedant may leap over the hero.</summary>
public sealed class Foe43Attack3 : RisingBlotsAttack
{
    private const float Beyond = 6;

    public new Foe43Attack3Config config => (Foe43Attack3Config)base.config;

    public override void createBulletPrepare() => PutAtHeights(config.bulletConfig!);

    public override void runOverAction()
    {
        if (config.moveType == Foe43Attack3MoveType.Blink)
            Perform(LeapOver());
        else
            base.runOverAction();
    }

    private IEnumerable<AttackStep> LeapOver()
    {
        HideByState(true);
        yield return enemy.playJump1Anime();
        Blink.MoveTo(Shots.TargetFoot - new Vector2(Shots.Side * Beyond, 0));
        Blink.Show();
        base.runOverAction();
    }
}

/// <summary>Blots of several kinds, each kind with a wind-up of its own, in turn.</summary>
public sealed class Foe43Attack6 : RisingBlotsAttack
{
    public new Foe43Attack6Config config => (Foe43Attack6Config)base.config;

    public override void runPrepareAction()
    {
        WindUpFor(config.prepareTimes.Cycled(_currentCount));
        createBulletPrepare();
    }

    public override void createBulletPrepare() => PutOffset(config.bulletConfig.Cycled(_currentCount)!);
}
