namespace Game.Battle;

/// <summary>Every normal attack may leave the weapon's wounds on the first foe that it hits.</summary>
public class EquipmentAtk310 : EquipmentAtk
{
    public override void heroOnAttackEvent(Foe foe)
    {
        if (!foe.active || FloatConvert.toCCRandom01(1) > atk.config.rate)
            return;

        foe.triggerDots(weaponDots);
        hero.hurtUnitDotByAtkEvent?.Invoke(foe);
    }
}

public sealed class EquipmentAtk311 : EquipmentAtk310;

public sealed class EquipmentAtk312 : EquipmentAtk310;

public sealed class EquipmentAtk313 : EquipmentAtk310;
