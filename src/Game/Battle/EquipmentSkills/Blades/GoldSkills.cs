namespace Game.Battle;

/// <summary>Throws gold straight ahead.</summary>
public sealed class EquipmentSkill34013 : EquipmentSkillByShot
{
    protected override BulletInstanceData Shot()
    {
        var animation = GoldPrice.Pay(this);
        var shot = ShotFrom(hero.footCenter, RadianOf(Facing));
        shot.ani = animation;
        return shot;
    }
}

/// <summary>Drops gold on the foe in front.</summary>
public sealed class EquipmentSkill34014() : EquipmentSkillByShot(delay: 0.5f)
{
    protected override BulletInstanceData Shot()
    {
        var animation = GoldPrice.Pay(this);
        var foe = hero.findFrontTargetByFaceDirection(HiddenToo);
        var shot = ShotAt(foe?.groundCenter ?? hero.groundCenter);
        (shot.ani, shot.targetUnit) = (animation, foe);
        return shot;
    }
}

/// <summary>A rain of gold on the foe in front. The player pays once for the whole series.</summary>
public sealed class EquipmentSkill34015 : EquipmentSkillByMore
{
    private string? aniName;

    public override void triggerEffectStart()
    {
        base.triggerEffectStart();
        aniName = GoldPrice.Pay(this);
    }

    public override void triggerEffect()
    {
        var shot = ShotAt(hero.findFrontTargetByFaceDirection(AnyFoe)?.groundCenter ?? hero.groundCenter);
        shot.ani = aniName;
        addBulletByCheckRemove(hero.createBullet(shot));
    }
}

/// <summary>Takes the price of these skills from the player's gold.</summary>
file static class GoldPrice
{
    /// <returns>The bullet's animation; the plain one if the player had no gold to spend.</returns>
    public static string Pay(EquipmentSkill skill)
    {
        var gold =
            Math.Min((double)skill.skillIns.instance.finalMul * skill.skillIns.config.count1, skill.mainData.totalShowGold);
        if (gold <= 0)
            return "skill2";

        skill.mainData.costGold(gold);
        return "skill1";
    }
}
