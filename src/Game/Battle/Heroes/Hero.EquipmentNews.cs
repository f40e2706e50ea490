/*
 * Keeps a hero's running battle state in step with an item while its level, quality, skills,
 * abilities or smithing change. ListenTo hooks the hero's handlers to the item, its weapon and its
 * smith, and StopListeningTo unhooks them, so calls must come in pairs for the same item. From
 * there a change goes one of three ways: property changes reload the item's properties, newly
 * opened or smithed parts are triggered or removed through the item's ins, and upgrades of
 * existing parts go to skillManager.
 */
namespace Game.Battle;

/// <summary>Applies the player's changes to an item at once while the hero is wearing it.</summary>
public partial class Hero
{
    /// <summary>
    /// Must run once per item put on: a second call without StopListeningTo between would make the
    /// handlers run twice for one change.
    /// </summary>
    private void ListenTo(EquipmentInstance piece)
    {
        piece.upgradeLevelEvent += reloadEquipmentProperty;
        piece.upgradeQualityEvent += reloadEquipmentProperty;
        // A hero that is not normal follows only level and quality, so his skills, abilities and
        // smithing do not react to changes during the battle.
        if (!isNormal)
            return;

        piece.upgradeSmithEvent += reloadEquipmentProperty;
        piece.unlockSkillAction += equipment_unlockSkillAction;
        piece.upgradeSkillAction += equipment_upgradeSkillAction;
        piece.unlockAbilityAction += equipment_unlockAbilityAction;
        piece.upgradeAbilityAction += equipment_upgradeAbilityAction;
        piece.upgradeCapAction += equipment_upgradeCapAction;
        piece.unlockAtkAction += equipment_unlockAtkAction;
        piece.upgradeAtkAction += equipment_upgradeAtkAction;
        piece.weapon?.upgradeLevelAction += equipment_weapon_upgradeLevelAction;
        // Leaves early for an item without smith, so a subscription that does not depend on smith
        // belongs above this check.
        if (piece.smith is not { } smith)
            return;

        smith.addSkillAction += equipment_smith_addSkillAction;
        smith.removeSkillAction += equipment_smith_removeSkillAction;
        smith.addAbilityAction += equipment_smith_addAbilityAction;
        smith.removeAbilityAction += equipment_smith_removeAbilityAction;
        smith.changeAbilityAction += reloadEquipmentProperty;
        smith.changeAbilityRateAction += equipment_smith_changeAbilityRateAction;
    }

    /// <summary>
    /// Needs no isNormal check, because removing a handler that was never added does nothing. The
    /// piece must still hold the weapon and smith it had in ListenTo, since the handlers are taken
    /// off whatever it holds now.
    /// </summary>
    private void StopListeningTo(EquipmentInstance piece)
    {
        piece.upgradeLevelEvent -= reloadEquipmentProperty;
        piece.upgradeQualityEvent -= reloadEquipmentProperty;
        piece.upgradeSmithEvent -= reloadEquipmentProperty;
        piece.unlockSkillAction -= equipment_unlockSkillAction;
        piece.upgradeSkillAction -= equipment_upgradeSkillAction;
        piece.unlockAbilityAction -= equipment_unlockAbilityAction;
        piece.upgradeAbilityAction -= equipment_upgradeAbilityAction;
        piece.upgradeCapAction -= equipment_upgradeCapAction;
        piece.unlockAtkAction -= equipment_unlockAtkAction;
        piece.upgradeAtkAction -= equipment_upgradeAtkAction;
        piece.weapon?.upgradeLevelAction -= equipment_weapon_upgradeLevelAction;
        if (piece.smith is not { } smith)
            return;

        smith.addSkillAction -= equipment_smith_addSkillAction;
        smith.removeSkillAction -= equipment_smith_removeSkillAction;
        smith.addAbilityAction -= equipment_smith_addAbilityAction;
        smith.removeAbilityAction -= equipment_smith_removeAbilityAction;
        smith.changeAbilityAction -= reloadEquipmentProperty;
        smith.changeAbilityRateAction -= equipment_smith_changeAbilityRateAction;
    }

    /// <summary>
    /// Triggers by the whole item and does not read the list of opened skills, then saves the
    /// equipment.
    /// </summary>
    private void equipment_unlockSkillAction(EquipmentInstance piece, List<EquipmentSkillInstance> opened)
    {
        triggerWeaponSkill(piece.ins!);
        mainData.saveEquipment();
    }

    /// <summary>
    /// The skill already runs, so only skillManager is told; triggering is left to the unlock
    /// handler.
    /// </summary>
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
        // Mastery counts only for the weapon in use. If tryUseWeapon holds another weapon with
        // different WeaponData, a level gained by the worn one changes nothing here.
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
    /// Adapts the event's two arguments to the reload, which takes the item alone; the affix is not
    /// needed because the item is reloaded as a whole.
    /// </summary>
    private void equipment_smith_changeAbilityRateAction(EquipmentInstance piece, EquipmentSmithAbilityInstance affix) =>
        reloadEquipmentProperty(piece);
}
