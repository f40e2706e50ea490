/*
 * Repeats volleys without a wind-up: each strike shows its marks, and its trigger throws the
 * plates and hides them. runStayOverAction starts another volley while the count allows it and no
 * plate is back. The first plate to return ends the series through Update, and the base class then
 * handles the catching. Marks and plates take their direction from RadianOf by the same index, so
 * they must stay in step.
 */
namespace Game.Battle;

/// <summary>The juggler throws volleys of plates along marked ways. They bounce off the walls and come back to her.</summary>
public sealed class Foe34Attack5 : Foe34BaseThrow
{
    /// <summary>
    /// One mark for each plate of a volley, made on first use and reused by later volleys. Update
    /// has to advance them.
    /// </summary>
    private readonly List<UnitWarningObject> warningObjects = [];

    public new Foe34Attack5Config config => (Foe34Attack5Config)base.config;

    protected override bool CatchesEach => true;

    public override void Update(float dt)
    {
        base.Update(dt);
        foreach (var mark in warningObjects)
            mark.update(dt);
        if (status == FoeAttackStatus.Stay && Back > 0) // a plate that is back ends the series, in the middle of a volley, too
            status = FoeAttackStatus.StayOver;
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            warningObjects.ForEach(static mark => mark.stop());
        // Emptied in either case, so the next run makes new marks.
        warningObjects.Clear();
        base.WillExit(next, disposed);
    }

    /// <summary>
    /// Goes straight to the strike, since the marks are shown during it.
    /// </summary>
    public override void runPrepareAction() => status = FoeAttackStatus.Stay;

    public override void runAtkAction()
    {
        base.runAtkAction();
        // Set after the base call, so that interval decides how long this strike runs.
        Clock.Start(config.interval);
        runWarningAction();
    }

    public override void runWarningAction()
    {
        for (var index = 0; index < config.bulletConfig.Count; index++)
        {
            // Indexes rise by one, so a missing mark is always the next to add.
            if (index == warningObjects.Count)
            {
                warningObjects.Add(new UnitWarningObject { unit = enemy });
                warningObjects[index].start();
                warningObjects[index].rangeType = config.rangeType;
            }

            warningObjects[index].targetVec = enemy.footCenter + FloatConvert.toV2(RadianOf(index)) * attackRange;
            warningObjects[index].showWarning(Capped(config.warningTime), attackRange);
        }
    }

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        HideMarks();
    }

    public override void runStayOverAction()
    {
        if (!attackCountOver && Back == 0)
        {
            status = FoeAttackStatus.Stay;
            return;
        }

        // Update can end a volley before its trigger, with marks still showing.
        HideMarks();
        base.runStayOverAction();
    }

    protected override void TakePlace() => TakeOuterPlace();

    protected override void createBullet(BulletConfig con, int index) => Throw(
        con, new LocusData { speed = con.speed, radian = RadianOf(index) },
        plate => (plate.damageType, plate.count) = (DamageType.Multiple, con.count));

    private void HideMarks() => warningObjects.ForEach(static mark => mark.hideWarning());

    private float RadianOf(int index)
    {
        // Angles are set for a target on the right and mirrored for the left: 30 degrees becomes
        // 180 - 30 = 150, and -30 becomes -180 + 30 = -150. Up stays up.
        var radian = FloatConvert.toRadian(config.angle[index]);
        return TargetIsRight ? radian : (radian > 0 ? MathF.PI : -MathF.PI) - radian;
    }
}
