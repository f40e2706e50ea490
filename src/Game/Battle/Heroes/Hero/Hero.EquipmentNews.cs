/*
 * Connects a worn item's events to the hero, so that an upgrade or unlock takes effect without
 * taking the item off. ListenTo subscribes the handlers under the item's own key, and
 * StopListeningTo drops that key again. Changes to numbers end in reloadEquipmentProperty, unlocks
 * start new skills through the trigger methods, and upgrades of skills, abilities, caps and atks
 * are passed to skillManager. The handlers that start or remove skills need piece.ins to be set.
 */
namespace Game.Battle;

/// <summary>Applies the player's changes to an item at once while the hero is wearing it.</summary>
public partial class Hero
{
    private readonly Scope equipmentNews = new();

    private void ListenTo(EquipmentInstance piece)
    {
        var scope = equipmentNews.Fresh(piece);
        scope.Listen(piece, it =>
        {
            it.upgradeLevelEvent += reloadEquipmentProperty;
            it.upgradeQualityEvent += reloadEquipmentProperty;
        });
        // A hero that is not normal follows level and quality alone: his properties stay current,
        // but unlocks and smith changes start or stop no skills on him.
        if (!isNormal)
            return;

        scope.Listen(piece, it =>
        {
            it.upgradeSmithEvent += reloadEquipmentProperty;
            it.unlockSkillAction += equipment_unlockSkillAction;
            it.upgradeSkillAction += equipment_upgradeSkillAction;
            it.unlockAbilityAction += equipment_unlockAbilityAction;
            it.upgradeAbilityAction += equipment_upgradeAbilityAction;
            it.upgradeCapAction += equipment_upgradeCapAction;
            it.unlockAtkAction += equipment_unlockAtkAction;
            it.upgradeAtkAction += equipment_upgradeAtkAction;
        });
        scope.Listen(piece.weapon, it => it.upgradeLevelAction += equipment_weapon_upgradeLevelAction);
        scope.Listen(piece.smith, it =>
        {
            it.addSkillAction += equipment_smith_addSkillAction;
            it.removeSkillAction += equipment_smith_removeSkillAction;
            it.addAbilityAction += equipment_smith_addAbilityAction;
            it.removeAbilityAction += equipment_smith_removeAbilityAction;
            // Goes straight to the property reload, unlike adding or removing an affix, which
            // starts or removes a skill.
            it.changeAbilityAction += reloadEquipmentProperty;
            it.changeAbilityRateAction += equipment_smith_changeAbilityRateAction;
        });
    }

    private void StopListeningTo(EquipmentInstance piece) => equipmentNews.Drop(piece);

    private void equipment_unlockSkillAction(EquipmentInstance piece, List<EquipmentSkillInstance> opened)
    {
        // The opened list is not needed: triggerWeaponSkill goes through the item's skills and
        // passes over those that are locked or whose tag is already recorded, which leaves the
        // newly opened ones.
        triggerWeaponSkill(piece.ins!);
        mainData.saveEquipment();
    }

    private void equipment_upgradeSkillAction(EquipmentInstance piece, EquipmentSkillInstance skill) =>
        skillManager.upgradeSkillAction(skill);

    private void equipment_unlockAbilityAction(EquipmentInstance piece, EquipmentAbilityInstance ability) =>
        triggerEquipmentAbility(piece.ins!, ability);

    private void equipment_upgradeAbilityAction(EquipmentInstance piece, EquipmentAbilityInstance ability) =>
        skillManager.upgradeAbilityAction(ability);

    private void equipment_upgradeCapAction(EquipmentInstance piece, EquipmentCapInstance cap) =>
        skillManager.upgradeCapAction(cap);

    private void equipment_unlockAtkAction(EquipmentInstance piece, EquipmentAtkInstance atk) =>
        triggerEquipmentAtk(piece.ins!, atk);

    private void equipment_upgradeAtkAction(EquipmentInstance piece, EquipmentAtkInstance atk) =>
        skillManager.upgradeAtkAction(atk);

    private void equipment_weapon_upgradeLevelAction(WeaponData mastery)
    {
        // The mastery may belong to another weapon than the one in hand, so it is applied only on
        // a match. Without a current weapon the left side is null and a real mastery matches
        // nothing.
        if (curWeaponData?.weapon == mastery)
            AddMastery(curWeaponData);
    }

    private void equipment_smith_addSkillAction(EquipmentInstance piece, EquipmentSmithSkillInstance skill) =>
        triggerEquipmentSmithSkill(piece.ins!, skill);

    private void equipment_smith_removeSkillAction(EquipmentInstance piece, EquipmentSmithSkillInstance skill) =>
        removeEquipmentSmithSkill(piece.ins!, skill);

    private void equipment_smith_addAbilityAction(
        EquipmentInstance piece, EquipmentSmithLevelInstance place, EquipmentSmithAbilityInstance affix) =>
        triggerEquipmentSmithAbility(piece.ins!, place, affix);

    private void equipment_smith_removeAbilityAction(
        EquipmentInstance piece, EquipmentSmithLevelInstance place, EquipmentSmithAbilityInstance affix) =>
        removeEquipmentSmithAbility(piece.ins!, place, affix);

    /// <summary>
    /// The affix keeps running; the new rate reaches the hero by reloading the properties of the
    /// whole item.
    /// </summary>
    private void equipment_smith_changeAbilityRateAction(EquipmentInstance piece, EquipmentSmithAbilityInstance affix) =>
        reloadEquipmentProperty(piece);
}
