namespace Game.Battle;

/// <summary>
/// A cap: an extra affix of an item. Its numbers can rise while it runs, so read them from <see cref="cap"/> at each use.
/// </summary>
public class EquipmentCap : EquipmentAffixSkill
{
    public EquipmentCapInstance cap { get; private set; } = null!;

    /// <summary>
    /// The tag of the weapon skill's announcement to which <see cref="triggerExtraEffectDisplay"/> adds the cap's name.
    /// </summary>
    public virtual string? equipmentSkillTag => null;

    /// <summary>Whether the hero stands in a danger mark, where a foe is about to strike.</summary>
    protected bool InDanger => battleObject.inWarningArea(hero);

    /// <summary>A random number between the cap's two multipliers, new at each use.</summary>
    protected float DrawnMul => FC.GetRandom(cap.actualMul, cap.actualMul1);

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        cap = Given<EquipmentCapInstance>(parameters, "cap");
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(cap, it => it.upLevelAction += upLevelAction);
    }

    public override float getCCRandom01() => battleObject.stageObj.getCCEquipmentRandom01(cap.instance.uniqueKey);

    public virtual void triggerExtraEffectDisplay()
    {
        if (equipmentSkillTag is { } announced)
        {
            damageTextObject.getTextObject(announced)
                ?.showTextNodeAni3(equipmentIns.instance.quality, equipmentIns.config.url, LocalizedUtils.StringForKey(cap.name));
        }
    }

    public virtual void upLevelAction() { }

    protected override void ShowName()
    {
        Announce(cap.name, cap.config.iconUrl);
        hero.capTriggerDisplayAction?.Invoke(cap);
    }
}

/// <summary>A cap that does nothing in battle.</summary>
public sealed class EquipmentCap1 : EquipmentCap;
