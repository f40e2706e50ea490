namespace Game.Battle;

/// <summary>The hero's next plain blows do more damage and leap on to other foes. Meanwhile he has another look.</summary>
public class EquipmentSkillAbility15004 : EquipmentSkillAbility120601
{
    private SkeletonAnimation sa = null!;
    private bool countedUp;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        sa = KeepHiddenFigure("eft_skill_112", SortingLayer.UnitEffect, CountUp);
        PlayOnce(sa, "skill1", hero.footCenter);
    }

    public override void enableUpdate(float dt) => sa.xy = hero.footCenter;

    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (StruckFoe(ps) is { } foe)
            hero.createTSBullet(foe, SkillConfig.bulletConfig!, SkillConfig.count, ps);
        base.hurtFinalStopEvent(ps);
    }

    public override void stop(bool dispose)
    {
        // One that stops before its beat has no share in the look, and must not take it from the others.
        if (countedUp && hero.equipmentSkillAbility15004Object?.removeCount(dispose) == true)
            hero.equipmentSkillAbility15004Object = null;
        countedUp = false;
        base.stop(dispose);
    }

    private void CountUp()
    {
        if (countedUp)
            return;

        countedUp = true;
        (hero.equipmentSkillAbility15004Object ??= new EquipmentSkillAbility15004Object { unit = hero }).addCount();
    }
}

public sealed class EquipmentSkillAbility15005 : EquipmentSkillAbility15004;

public sealed class EquipmentSkillAbility15006 : EquipmentSkillAbility15004;

/// <summary>The look that these abilities share: it stays until the last of them has stopped.</summary>
public sealed class EquipmentSkillAbility15004Object : UnitObject
{
    private const int Skin = 900001;

    private SkinIns? skinIns;

    public int count { get; private set; }

    public void addCount()
    {
        if (count++ == 0)
            skinIns = ((Hero)unit).addSkin(SkinDataHandler.Instance.configRoot.getConfig(Skin), -1, SkinPriority.Equipment);
    }

    /// <returns>Whether that was the last one.</returns>
    public bool removeCount(bool dispose)
    {
        if (--count > 0)
            return false;

        ((Hero)unit).removeSkin(skinIns, dispose);
        skinIns = null;
        return true;
    }
}
