namespace Game.Battle;

/// <summary>The first weapon skill may fire once more, behind the hero.</summary>
public sealed class BookSkill62 : BookSkill
{
    public override void eSkillTriggerOverAction(EquipmentSkill skill, bool triggerByOther)
    {
        if (skill.skillOrder == 1 && !triggerByOther && Chance(bookData.finalRate))
            hero.eSkillByOthersTriggerAction?.Invoke(new() { order = 1, count = BookConfig.aCount, scale = -1 });
    }
}

/// <summary>The bullets of weapon skills are larger.</summary>
/// <param name="stickSlot">Restricts this to the stick's skill in that slot; null for all skills.</param>
public abstract class BookLargerShotSkill(int? stickSlot = null) : BookSkill
{
    public override void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData)
    {
        if (stickSlot == null || hero.hasStick && skill.skillOrder == stickSlot)
            instanceData.scale += (float)bookData.finalRate; // added, because other books and caps enlarge it too
    }
}

public sealed class BookSkill239() : BookLargerShotSkill(stickSlot: 2);
public sealed class BookSkill240() : BookLargerShotSkill(stickSlot: 1);
public sealed class BookSkill242 : BookLargerShotSkill;
