namespace Game.Battle;

/// <summary>
/// The hero pays with health, and each payment makes his stick waves stronger until the next wave of foes begins.
/// </summary>
public class EquipmentSkill430401 : EquipmentSkill
{
    private SkeletonAnimation sa = null!;

    /// <summary>The number of payments in this wave of foes.</summary>
    private int _triggerCount;

    public EquipmentSkill430401Status skillStatus { get; private set; }

    public override bool checkNormalOverByDeleteDirty => skillStatus != EquipmentSkill430401Status.Prepare;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        sa = KeepHiddenFigure("eft_skill_100", SortingLayer.GroundEffect, Pay);
    }

    public override void waveStartEvent() => _triggerCount = 0;

    public override void createFgBulletAction(BulletInstanceData ins) =>
        ins.fgDamageRate += skillIns.instance.finalMul * _triggerCount;

    protected override void Begin(ESkillEffectParameters? strike, float scale)
    {
        base.Begin(strike, scale);
        skillStatus = EquipmentSkill430401Status.Prepare;
        PlayOnce(sa, "skill1", hero.footCenter, Facing);
        ShowEmblem();
    }

    private void Pay()
    {
        PayHealth();
        _triggerCount++;
        skillStatus = EquipmentSkill430401Status.Over;
    }
}

public sealed class EquipmentSkill430402 : EquipmentSkill430401;

public sealed class EquipmentSkill430403 : EquipmentSkill430401;

public enum EquipmentSkill430401Status
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
