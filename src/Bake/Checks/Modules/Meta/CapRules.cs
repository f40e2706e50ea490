/*
 * Links the ids in item, suit and costume rows to the tables they name, then resolves class names
 * against their base types. The last block looks the other way, for rows that no item lists and
 * classes that no row uses. AllReached takes no path, so it rests on the Classes calls before it.
 */
using Game.Battle;

namespace Bake.Checks;

/// <summary>Caps of items and costumes, what smithing brings, and sets.</summary>
internal sealed class CapRules : ContentRules
{
    protected override void Check()
    {
        Link("equipment.config.*.cap.*", "equipment.cap");
        Link("equipment.cap.*.up", "equipment.capUp");
        Link("equipmentSuit.config.*.equipment.*", "equipment.config");
        Link("equipmentSuit.skill.*.bulletId", "bullet.config");
        Link("vanity.config.*.cap.*", "vanity.cap");
        Need("equipment.smithAbility.*.limitRate", "vanity.config.*.halfCostRate");

        Classes<EquipmentCap>("equipment.cap.*.className");
        Classes<EquipmentSmithAbility>("equipment.smithAbility.*.className");
        Classes<EquipmentSmithSkill>("equipment.smithSkill.*.className");
        Classes<EquipmentSuitSkill>("equipmentSuit.skill.*.className");
        Classes<VanityCap>("vanity.cap.*.className");

        Listed("equipment.cap", "equipment.config.*.cap.*");
        // A suit finds its skill by its own key, so '?' takes the row keys where the caps take
        // values.
        Listed("equipmentSuit.skill", "equipmentSuit.config.?");
        Listed("vanity.cap", "vanity.config.*.cap.*");
        AllReached<EquipmentCap>(except: [typeof(EquipmentCap1)]);
        AllReached<EquipmentSmithAbility>(except: [typeof(EquipmentSmithAbilityNone)]);
        AllReached<EquipmentSmithSkill>(except: [typeof(EquipmentSmithSkillNone)]);
        AllReached<EquipmentSuitSkill>();
        AllReached<VanityCap>();
    }
}
