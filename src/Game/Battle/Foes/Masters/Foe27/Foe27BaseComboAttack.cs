/*
 * Runs the combo that derived attacks open with their own TakePlace. Opening waits for that move
 * and then sets the status to Prepare. Each wind-up sets _range and targetPos for its cut, and the
 * strike, the effects and the final shot read them, so runPrepareAction has to come first.
 * _currentCount picks the entry of each list in the settings.
 */
namespace Game.Battle;

/// <summary>
/// The impatient master takes his place, then makes a series of cuts. Each has its own animations, times and reach; the last may
/// leave a shot behind.
/// </summary>
public abstract class Foe27BaseComboAttack : FoeBombAttack
{
    private const string HeavyCut = "atk3";
    private const float DrawnWidth = 9;
    private const float SmallestScale = 0.7f;

    private float _range;
    private Vector2 targetPos;

    public new CutSeriesConfig config => (CutSeriesConfig)base.config;

    protected override bool MovesByTime => true;

    protected override bool WindsUpAgain => true;

    /// <summary>
    /// The count has moved on by the time of the strike: the first cut winds up with
    /// prepareNames[0] at count 0, and strikes with atkNames[0] at count 1.
    /// </summary>
    private string AtkName => config.atkNames[_currentCount - 1];

    public override void prepare() => Perform(Opening());

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name is "event.jump.start" or "event.jump.stop")
            BeOutOfReach(happened.Name == "event.jump.start");
    }

    public override void runPrepareAction()
    {
        BeginWindUp();
        // When the foe may attack at once, the first wind-up and its warning both take
        // hitflyWarningTime. Later cuts keep their own times.
        var (time, warning) = canAtkNow && _currentCount == 0 ? (hitflyWarningTime, hitflyWarningTime) : TimesOf(_currentCount);
        Clock.Start(Play(config.prepareNames[_currentCount], time));
        _range = config.ranges[_currentCount];
        // The cut reaches _range towards the hero's side. With the foe at 3, the hero at 10 and a
        // range of 4, it ends at 7. At equal x it goes left.
        targetPos = enemy.footCenter + new Vector2(Shots.TargetFoot.X > enemy.footCenter.X ? _range : -_range, 0);
        warningObject.targetVec = targetPos;
        warningObject.showWarning(warning, _range);
        enemy.resetDirection(targetPos);
    }

    public override void runAtkAction()
    {
        BeginStrike();
        // Cuts before the last take at most atkTime: a clock of 0.9 seconds with an atkTime of 0.4
        // is cut to 0.4, while one of 0.3 stays. The last cut keeps its full length.
        if (!attackCountOver)
            Clock.Start(Math.Min(config.atkTime, Clock.Length));
    }

    public override void playAttackAnime()
    {
        Clock.Start(enemy.playAnime(AtkName, false));
        if (AtkName == HeavyCut)
            ShowHeavyCut("eft_skill_71", "skill3", SortingLayer.UnitEffect);
    }

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        if (AtkName == HeavyCut)
        {
            ShowHeavyCut("eft_impact_13", "impact1", SortingLayer.GroundEffect);
            INodeAction.runDeadWeakShakeAction(enemy.battleNode);
        }

        if (attackCountOver)
            createBullet();
    }

    /// <summary>
    /// Uses the reach of the current cut, so the hit agrees with the warning shown in its wind-up.
    /// </summary>
    public override bool FoeAttackAtkObject_TriggerAttackEvent() =>
        StrikeIf(target => enemy.inAttackRange(target, _range, config.rangeType));

    /// <summary>Plays the animation whose events move the foe to its place.</summary>
    /// <returns>Seconds that it takes.</returns>
    protected abstract float TakePlace();

    /// <summary>
    /// Reads the lists directly, so they need an entry for each cut unless an override picks the
    /// entries in another way.
    /// </summary>
    protected virtual (float WindUp, float Warning) TimesOf(int cut) => (config.prepareTimes[cut], config.warningTimes[cut]);

    private IEnumerable<AttackStep> Opening()
    {
        enemy.timeScaleRate = 1;
        yield return TakePlace();
        enemy.resetDirection();
        // Set only after the move, so that the first wind-up measures its reach from the new
        // place.
        status = FoeAttackStatus.Prepare;
    }

    /// <summary>
    /// A range of 9 shows the effect at its drawn size. A range of 4.5 would give 0.5, which is
    /// raised to 0.7.
    /// </summary>
    private void ShowHeavyCut(string figure, string anime, string layer) => FoeEffects.PlayOnce(
        figure, anime, enemy, enemy.battleScene.effectNode, enemy.footCenter, layer,
        Math.Max(_range / DrawnWidth, SmallestScale));

    private void createBullet()
    {
        // No shot comes without a bullet in the settings, or when the random number is above the
        // probability.
        if (config.bulletConfig is not { } con || config.probability < FloatConvert.toCCRandom01(1))
            return;

        var foot = enemy.footCenter;
        // The shot sits halfway along the cut, and its offset leads back to the foe. From 2 to 6
        // the middle is 4 and the offset -2.
        var middle = (foot + targetPos) / 2;
        Shots.Put(con, middle, cut => cut.offset = foot - middle)?.fixAngle(middle.X > foot.X ? MathF.PI : 0);
    }
}
