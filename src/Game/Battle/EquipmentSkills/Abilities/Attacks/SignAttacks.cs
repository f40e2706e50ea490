namespace Game.Battle;

/// <summary>Every normal hit leaves signs on the foe, plus one for each sign on the hero himself.</summary>
public class EquipmentAtk200 : EquipmentAtk
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps is not { normal: true, normalSource: true, targetUnit: { group: UnitGroup.Foe, active: true } foe })
            return;

        var own = hero.heroSignObj?.count ?? 0;
        hero.addSignToUnit(foe, atk.config.count + own, SignSource.Atk, animeLevel: own == 0 ? 0 : 1);
    }
}

public sealed class EquipmentAtk201 : EquipmentAtk200;

public sealed class EquipmentAtk202 : EquipmentAtk200;

public sealed class EquipmentAtk203 : EquipmentAtk200;

public sealed class EquipmentAtk204 : EquipmentAtk200;

public sealed class EquipmentAtk205 : EquipmentAtk200;

public sealed class EquipmentAtk206 : EquipmentAtk200;

public sealed class EquipmentAtk207 : EquipmentAtk200;
