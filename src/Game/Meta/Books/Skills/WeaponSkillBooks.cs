namespace Game.Battle;

/// <summary>The first weapon skill may fire once more, behind him.</summary>
public sealed class BookSkill62 : BookSkill
{
    public override void eSkillTriggerOverAction(EquipmentSkill skill, bool triggerByOther)
    {
        if (skill.skillOrder == 1 && !triggerByOther && Chance(bookData.finalRate))
            hero.eSkillByOthersTriggerAction?.Invoke(new() { order = 1, count = BookConfig.aCount, scale = -1 });
    }
}

/// <summary>The shots of weapon skills are larger.</summary>
/// <param name="stickSlot">Only those of this skill of a stick.</param>
public abstract class BookLargerShotSkill(int? stickSlot = null) : BookSkill
{
    public override void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData)
    {
        if (stickSlot == null || hero.hasStick && skill.skillOrder == stickSlot)
            instanceData.scale += (float)bookData.finalRate; // besides what other books and caps add
    }
}

public sealed class BookSkill239() : BookLargerShotSkill(stickSlot: 2);
public sealed class BookSkill240() : BookLargerShotSkill(stickSlot: 1);
public sealed class BookSkill242 : BookLargerShotSkill;
