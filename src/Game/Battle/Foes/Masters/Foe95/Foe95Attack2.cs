/*
 * Takes the foe through vanishing, hovering and landing. runBlinkStayAction moves it beside the
 * target and starts the clock that updateBlinkStayAction waits for; in the Foe group it also
 * starts the swords. runBlinkOverAction then stops the swords, lands the foe and either goes on to
 * Prepare for the strike or, with disableAttack, ends the state.
 */
namespace Game.Battle;

/// <summary>
/// The washerman hangs on his line above the hero, drops swords from there, and comes down on the marked ground.
/// </summary>
public class Foe95Attack2 : FoeBlinkAttack
{
    private const float AllyStayTime = 1;

    private AttackRoutine? swords;

    public new Foe95Attack2Config config => (Foe95Attack2Config)base.config;

    protected virtual bool StaysBriefly => enemy.group == UnitGroup.Npc;

    protected override int CountedBlinks => 2;

    protected override bool KeepsFacing => false;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.disableHitFlyByState = true;
    }

    public override void runBlinkPrepareAction() => Clock.Start(Blink.Vanish(anime: "skill1"));

    public override void runBlinkStayAction()
    {
        Blink.MoveBesideTarget();
        TakeOff(Foe95Bullet1.FlyHeight);
        var length = Play("skill2", StaysBriefly ? AllyStayTime : 0);
        // A stayTime above 0 replaces the length from Play, but not for a brief stay: with
        // stayTime 3, a foe hovers for 3 seconds, an ally only for the length that Play returned.
        Clock.Start(!StaysBriefly && config.stayTime > 0 ? config.stayTime : length);
        // Other groups drop no swords and mark no ground, so swords can still be null when the foe
        // lands.
        if (enemy.group != UnitGroup.Foe)
            return;

        swords = Perform(DropSwords());
        if (config.disableAttack)
            return;

        // The mark lasts as long as the hover, so the clock has to be started before its Length is
        // read here.
        warningObject.followVec = enemy.groundCenter;
        warningObject.showWarning(Clock.Length, attackRange, UnitWarningFollowType.Position);
    }

    public override void updateBlinkStayAction(float dt)
    {
        if (Clock.Passed(dt))
            skillStatus = FoeBlinkAttackStatus.Over;
    }

    public override void runBlinkOverAction()
    {
        // Cuts the series short if the hover ends before the last sword has dropped.
        swords?.Stop();
        // Without a strike, one image is left where the foe is before Land, and another where it
        // is afterwards.
        if (config.disableAttack)
            LeaveAfterimage(enemy);
        Land();
        if (!config.disableAttack)
        {
            status = FoeAttackStatus.Prepare;
            return;
        }

        LeaveAfterimage(enemy);
        stateOver();
    }

    public override void runAtkAction()
    {
        base.runAtkAction();
        Blink.Show();
    }

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        FoeEffects.Slam(enemy, attackRange);
    }

    internal static void LeaveAfterimage(Foe foe) =>
        foe.parentNode.PutFigure("enemy95", foe.footCenter, SortingLayer.UnitEffect)?.runRemoveActionByAnimationAsINode("disappear");

    private IEnumerable<AttackStep> DropSwords()
    {
        yield return config.bulletStartDelay;
        yield return AttackStep.Series(config.bulletConfig.Count, config.interval, index =>
        {
            // One unit to the right or left of the body, by chance: a body at x 10 drops the sword
            // at 11 or 9.
            var x = enemy.bodyCenter.X + (IntConvert.toCCRandomIndex(2) == 0 ? 1 : -1);
            var ground = attackTarget?.footCenter.Y ?? enemy.groundCenter.Y;
            Shots.Put(
                config.bulletConfig[index]!, new Vector2(x, ground + Foe95Bullet1.FlyHeight),
                sword => (sword.targetUnit, sword.duration) = (attackTarget, config.bulletDuration));
        });
    }
}
