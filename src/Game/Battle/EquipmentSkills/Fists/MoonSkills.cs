/*
 * Fires the moon fist's bullets; the state of the room's scene decides which of two configured
 * bullets is used and whether the second one's smithing counts. The first two skills ask for that
 * state at each shot. The third asks once per series, when its figure starts to play; the figure's
 * animation event then opens the firing phase, and each triggerEffect sends one bullet.
 */
namespace Game.Battle;

/// <summary>First skill of the moon fist: palms that fly from the hero's hand.</summary>
public sealed class EquipmentSkill140301 : EquipmentSkillByMore
{
    public override void triggerEffect() =>
        hero.createBullet(SceneSwitch.Moon.ShotAt(this, heroNode.getShootPos(hero.parent!)))?.fixAngle(RadianOf(Forward));

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        SceneSwitch.Moon.UpdateAttackRate(this, parameters, damageRate);
}

/// <summary>Second skill of the moon fist: a whirl under the foe in front.</summary>
public sealed class EquipmentSkill140302() : EquipmentSkillByShot(delay: 0.5f)
{
    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        SceneSwitch.Moon.UpdateAttackRate(this, parameters, damageRate);

    protected override BulletInstanceData Shot() =>
        SceneSwitch.Moon.ShotAt(this, hero.findFrontTargetByFaceDirection(AnyFoe)?.groundCenter ?? hero.groundCenter);
}

/// <summary>Third skill of the moon fist: a figure behind the hero sends a bullet to one foe after the other.</summary>
public sealed class EquipmentSkill140303 : EquipmentSkillByMore
{
    /// <summary>
    /// The search skips the units in this list, so a foe who has been aimed at drops out until the
    /// next series clears it.
    /// </summary>
    private readonly IgnoreObject notYetAimedAt = new(ignoreCanBeFind: true, ignoreCanBeAttack: true) { ignoreUnits = [] };
    private SkeletonAnimation _sa = null!;
    private bool _changedBg;

    public override int totalTriggerCount => SkillConfig.count;

    private List<Unit> _foes => notYetAimedAt.ignoreUnits!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _sa = KeepHiddenFigure("eft_skill_122", SortingLayer.Unit, SaAnimationEvent);
        _sa.enableSort = true;
    }

    public override void triggerEffectPrepare()
    {
        _foes.Clear();
        // Kept for the whole series, so that animation, bullet and impact match even if the scene
        // changes between two shots.
        _changedBg = SceneSwitch.Moon.IsOn(this);
        PlayOnce(_sa, _changedBg ? "skill3" : "skill2", hero.groundCenter + new Vector2(-1.5f * Facing, 1.5f), Facing);
    }

    public override void triggerEffect()
    {
        // Null when nobody is left to aim at: the bullet is still fired, but without a target, and
        // nothing is added to the list.
        var foe = hero.findNearestTarget(notYetAimedAt);
        var shot = Towards(SceneSwitch.ShotAt(this, _sa.PointOf("shoot", hero.parent!), _changedBg), foe, _sa.scaleX);
        shot.locus!.Wind();
        if (!_changedBg)
            (shot.lockTime, shot.impactSa, shot.impactAni) = (0, "eft_impact_16", "impact1");
        shot.targetUnit = foe;
        hero.createBullet(shot);
        if (foe != null)
            _foes.Add(foe);
    }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        SceneSwitch.Moon.UpdateAttackRate(this, parameters, damageRate);

    /// <summary>
    /// Moves on only a series that is still preparing, so an event that comes in a later phase does
    /// not set the status back to Effect.
    /// </summary>
    private void SaAnimationEvent()
    {
        if (skillStatus == EquipmentSkillByMoreStatus.Prepare)
            skillStatus = EquipmentSkillByMoreStatus.Effect;
    }
}
