/*
 * Lays out one guide line for each configured angle, then repeats wind-up, cut and rest until the
 * attack count is used up. Each wind-up draws a set of angles and puts a filling mark for each
 * into blades. The attack trigger turns these marks into flying bullets and empties the list.
 * Leaving the state stops the guides and the marks that no bullet has taken over.
 */
namespace Game.Battle;

/// <summary>
/// Faint lines show all the ways that the escort chief's wind blades can take. Before each cut one or two lines fill, and the
/// blades fly there.
/// </summary>
public sealed class Foe26Attack9 : FoeBombAttack
{
    private const float GuideAlpha = 0.5f;

    /// <summary>Sets of angles that haven't been drawn yet. The list is kept from attack to attack.</summary>
    private readonly List<float[]> _angle = [];
    private readonly List<UnitWarningObject> warningObjList = [];
    private readonly List<(float Radian, UnitWarningObject Mark)> blades = [];

    public new Foe26Attack9Config config => (Foe26Attack9Config)base.config;

    public override void prepare()
    {
        enemy.resetDirection();
        foreach (var angle in config.angle)
        {
            // The endless warning time keeps the guide from filling up; it lasts until
            // RemoveGuides stops it.
            var guide = Mark(RadianOf(angle), float.MaxValue);
            guide.bgSprite?.alpha = GuideAlpha;
            guide.barSprite?.alpha = 0;
            warningObjList.Add(guide);
        }

        base.prepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // These marks are created here and not by the base class, so their filling has to be
        // driven from here.
        foreach (var blade in blades)
            blade.Mark.update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        RemoveGuides();
        blades.ForEach(static blade => blade.Mark.stop());
        blades.Clear();
        base.WillExit(next, disposed);
    }

    /// <summary>
    /// Even counts use the animations with 3, odd counts those with 2, so the cuts alternate.
    /// </summary>
    public override void runPrepareAction()
    {
        (enemy.atkpreAniName, enemy.atkAniName) = _currentCount % 2 == 1 ? ("atkpre2", "atk2") : ("atkpre3", "atk3");
        BeginFirmWindUp();
        WindUp(config.prepareTimes.Cycled(_currentCount));
        runWarningAction();
    }

    public override void runWarningAction()
    {
        // Drawn sets leave the list, so it is refilled only when all have been used. Three angles
        // with single and double blades allowed give 3 + 3 = 6 sets.
        if (_angle.Count == 0)
            _angle.AddRange(config.AngleSets());
        var curAngle = _angle.getRandomOneByRemove()!;
        // Without a positive warning time no blade is added, and the trigger then has nothing to
        // send.
        if (config.warningTimes.Cycled(_currentCount) is > 0 and var seconds)
            blades.AddRange(curAngle.Select(RadianOf).Select(radian => (radian, Mark(radian, Capped(seconds)))));
        if (attackCountOver)
            RemoveGuides();
    }

    public override void eventAtkTrigger()
    {
        var con = config.bulletConfig!;
        foreach (var (radian, mark) in blades)
        {
            // The flight time follows from the distance: a range of 12 at speed 6 gives 2 seconds.
            var way = new LocusData
            {
                speed = con.speed, moveTime = attackRange / con.speed, startRadian = radian, ignoreEdgeCollid = true,
            };
            // The blade takes over its mark. If no bullet came about, nobody else would stop the
            // mark.
            if (Shots.Fly(con, enemy.footCenter, way, blade => blade.warningObj = mark) == null)
                mark.stop();
        }

        // Cleared without stopping the marks, since they now belong to the bullets.
        blades.Clear();
    }

    public override void runStayOverAction() => Perform(Rest());

    private IEnumerable<AttackStep> Rest()
    {
        enemy.playHoldAnime();
        yield return config.stayTime;
        status = attackCountOver ? FoeAttackStatus.Over : FoeAttackStatus.Prepare;
    }

    /// <summary>
    /// Facing left adds a half turn, so 30 degrees becomes 210.
    /// </summary>
    private float RadianOf(float angle) => FloatConvert.toRadian(enemy.isFaceRight ? angle : 180 + angle);

    private UnitWarningObject Mark(float radian, float seconds)
    {
        var mark = new UnitWarningObject { unit = enemy };
        mark.start();
        mark.rangeType = FoeRangeType.rect;
        mark.targetVec = enemy.footCenter + FloatConvert.toV2(radian) * attackRange;
        mark.showWarning(seconds, attackRange);
        return mark;
    }

    private void RemoveGuides()
    {
        warningObjList.ForEach(static guide => guide.stop());
        warningObjList.Clear();
    }
}
