/*
 * Follows a school to its skills and a skill to its upgrade, bullet and icon, then finds the class
 * of each skill row. Weapon and gear skills share one loop because their classes are named by the
 * same rule. The checks for unlisted rows and unused classes come after it, since the latter rest
 * on the names that the loop has resolved.
 */
using Game.Battle;

namespace Bake.Checks;

/// <summary>The four schools and their skills.</summary>
internal sealed class WeaponRules : ContentRules
{
    protected override void Check()
    {
        Link("weapon.config.*.skill.*", "weapon.skill");
        Link("weapon.skill.*.upgradeId", "weapon.skillUpgrade");
        Link("weapon.skill.*.bulletId", "bullet.config");
        NeedPictures("weapon.skill.*.iconId", "ui://EquipmentSkillUI1/equipmentSkill");
        Need("weapon.config.*.attackRate", "weapon.config.*.maxLevel", "weapon.skill.*.triggerNum");

        foreach (var (id, skill) in Tables.Rows("weapon.skill").Concat(Tables.Rows("equipment.skill")))
        {
            // Order of choice: className, then classId, then the row's id. Row 12 with classId 5
            // uses EquipmentSkill5, without it EquipmentSkill12.
            var byId = $"EquipmentSkill{skill["classId"]?.AsWhole().ToString() ?? id}";
            Class<SkillInterval>(skill["className"]?.AsText() ?? byId, skill);
        }

        Listed("weapon.skill", "weapon.config.*.skill.*", "equipment.config.*.skill.*");
        Listed("equipment.skill", "equipment.config.*.skill.*");
        AllReached<EquipmentSkill>();
        AllReached<EquipmentSkillAbility>(
            startedByCode: [typeof(EquipmentSkillAbility25010), typeof(EquipmentSkillAbility25011)],
            except:
            [
                typeof(EquipmentSkillAbility25007), typeof(EquipmentSkillAbility440401),
                typeof(EquipmentSkillAbilityAttackRateByDuration), typeof(EquipmentSkillAbilityAttackRateAndCritChanceByDuration),
            ]);
    }
}
