namespace Game.Battle;

/// <summary>
/// A weapon skill that bursts the signs on every foe: one bullet for each foe, stronger with every sign that it consumes.
/// </summary>
public class EquipmentJQYBSkill : EquipmentSkillByOnce
{
    public virtual BulletConfig getBulletConfig() => SkillConfig.bulletConfig!;

    public override void triggerSkillEffectByOther(ESkillTriggerByOthersParameters request)
    {
        base.triggerSkillEffectByOther(request);
        triggerEffectByRate(request.rate);
    }

    public override void triggerEffect()
    {
        base.triggerEffect();
        triggerEffectByRate();
    }

    /// <param name="rate">The share of each foe's signs that burst; at least one sign.</param>
    public virtual void triggerEffectByRate(float rate = 1, bool removeSign = true) =>
        BurstSigns(getBulletConfig(), rate, removeSign, addBulletByCheckRemove);
}
