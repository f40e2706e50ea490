/*
 * Runs the attack as one timed sequence, OutAndBack, which blinks to a place, marks the lane,
 * throws the oar, marks the lane in reverse and calls the oar back. Throw runs beside it as a
 * second sequence and leaves the oar in the bullet field, where OutAndBack finds it for the call.
 * The field is emptied as soon as the oar is pushed or the state ends. Copies follow the same
 * path, shifted in time by their foeIndex.
 */
namespace Game.Battle;

/// <summary>
/// The boatman lands near the hero, throws his oar past him and calls it back. His copies do the same, one after the other.
/// </summary>
public sealed class Foe101Attack1 : FoeBaseAttack
{
    /// <summary>Seconds for which the lane stays marked after the wind-up.</summary>
    private const float MarkOverhang = 0.5f;

    private const float MarkAlpha = 0.4f;

    /// <summary>Places that the boatman hasn't used yet. The list is kept from attack to attack.</summary>
    private readonly List<Vector2> pos = [];

    private Foe101Bullet? bullet;

    public new Foe101Attack1Config config => (Foe101Attack1Config)base.config;

    protected override bool KeepsFacing => false;

    private bool IsCopy => enemy.avatarType == FoeAvatarType.Avatar;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.disableHitFlyByState = true;
        if (IsCopy && enemyData.foeIndex >= config.pos.Count)
            throw new InvalidOperationException($"foe {enemyData.foeConfig.id}: pos has no entry for copy {enemyData.foeIndex}");

        Perform(OutAndBack());
    }

    public override void WillExit(State? next, bool disposed)
    {
        // LetGo empties the field, so the oar is kept here first. Unsubscribing before enterOver
        // keeps onBulletPush from running while the state is being left.
        var oar = bullet;
        LetGo();
        oar?.enterOver();
        if (!disposed)
            warningObject.hideWarning();
        base.WillExit(next, disposed);
    }

    private IEnumerable<AttackStep> OutAndBack()
    {
        if (enemy.visible)
            yield return Blink.Vanish(anime: config.disappearAni);
        Blink.MoveTo(Shots.TargetFoot + NextPlace());
        enemy.visible = true;
        yield return Blink.Appear(config.appearAni);
        yield return IsCopy ? config.indexDelay * enemyData.foeIndex : 0;

        enemy.resetDirection();
        var begin = enemy.footCenter;
        // Without a target, the oar flies straight ahead: 0 is right, pi is left.
        var direction = attackTarget != null ? Vector2Convert.radian(begin, attackTarget.footCenter) : enemy.isFaceRight ? 0 : MathF.PI;
        var end = begin + FloatConvert.toV2(direction) * config.range;
        yield return WindUp(config.prepareName, config.prepareTime, begin, end);

        var length = Play(enemy.attackAnime(config));
        // The throw waits for the animation's beat, at the latest until its end, while this
        // sequence waits for the whole animation.
        Perform(Throw(direction, length));
        yield return length;
        yield return WindUp(config.backPrepareName, config.backPrepareTime, end, begin);

        // The oar may be gone by now, in which case only the foe's animation plays.
        bullet?.enterBack();
        length = Play(config.backName ?? "");
        yield return length;
        enemy.playHoldAnime();
        // backWaitTime counts from the call, so the animation's length is taken off: 2 seconds
        // with an animation of 0.8 leave 1.2.
        yield return config.backWaitTime - length;
        if (IsCopy && enemyData.splitIndexObj is { } siblings) // so all of them are done together
            yield return (siblings.foeIndex - enemyData.foeIndex) * config.indexDelay;
        stateOver();
    }

    /// <summary>
    /// A copy has its fixed entry. The boatman draws without repeating a place until the list is
    /// used up, and then it is refilled.
    /// </summary>
    private Vector2 NextPlace()
    {
        if (IsCopy)
            return config.pos[enemyData.foeIndex];

        if (pos.Count == 0)
            pos.AddRange(config.pos);
        return pos.getRandomOneByRemove();
    }

    /// <summary>Marks the lane that the oar is about to fly.</summary>
    /// <returns>Seconds that the wind-up takes.</returns>
    private float WindUp(string? anime, float seconds, Vector2 from, Vector2 to)
    {
        // If the animation exists, the length that Play returns replaces the configured time, so
        // that mark and wait agree with it.
        if (anime is { Length: > 0 } && enemy.checkSaAnimeByKey(anime))
            seconds = Play(anime, seconds);
        else
            enemy.playHoldAnime();
        warningObject.hideWarning();
        warningObject.rangeType = FoeRangeType.rect;
        (warningObject.followVec, warningObject.targetVec) = (from, to);
        warningObject.showWarning(seconds + MarkOverhang, config.range, UnitWarningFollowType.Position);
        warningObject.bgSprite?.alpha = MarkAlpha;
        return seconds;
    }

    private IEnumerable<AttackStep> Throw(float direction, float atLatest)
    {
        yield return UntilBeat("event.atk.trigger", atLatest);
        GameSoundManager.playSFX("MonsterAttack", 1);
        bullet = Shots.Put(config.bullet!, Shots.Hand, data => (data.direction, data.distance) = (direction, attackRange)) as Foe101Bullet;
        bullet?.pushEvent += onBulletPush;
    }

    private void onBulletPush()
    {
        warningObject.hideWarning();
        LetGo();
    }

    private void LetGo()
    {
        bullet?.pushEvent -= onBulletPush;
        bullet = null;
    }
}
