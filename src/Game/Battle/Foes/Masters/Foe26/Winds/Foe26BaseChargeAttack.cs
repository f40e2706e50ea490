/*
 * Drives a charge along a single angle, _targetRadian: each movement update turns it into
 * velocity, and each contact with a wall may replace it. The marked ground lasts from DidEnter,
 * the melee bullet from the first trigger event, and both end in EndDanger. atkMoveStart and
 * atkMoveStop bracket the time when the foe is out of reach. Whirl is there for the steps of
 * derived attacks.
 */
namespace Game.Battle;

/// <summary>
/// The escort chief whirls across the field and bounces off its walls. Normal attacks can't reach him. Animation events start and
/// stop him.
/// </summary>
public abstract class Foe26BaseChargeAttack : Foe26BaseWindAttack
{
    private FoeBounce bounce = null!;
    private MeleeBullet? _meleeBullet;
    private WarningAreaObject? areaObj;

    public override bool needAttackObject => true;

    public override bool needMoveObject => true;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    protected float _targetRadian { get; set; }

    /// <summary>Damage rate of the foe's own sabres.</summary>
    protected virtual double SabreRate => 1;

    public override void DidEnter(State? previous)
    {
        // Made before the base call, because that call already sets the attack's steps going
        // through Perform.
        bounce = new FoeBounce(enemy);
        base.DidEnter(previous);
        areaObj = battleObject.addWarningArea(enemy, FoeRangeType.circle, DangerWidth, UnitWarningFollowType.Unit, Vector2.Zero);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        bounce.Update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Needed here as well as in atkMoveStop, since the state can be left in the middle of a
        // charge.
        EndDanger();
        base.WillExit(next, disposed);
    }

    /// <summary>
    /// The whirl's animation loops, so this event can come again. An existing bullet is kept until
    /// EndDanger clears the field.
    /// </summary>
    public override void eventAtkTrigger() =>
        _meleeBullet ??= createMeleeBullet(0, DamageType.Multiple, isNormal: false, SabreRate);

    public override void beginContactWithEdge(Contact2D contact)
    {
        base.beginContactWithEdge(contact);
        // When the bounce yields no new angle, the foe keeps his course.
        _targetRadian = bounce.Off(contact, _targetRadian) ?? _targetRadian;
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(config.speed, _targetRadian);

    public override void atkMoveStart()
    {
        BeOutOfReach(true);
        enemy.hideUIByState = true;
        base.atkMoveStart();
    }

    public override void atkMoveStop()
    {
        base.atkMoveStop();
        BeOutOfReach(false);
        enemy.hideUIByState = false;
        EndDanger();
    }

    protected void Whirl()
    {
        enemy.timeScaleRate = 1;
        GameSoundManager.playSFX("SkillWhirl", 1);
        enemy.playAttackAnime(config, loop: true);
    }

    /// <summary>
    /// Can run twice for one charge, from atkMoveStop and then from WillExit. Both fields become
    /// null, so the second run does nothing.
    /// </summary>
    private void EndDanger()
    {
        if (_meleeBullet is { active: true })
            _meleeBullet.deleteDirty();
        if (areaObj != null)
            enemy.battleObject?.removeWarningArea(areaObj);
        (_meleeBullet, areaObj) = (null, null);
    }
}
