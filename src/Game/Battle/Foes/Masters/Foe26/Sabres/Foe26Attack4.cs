namespace Game.Battle;

/// <summary>The escort chief dashes up, winds up once, and makes <c>count</c> cuts in a row.</summary>
public sealed class Foe26Attack4 : Foe26BaseDashAttack
{
    protected override IEnumerable<AttackStep> Steps()
    {
        yield return AttackStep.Of(Dash(config.pos[0] * new Vector2(Shots.OwnSide, 1)));
        yield return WindUpAhead(enemy.attackPrepareAnime(config), config.prepareTime, config.warningTime) + config.waitingTime;
        do
        {
            yield return AttackStep.Of(Strike(enemy.attackAnime(config)));
        }
        while (!attackCountOver);

        runOverAction();
    }
}
