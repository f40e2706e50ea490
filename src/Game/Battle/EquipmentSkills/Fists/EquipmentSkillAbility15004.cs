namespace Game.Battle;

/// <summary>The hero's next normal attacks do more damage and leap on to other foes. Until then he wears another skin.</summary>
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
        // An ability that stops before its animation's beat never counted itself in, so it must not count itself out.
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

/// <summary>The hero's other skin, which these abilities share: it stays until the last of them has stopped.</summary>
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

    /// <returns>Whether the last ability has stopped.</returns>
    public bool removeCount(bool dispose)
    {
        if (--count > 0)
            return false;

        ((Hero)unit).removeSkin(skinIns, dispose);
        skinIns = null;
        return true;
    }
}
