namespace Game.Battle;

/// <summary>
/// The stance needs a charge of two layers and ends with the wave. During it, normal hits may send out a flying stick.
/// </summary>
public sealed class EquipmentAbility440104() : EquipmentAbilityByCharge("eft_skill_115", leastLayer: 2, crouchSpeed: 1.33f)
{
    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (isJinGang && ps.IsNormalAttackOnFoe && getCCRandom01() < Config.rate)
            createStickBulletByTarget(Config.bulletConfig!, ps.targetUnit!);
    }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        parameters.attackRate = ability.actualAttackRate;

    public override void BattleObject_waveStartEvent() => EndStance();

    public override void BattleObject_waveOverEvent() => EndStance();
}
