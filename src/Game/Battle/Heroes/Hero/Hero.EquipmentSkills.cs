/*
 * Starts and stops the skills that come from worn items and from equipment sets.
 * StartEquipmentSkills and StopEquipmentSkills handle one item, while the trigger and remove
 * methods for single parts also serve changes made while it is worn. Starting goes through Run or
 * triggerSkillInterval with a tag, and stopping rebuilds the same tag from the same ids, so both
 * sides must use the same TagOf. Weapon skills also record their tags by item type in
 * equipmentSkillTags. Set bonuses are tracked separately in suitObjRoot, which holds the tag of
 * the bonus in force.
 */
namespace Game.Battle;

/// <summary>
/// The skills of the hero's equipment. Each is created by its class name and found again by its tag.
/// </summary>
public partial class Hero
{
    /// <summary>
    /// The prefixes keep the kinds apart, so an ability and a cap with the same id get different
    /// tags. Those for abilities and atks also form the class name that is passed to Run, so
    /// changing one changes which class is looked up.
    /// </summary>
    private const string WeaponSkillTag = "EquipmentSkill";
    private const string AbilityTag = "EquipmentAbility";
    private const string CapTag = "EquipmentCap";
    private const string AtkTag = "EquipmentAtk";
    private const string SmithSkillTag = "EquipmentSmithSkill";
    private const string SmithAbilityTag = "EquipmentSmithAbility";
    private const string SuitSkillTag = "EquipmentSuitSkill";

    /// <summary>
    /// Called after a check of the equipment sets: with the set that gives a bonus, or else with the sets that are incomplete.
    /// </summary>
    public event Action<EquipmentSuitObj?, List<EquipmentSuitObj>?>? changeEquipmentSuitAction;

    /// <summary>Tags of the running weapon skills, by the type of the item that they come from.</summary>
    public Dictionary<int, HashSet<string>> equipmentSkillTags { get; private set; } = null!;

    /// <summary>The equipment set whose bonus the hero has.</summary>
    public EquipmentSuitObjRoot? suitObjRoot { get; private set; }

    /// <summary>How often ability 211 has taken effect in this wave.</summary>
    public int equipmentAbility211TriggerCount { get; set; }

    /// <summary>
    /// A missing set is stored before it is returned, so tags that a caller adds are kept. The
    /// dictionary itself must have been assigned before the first call.
    /// </summary>
    public HashSet<string> getEquipmentSkillTags(int equipType) =>
        equipmentSkillTags.TryGetValue(equipType, out var tags) ? tags : equipmentSkillTags[equipType] = [];

    /// <summary>Starts the item's skills that are unlocked and not running yet.</summary>
    public void triggerWeaponSkill(EquipmentIns worn)
    {
        if (isShadow)
            return;

        foreach (var skill in worn.skills.Values)
        {
            var tag = Numbered(WeaponSkillTag, skill.config.id);
            if (skill.instance.isLock)
                continue;
            // Add returns false for a tag that is already there, which makes a repeated call
            // harmless: with skills 1 and 2 running and 3 just unlocked, only 3 is started. The
            // field becomes null if what Run returns is no EquipmentSkill.
            if (getEquipmentSkillTags(worn.config.type).Add(tag))
                skill.equipmentSkill = Run(skill.config.className, tag, worn, "skillIns", skill) as EquipmentSkill;
        }
    }

    public void triggerEquipmentAbility(EquipmentIns worn) =>
        worn.instance.abilitys.ForEach(ability => triggerEquipmentAbility(worn, ability));

    public void triggerEquipmentAbility(EquipmentIns worn, EquipmentAbilityInstance ability)
    {
        // A shadow gets no abilities, just as it gets no weapon skills; caps, atks and smith parts
        // have no such check here.
        if (!isShadow)
            Run(TagOf(ability), TagOf(ability), worn, "ability", ability);
    }

    public void triggerEquipmentCap(EquipmentIns worn) => worn.instance.caps.ForEach(cap => triggerEquipmentCap(worn, cap));

    public void triggerEquipmentCap(EquipmentIns worn, EquipmentCapInstance cap)
    {
        // A cap without a class name has no skill to run.
        if (!string.IsNullOrEmpty(cap.config.className))
            Run(cap.config.className, TagOf(cap), worn, "cap", cap, needReset: true);
    }

    public void triggerEquipmentAtk(EquipmentIns worn) => worn.instance.atks.ForEach(atk => triggerEquipmentAtk(worn, atk));

    public void triggerEquipmentAtk(EquipmentIns worn, EquipmentAtkInstance atk) =>
        Run(TagOf(atk), TagOf(atk), worn, "atk", atk, needReset: true);

    public void triggerEquipmentSmith(EquipmentIns worn)
    {
        if (worn.instance is not { isSmith: true, smith: { } smith })
            return;

        triggerEquipmentSmithSkill(worn, smith.skill);
        foreach (var place in smith.levelList)
        {
            // A place without a current affix has nothing to start.
            if (place.currentAbilityInstance is { } affix)
                triggerEquipmentSmithAbility(worn, place, affix);
        }
    }

    public void triggerEquipmentSmithSkill(EquipmentIns worn, EquipmentSmithSkillInstance skill) =>
        Run(skill.config.className, TagOf(worn, skill), worn, "skill", skill);

    public void triggerEquipmentSmithAbility(
        EquipmentIns worn, EquipmentSmithLevelInstance place, EquipmentSmithAbilityInstance affix) =>
        Run(affix.config.className, TagOf(worn, place, affix), worn, "ability", affix);

    /// <returns>The skills that still have something in the field; they end when that is gone.</returns>
    public List<EquipmentSkill> removeWeaponSkill(EquipmentIns worn)
    {
        var tags = getEquipmentSkillTags(worn.config.type);
        // Skills whose removal has already begun are left out, so they are not marked a second
        // time. Both searches must come before tags.Clear(), because they find the skills by these
        // tags.
        var leaving = Running<EquipmentSkill>(tags).FindAll(static skill => skill.removeStatus == EquipmentSkillRemoveStatus.None);
        Running<EquipmentSkillByProperty>(tags).ForEach(passive => removeSkillBySkill(passive));
        // Frees the tags at once, even if some skills are still ending, so that triggerWeaponSkill
        // can start them anew when such an item is put on.
        tags.Clear();
        leaving.ForEach(static skill => skill.deleteDirty());
        // The predicate also acts: a finished skill is removed from the hero and from the list,
        // which leaves the unfinished ones for the caller.
        leaving.RemoveAll(RemoveIfDone);
        return leaving;
    }

    /// <param name="running">Weapon skills that are still running. The abilities stay until these end.</param>
    public void removeEquipmentAbility(EquipmentIns worn, List<EquipmentSkill> running)
    {
        foreach (var ability in Running<EquipmentAbility>([.. worn.instance.abilitys.Select(TagOf)]))
        {
            if (ability.removeStatus != EquipmentAbilityRemoveStatus.None)
                continue;

            // Ties the ability's end to the weapon skills still running. If it reports itself done
            // right after that, it is removed now; otherwise it stays with the manager.
            ability.deleteLaterBySkills(running);
            RemoveIfDone(ability);
        }
    }

    public void removeEquipmentCap(EquipmentIns worn) => worn.instance.caps.ForEach(cap => removeSkillByTag(TagOf(cap)));

    public void removeEquipmentAtk(EquipmentIns worn) => worn.instance.atks.ForEach(atk => removeSkillByTag(TagOf(atk)));

    public void removeEquipmentSmith(EquipmentIns worn)
    {
        if (worn.instance is not { isSmith: true, smith: { } smith })
            return;

        removeEquipmentSmithSkill(worn, smith.skill);
        foreach (var place in smith.levelList)
        {
            // The tag is built from the affix now in place, so a replaced affix must be removed
            // under its own tag before or while it is exchanged.
            if (place.currentAbilityInstance is { } affix)
                removeEquipmentSmithAbility(worn, place, affix);
        }
    }

    public void removeEquipmentSmithSkill(EquipmentIns worn, EquipmentSmithSkillInstance skill) =>
        removeSkillByTag(TagOf(worn, skill));

    public void removeEquipmentSmithAbility(
        EquipmentIns worn, EquipmentSmithLevelInstance place, EquipmentSmithAbilityInstance affix) =>
        removeSkillByTag(TagOf(worn, place, affix));

    /// <summary>Gives the hero the bonus of his equipment set. If he already has it, it keeps running.</summary>
    public void enableEquipmentSuit()
    {
        if (!isNormal)
            return;

        var worn = StartSetBonus(equipmentInsList);
        // The set comes from suitObjRoot, which may be an older object that was kept, while the
        // list comes from the new count. An empty list is passed as null. Listeners are called
        // even if nothing changed.
        changeEquipmentSuitAction?.Invoke(suitObjRoot?.targetObj, worn.showObjs.Count > 0 ? worn.showObjs : null);
    }

    /// <returns>Whether the hero had a bonus.</returns>
    public bool disableEquipmentSuit()
    {
        // The tag is set whenever a bonus starts, even for a set without a skill, so a missing tag
        // means that there is no bonus to end.
        if (suitObjRoot?.tag is not { } tag)
            return false;

        removeSkillByTag(tag);
        suitObjRoot = null;
        return true;
    }

    private static string TagOf(EquipmentAbilityInstance ability) => Numbered(AbilityTag, ability.config.id);

    private static string TagOf(EquipmentCapInstance cap) => Numbered(CapTag, cap.config.id);

    private static string TagOf(EquipmentAtkInstance atk) => Numbered(AtkTag, atk.config.id);

    private static string TagOf(EquipmentIns worn, EquipmentSmithSkillInstance skill) =>
        $"{SmithSkillTag}{worn.config.id}_{skill.id}";

    /// <summary>
    /// Holds the item, the level of the place and the affix, so equal affixes at two levels stay
    /// apart: item 12, level 2, affix 3 ends in "12_2_3".
    /// </summary>
    private static string TagOf(EquipmentIns worn, EquipmentSmithLevelInstance place, EquipmentSmithAbilityInstance affix) =>
        $"{SmithAbilityTag}{worn.config.id}_{place.config.level}_{affix.id}";

    private void StartEquipmentSkills(EquipmentIns worn)
    {
        triggerWeaponSkill(worn);
        triggerEquipmentAbility(worn);
        triggerEquipmentCap(worn);
        triggerEquipmentAtk(worn);
        triggerEquipmentSmith(worn);
    }

    private void StopEquipmentSkills(EquipmentIns worn)
    {
        // The argument is evaluated first: the weapon skills are stopped, and those still running
        // are handed to the abilities that must wait for them.
        removeEquipmentAbility(worn, removeWeaponSkill(worn));
        removeEquipmentCap(worn);
        removeEquipmentAtk(worn);
        removeEquipmentSmith(worn);
    }

    private void startEquipmentSuit()
    {
        // Clears the old state so that the first comparison is made against no set. The listener
        // is added before the check, or the main screen would miss its first result.
        suitObjRoot = null;
        if (isNormal)
            changeEquipmentSuitAction += TellMainScreenOfSets;
        enableEquipmentSuit();
    }

    private void stopEquipmentSuit()
    {
        disableEquipmentSuit();
        // Removing a handler that was never added does nothing, so isNormal need not be checked
        // here.
        changeEquipmentSuitAction -= TellMainScreenOfSets;
    }

    private void TellMainScreenOfSets(EquipmentSuitObj? complete, List<EquipmentSuitObj>? begun) =>
        mainNode.changeEquipmentSuitAction?.Invoke(complete, begun);

    /// <returns>The sets of which there are pieces.</returns>
    private EquipmentSuitObjRoot StartSetBonus(List<EquipmentIns> pieces)
    {
        var worn = new EquipmentSuitObjRoot();
        worn.reload(pieces);
        // An equal result leaves the running bonus and its root untouched. Otherwise the old bonus
        // ends before a new one starts, and with no complete set suitObjRoot stays null.
        if (!worn.compare(suitObjRoot))
        {
            disableEquipmentSuit();
            if (worn.targetObj is { } complete)
                StartBonus(worn, complete);
        }

        return worn;
    }

    private void StartBonus(EquipmentSuitObjRoot worn, EquipmentSuitObj complete)
    {
        suitObjRoot = worn;
        worn.initInstance();
        // Set before the check for a skill class, so that disableEquipmentSuit can also end a
        // bonus that runs no skill.
        worn.tag = Numbered(SuitSkillTag, complete.suitData.id);
        if (complete.suitData.config.skill?.className is not { } className)
            return;

        triggerSkillInterval(className, worn.tag, parameters: new() { ["suit"] = complete.instance });
    }

    /// <param name="key">The parameter under which the skill finds <paramref name="part"/>.</param>
    private SkillInterval? Run(string className, string tag, EquipmentIns worn, string key, object part, bool needReset = false) =>
        triggerSkillInterval(className, tag, needReset, new() { ["equipmentIns"] = worn, [key] = part });

    /// <summary>
    /// Returns a new list, so callers can remove skills while going through it.
    /// </summary>
    private List<T> Running<T>(HashSet<string> tags) where T : Skill =>
        [.. skillManager.getAllSkills(all: true).OfType<T>().Where(skill => tags.Contains(skill.tag))];

    private bool RemoveIfDone(Skill skill)
    {
        if (!skill.isDone())
            return false;

        removeSkillBySkill(skill);
        return true;
    }
}
