namespace Game.Battle;

/// <summary>Sends a ring of shots outwards from the hero, the first one to the right.</summary>
public abstract class EquipmentAbilityByRing : EquipmentAbility
{
    private const float Radius = 2;

    /// <param name="hurtType">An additional mark for the hits.</param>
    protected void FireRing(LocusConfig way, UnitHurtType? hurtType = null)
    {
        for (var i = 0; i < Config.count; i++)
        {
            var radian = MathF.Tau * i / Config.count;
            var (sin, cos) = MathF.SinCos(radian);
            var shot = createBulletInstance(Config.bulletConfig!, hero.bodyCenter + Radius * new Vector2(cos, sin));
            shot.locus = new LocusData(way, hero) { startRadian = radian };
            if (hurtType is { } type)
                shot.addHurtType(type);
            hero.createBullet(shot);
        }

        triggerEffectDisplay();
    }

    /// <summary>Fires a ring that flies as its bullet's data row says and counts as a stick skill.</summary>
    protected void FireSticks() => FireRing(Config.bulletConfig!.locus!, UnitHurtType.StickSkill);
}

/// <summary>A chance of a ring of shots when foes are thrown into the air.</summary>
public sealed class EquipmentAbility401 : EquipmentAbilityByRing
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        if (Chance(Config.rate))
            FireSticks();
    }
}

/// <summary>A ring of shots whenever the hero is hit.</summary>
public sealed class EquipmentAbility402 : EquipmentAbilityByRing
{
    public override void hurtEvent(UnitHurtParameters ps) => FireSticks();
}

/// <summary>A chance of a ring of homing shots when the hero is hit.</summary>
public sealed class EquipmentAbility406 : EquipmentAbilityByRing
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        if (Chance(Config.rate))
            FireRing(StickHoming);
    }
}
