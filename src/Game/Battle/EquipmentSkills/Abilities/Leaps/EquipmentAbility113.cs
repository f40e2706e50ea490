namespace Game.Battle;

/// <summary>
/// Normal attacks do more damage inside a danger mark. On a foe who is held in place, their damage leaps on to others.
/// </summary>
public class EquipmentAbility113 : EquipmentAbility
{
    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe && InDanger)
            ps.extraRate += ability.finalMul;
    }

    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe && ps.targetUnit is Foe { isLock: true })
            hero.createTSBullet(ps.targetUnit, Config.bulletConfig!, Config.count, ps);
    }
}

public sealed class EquipmentAbility129904 : EquipmentAbility113;

public sealed class EquipmentAbility139904 : EquipmentAbility113;
