namespace Game.Battle;

/// <summary>The pedant vanishes, leaves a blot that follows the hero, and appears at a distance.</summary>
public sealed class Foe43Attack4 : FoeBlinkAttack
{
    public new Foe43Attack4Config config => (Foe43Attack4Config)base.config;

    public override void runBlinkPrepareAction()
    {
        base.runBlinkPrepareAction();
        Shots.Put(
            config.bulletConfig!, Shots.TargetFoot,
            blot => (blot.warningTime, blot.followX, blot.followWarning) = (config.warningTime, true, true));
    }

    public override void runBlinkOverAction() => Perform(ComeBack());

    /// <summary>
    /// A place on the field's middle line, at a distance from the hero. It is on the foe's own side if the foe was that far away
    /// already, and on the other side if it was nearer, unless the field ends there.
    /// </summary>
    internal static Vector2 getAwayPos(Foe foe, Vector2 hero, float range)
    {
        var side = foe.footCenter.X > hero.X == MathF.Abs(foe.footCenter.X - hero.X) >= range ? 1 : -1;
        var place = new Vector2(hero.X + range * side, foe.battleObject.edge.moveRect.Center.Y);
        return foe.getMovePosition(place) == place ? place : place with { X = hero.X - range * side };
    }

    private IEnumerable<AttackStep> ComeBack()
    {
        enemy.footCenter = getAwayPos(enemy, Shots.TargetFoot, config.moveRange);
        yield return Blink.Appear();
        stateOver();
    }
}

/// <summary>While the pedant is gone, drops of ink fall on the hero one by one.</summary>
public sealed class Foe43Attack5 : FoeBaseAttack
{
    public new Foe43Attack5Config config => (Foe43Attack5Config)base.config;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Perform(StayAway());
        if (config.bulletConfig is { } con)
            Perform(AttackStep.Series(Math.Max(config.count, 1), config.interval, _ => Shots.Put(con, Shots.TargetFoot)));
    }

    private IEnumerable<AttackStep> StayAway()
    {
        yield return Blink.Vanish(config.disappearTime, config.disappearAni);
        Blink.MoveTo(Battle.Foe43Attack4.getAwayPos(enemy, battleObject.hero.footCenter, config.range));
        yield return Blink.Appear(config.appearAni);
        stateOver();
    }
}
