/*
 * Hands each event of the unit to its skills one after another, in the order of the list, where
 * addSkill puts lower numbers first. Methods without an answer go through TellAll, which uses Tell
 * on each running skill; triggerNegative needs an answer, so it has its own loop with Ask. Both
 * helpers catch what a skill throws and end that skill, so those behind it still get the event.
 * After stop the list is empty and events reach nobody.
 */
namespace Game.Battle;

/// <summary>The events for skills. Each of these methods calls the one with the same name on all running skills.</summary>
public partial class SkillManager
{
    /// <summary>
    /// Unlike update, this neither locks the list nor asks isDone. Outside an update, a skill
    /// removed here ends at once, while one whose time is up stays until the next update.
    /// </summary>
    public void fixedUpdate(float dt) => TellAll(static (skill, dt) => skill.fixedUpdate(dt), dt);

    public void beginContactWithEdge(Contact2D contact) =>
        TellAll(static (skill, contact) => skill.beginContactWithEdge(contact), contact);

    public void hurt(UnitHurtParameters parameters) => TellAll(static (skill, parameters) => skill.hurt(parameters), parameters);

    public void cure(double count) => TellAll(static (skill, count) => skill.cure(count), count);

    public void changeHealthByHurt(UnitHurtParameters parameters) =>
        TellAll(static (skill, parameters) => skill.changeHealthByHurt(parameters), parameters);

    public void willChangeHealthByHurt(UnitHurtParameters parameters) =>
        TellAll(static (skill, parameters) => skill.willChangeHealthByHurt(parameters), parameters);

    public void afterChangeHealthByHurt(UnitHurtParameters parameters) =>
        TellAll(static (skill, parameters) => skill.afterChangeHealthByHurt(parameters), parameters);

    public void startChapter(ISimpleChapterData chapterData) =>
        TellAll(static (skill, chapterData) => skill.startChapter(chapterData), chapterData);

    public void upgradeAbilityAction(EquipmentAbilityInstance ability) =>
        TellAll(static (skill, ability) => skill.upgradeAbilityAction(ability), ability);

    public void upgradeSkillAction(EquipmentSkillInstance equipmentSkill) =>
        TellAll(static (skill, equipmentSkill) => skill.upgradeSkillAction(equipmentSkill), equipmentSkill);

    public void upgradeCapAction(EquipmentCapInstance cap) => TellAll(static (skill, cap) => skill.upgradeCapAction(cap), cap);

    public void upgradeAtkAction(EquipmentAtkInstance atk) => TellAll(static (skill, atk) => skill.upgradeAtkAction(atk), atk);

    public void enemyTriggerHitflyStart(Unit enemy) => TellAll(static (skill, enemy) => skill.enemyTriggerHitflyStart(enemy), enemy);

    public void enemyTriggerHitflyFallDown(Unit enemy) =>
        TellAll(static (skill, enemy) => skill.enemyTriggerHitflyFallDown(enemy), enemy);

    public void enemyTriggerHitflyStop(Unit enemy) => TellAll(static (skill, enemy) => skill.enemyTriggerHitflyStop(enemy), enemy);

    public void enemyEnterDeath(Foe foe) => TellAll(static (skill, foe) => skill.enemyEnterDeath(foe), foe);

    public void prepareEnterHitflyByHeroSkill(HeroSkillObjectByHitfly hitfly) =>
        TellAll(static (skill, hitfly) => skill.prepareEnterHitflyByHeroSkill(hitfly), hitfly);

    /// <returns>Whether a skill left a negative effect. The skills after it are not asked.</returns>
    public bool triggerNegative(HealthUnit target)
    {
        foreach (var skill in skills.ToArray)
        {
            // An exception counts as false: if the first of three skills throws and the second
            // returns true, the result is true and the third is not asked.
            if (skill.Running && Ask(skill, static (skill, target) => skill.triggerNegative(target), target))
                return true;
        }

        return false;
    }

    /// <summary>
    /// The static lambdas capture nothing, so the event travels as an argument and no closure is
    /// allocated per call. With all set to false, skills added since the last frame are left out.
    /// </summary>
    private void TellAll<T>(Action<Skill, T> hear, T news, bool all = true)
    {
        foreach (var skill in all ? skills.ToArray : skills.Array)
        {
            // Checked at each turn, because a skill earlier in the loop may have ended this one or
            // marked it for removal.
            if (skill.Running)
                Tell(skill, hear, news);
        }
    }
}
