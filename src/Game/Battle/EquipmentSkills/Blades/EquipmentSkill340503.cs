/*
 * Runs a timed series of rocks as a state machine. Begin enters Prepare and shows an omen at the
 * top of the movement area; update then starts the shower in Effect, where each elapsed phase of
 * Clock calls Shoot. Stay replaces Effect while no foe is found, and the last rock or the
 * battle-stop event leads to Over.
 */
namespace Game.Battle;

/// <summary>Third skill of the rock blade: a shower of rocks on the nearest foe. While there is no foe, the rocks wait.</summary>
public sealed class EquipmentSkill340503 : EquipmentSkill
{
    /// <summary>
    /// Decided once in Begin, so omen, pace, number and kind of rocks agree even if the scene
    /// changes during the shower.
    /// </summary>
    private bool _changedBg;
    private int _currentTriggerCount;

    public EquipmentSkill340503Status skillStatus { get; private set; }

    public override bool checkNormalOverByDeleteDirty => skillStatus != EquipmentSkill340503Status.Effect && _bullets.Count == 0;

    private PhaseClock Clock { get; } = new();

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(battleObject, it => it.battleStopAnimeEvent += battleStopAnimeEvent);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (skillStatus == EquipmentSkill340503Status.Prepare)
            BeginShower();
        else if (skillStatus == EquipmentSkill340503Status.Stay
            || (skillStatus == EquipmentSkill340503Status.Effect && Clock.Passed(dt)))
            Shoot();
    }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        SceneSwitch.Rocks.UpdateAttackRate(this, parameters, damageRate);

    public override void stop(bool dispose)
    {
        textObject.removeText(tag);
        base.stop(dispose);
    }

    protected override void Begin(ESkillEffectParameters? strike, float scale)
    {
        base.Begin(strike, scale);
        // A new start during Prepare keeps the pending shower; one during Effect or Stay restarts
        // it.
        if (skillStatus == EquipmentSkill340503Status.Prepare)
            return;

        skillStatus = EquipmentSkill340503Status.Prepare;
        _changedBg = SceneSwitch.Rocks.IsOn(this);
        var field = battleObject.edge.moveRect;
        var sky = hero.footCenter with { Y = field.Y + field.Height };
        if (hero.AddEffect("eft_skill_121", SortingLayer.Unit, sky) is not { } omen)
            return;

        omen.enableSort = true;
        omen.runRemoveActionByAnimationAsINode(_changedBg ? "skill3-2" : "skill3-1");
    }

    /// <summary>
    /// The clock starts with the whole interval elapsed, so the first rock is due at once. With the
    /// changed scene only interval1 counts as elapsed: an interval of 1 and an interval1 of 0.4
    /// leave a wait of 0.6.
    /// </summary>
    private void BeginShower()
    {
        skillStatus = EquipmentSkill340503Status.Effect;
        ShowSkill();
        _currentTriggerCount = 0;
        (Clock.Elapsed, Clock.Length) = (_changedBg ? SkillConfig.interval1 : SkillConfig.interval, SkillConfig.interval);
    }

    private void Shoot()
    {
        Clock.Elapsed = 0;
        // A missing foe uses up no rock, and Stay ignores the clock, so update retries on each
        // call.
        if (hero.findNearestTarget() is not { } foe)
        {
            skillStatus = EquipmentSkill340503Status.Stay;
            return;
        }

        hero.createBullet(SceneSwitch.ShotAt(this, foe.groundCenter, _changedBg));
        skillStatus = EquipmentSkill340503Status.Effect;
        // Counted after firing: a count of 3 ends with the third rock, and a count of 0 still
        // drops one.
        if (++_currentTriggerCount < (_changedBg ? SkillConfig.count1 : SkillConfig.count))
            return;

        skillStatus = EquipmentSkill340503Status.Over;
        TellOver();
    }

    private void battleStopAnimeEvent()
    {
        if (skillStatus is EquipmentSkill340503Status.Effect or EquipmentSkill340503Status.Stay)
            skillStatus = EquipmentSkill340503Status.Over;
    }
}

public enum EquipmentSkill340503Status
{
    None = 0,
    Prepare = 1,
    Effect = 2,

    /// <summary>Waits for a foe.</summary>
    Stay = 3,

    Over = 4,
}
