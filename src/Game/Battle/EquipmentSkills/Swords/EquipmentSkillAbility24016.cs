/*
 * Starting the ability only plays the circle's animation; the volley waits for that animation's
 * beat, which calls BeginVolley. From then on enableUpdate fires one bullet every twelfth of a
 * second until the trigger count is reached. The ability is over when the circle is hidden again,
 * the volley has ended and no tracked bullet still waits on a bone.
 */
namespace Game.Battle;

/// <summary>The hero pays with health, and a volley rises from a circle at his feet.</summary>
public class EquipmentSkillAbility24016 : EquipmentSkillAbility
{
    private static readonly string[] Bones = ["shoot1", "shoot2", "shoot3", "shoot4"];

    private readonly PhaseClock clock = new() { Length = 1f / 12 };

    /// <summary>The bullets that still wait on a bone of the circle. The circle must stay until they have left.</summary>
    private readonly List<BiXieBullet1> _bullets = [];

    private SkeletonAnimation sa = null!;
    private int _index;

    public EquipmentSkillAbility24016Status skillStatus { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        sa = KeepHiddenFigure("eft_skill_100", SortingLayer.GroundEffect, BeginVolley);
        PlayOnce(sa, "skill1", hero.footCenter, Facing);
    }

    public override void enableUpdate(float dt)
    {
        // The status is tested first, so the clock does not run before the beat.
        if (skillStatus == EquipmentSkillAbility24016Status.Stay && clock.Passed(dt))
            Shoot();
        _bullets.RemoveAll(static bullet => !bullet.activeSelf || bullet.status >= PreparedBulletStatus.Move);
        normalOver = !sa.visible && skillStatus == EquipmentSkillAbility24016Status.Over && _bullets.Count == 0;
    }

    /// <summary>
    /// Runs on each beat event of the animation, so a second beat would restart the count and pay
    /// health again.
    /// </summary>
    private void BeginVolley()
    {
        (skillStatus, _index, clock.Elapsed) = (EquipmentSkillAbility24016Status.Stay, 0, 0);
        PayHealth();
    }

    private void Shoot()
    {
        clock.Elapsed = 0;
        // The bones are used in turn: with index 5, 5 % 4 = 1 gives "shoot2".
        var bone = Bones[_index % Bones.Length];
        var foe = hero.findNearestTarget(HiddenToo);
        var shot = ShotTowards(sa.PointOf(bone, hero.parent!), foe, sa.scaleX);
        (shot.impactSa, shot.impactAni, shot.sa, shot.key, shot.targetUnit) = ("eft_impact_15", "impact1", sa, bone, foe);
        // Only this bullet type holds back the end of the ability; others are not tracked.
        if (unitMgr.createHeroBullet(shot) is BiXieBullet1 waiting)
            _bullets.Add(waiting);
        if (++_index >= skillIns.triggerCount)
            skillStatus = EquipmentSkillAbility24016Status.Over;
    }
}

public sealed class EquipmentSkillAbility24017 : EquipmentSkillAbility24016;

public sealed class EquipmentSkill24016 : EquipmentSkillStarting<EquipmentSkillAbility24016>;

public sealed class EquipmentSkill24017 : EquipmentSkillStarting<EquipmentSkillAbility24017>;

public enum EquipmentSkillAbility24016Status
{
    None = 0,
    Stay = 2,
    Over = 3,
}
