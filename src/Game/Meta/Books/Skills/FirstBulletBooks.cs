namespace Game.Battle;

/// <summary>Chain lightning at every so many normal attacks.</summary>
public sealed class BookSkill75 : BookSDLSkill
{
    private int currentCount;

    public override void heroOnAttackEvent(Foe foe)
    {
        if (Counted(ref currentCount, BookConfig.triggerCount))
            triggerEffect(foe, bookData.finalCount);
    }
}

/// <summary>Chain lightning when the second weapon skill takes effect.</summary>
public class BookSkill77 : BookSDLSkill
{
    public override void skill2EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) => triggerEffect(ps.enemy, bookData.finalCount);
}

/// <summary>Chain lightning when the third weapon skill takes effect.</summary>
public class BookSkill78 : BookSDLSkill
{
    public override void skill3EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) => triggerEffect(ps.enemy, bookData.finalCount);
}

/// <summary>Thunder palms at every so many normal attacks. Those made during a volley count towards the next.</summary>
public class BookSkill79 : BookTLZSkill
{
    private int currentCount;

    public override void heroOnAttackEvent(Foe foe)
    {
        if (++currentCount < BookConfig.triggerCount || status == BookTLZSkillStatus.Stay)
            return;

        currentCount = 0;
        StartVolley(bookData.finalCount);
    }
}

/// <summary>Falling swords at every so many normal attacks.</summary>
public sealed class BookSkill83 : BookLJSkill
{
    private int currentCount;

    public override void heroOnAttackEvent(Foe foe)
    {
        if (Counted(ref currentCount, BookConfig.triggerCount))
            StartBurst(bookData.finalCount);
    }
}
