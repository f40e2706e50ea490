namespace Game.Battle;

/// <summary>An extra affix of an item. Read its numbers from <see cref="cap"/> at each use: they rise while it runs.</summary>
public class EquipmentCap : EquipmentAffixSkill
{
    public EquipmentCapInstance cap { get; private set; } = null!;

    /// <summary>The announcement of a weapon skill to which <see cref="triggerExtraEffectDisplay"/> adds its name.</summary>
    public virtual string? equipmentSkillTag => null;

    /// <summary>The hero stands on ground that a foe is about to strike.</summary>
    protected bool InDanger => battleObject.inWarningArea(hero);

    /// <summary>Anything from its first multiplier to its second, drawn anew at each use.</summary>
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
