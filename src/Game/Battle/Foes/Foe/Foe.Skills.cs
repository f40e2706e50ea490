namespace Game.Battle;

/// <summary>The skills that a foe has by its configuration, its properties, and the badges in the row over its head.</summary>
public partial class Foe
{
    /// <summary>Tags of the foe's skills, in the order in which they are removed.</summary>
    private static readonly string[] SkillTags =
    [
        Tag.Display, Tag.Dodge, Tag.Convert, Tag.Split, Tag.Leave, Tag.Stun, Tag.Shield, Tag.Dig, Tag.Lock, Tag.Counter, Tag.Rage,
    ];

    private ExtendList<UnitSaObject>? _saObjs;

    /// <summary>The foe keeps a shorter distance than before. Gets how often that has happened.</summary>
    public event Action<FoeRangeConfig?, int>? changeRangeAction;

    public static string[] FoePropertyObjs => [BattleProperty.SpeedRate, BattleProperty.Dodge, BattleProperty.MinDodge];

    public override IReadOnlyList<string> propertyObjs => FoePropertyObjs;

    public int changeRangeCount { get; private set; }

    public override void startSkill()
    {
        base.startSkill();
        var config = ins.foeConfig;
        triggerCounterSkill();
        StartIf(config.convert, nameof(FoeConvertSkill), Tag.Convert);
        StartIf(config.range, nameof(FoeRangeSkill), Tag.Display);
        StartIf(config.split, nameof(FoeSplitSkill), Tag.Split);
        StartIf(config.leave, nameof(FoeLeaveSkill), Tag.Leave);
        triggerSkillInterval(nameof(FoeStunSkill), Tag.Stun);
        if (config.shieldConfigs.Count > 0)
            triggerSkillInterval(nameof(FoeShieldSkill), Tag.Shield, needReset: true);
        triggerInvincibleSkill();
        StartIf(config.counter2, nameof(FoeCounter2Skill), Tag.Display);
        StartIf(config.counter3, nameof(FoeCounter3Skill), Tag.Display);
        StartIf(config.counter4, nameof(FoeCounter4Skill), Tag.Display);
        StartIf(config.counter5, nameof(FoeCounter5Skill), Tag.Display);
        StartIf(config.counter6, nameof(FoeCounter6Skill), Tag.Display);
        StartIf(config.counter7, nameof(FoeCounter7Skill), Tag.Display);
        StartIf(config.counter8, nameof(FoeCounter8Skill), Tag.Display);
        StartIf(config.counter9, nameof(FoeCounter9Skill), Tag.Display);
        StartIf(config.groupCounter, nameof(FoeGroupCounterSkill), Tag.Display);
        StartIf(config.clearBuff, nameof(FoeClearBuffSkill), Tag.Display);
        StartIf(config.dodge, nameof(FoeDodgeSkill), Tag.Dodge);
        StartIf(config.fake, nameof(FoeFakeSkill), Tag.Display);
        StartIf(config.rage, nameof(FoeRage2Skill), Tag.Rage2);
        triggerSkillInterval(nameof(FoeLockSkill), Tag.Lock);
    }

    public override void stopSkill()
    {
        foreach (var tag in SkillTags)
            removeSkillByTag(tag);
        base.stopSkill();
    }

    public virtual void triggerCounterSkill() => StartIf(foeConfig.counter, nameof(FoeCounterSkill), Tag.Counter);

    public virtual void triggerInvincibleSkill() => triggerSkillInterval(nameof(FoeInvincibleSkill), Tag.Display);

    /// <summary>Shows the foe's health bar.</summary>
    public virtual void triggerHealthSkill() => triggerSkillInterval(nameof(FoeHealthSkill), Tag.Display);

    /// <summary>Shows the effect of a hit on the foe.</summary>
    public virtual void triggerHurtEffect(UnitHurtParameters parameters) => Start("UnitHurtSkill", Tag.Display, "parameters", parameters);

    public virtual void triggerRepulseSkill(float distance) => Start("UnitRepulseSkill", Tag.Display, "distance", distance);

    public virtual SkillInterval? triggerDigSkill() => triggerSkillInterval(nameof(FoeDigSkill), Tag.Dig, needReset: true);

    public virtual SkillInterval? triggerFlowerSkill() => triggerSkillInterval(nameof(FoeFlowerSkill), Tag.Display);

    public void triggerRageSkill() => triggerSkillInterval(nameof(FoeRageSkill), Tag.Rage, needRemove: true);

    /// <summary>Damage over time for those whom the foe hits, by tag; empty without a configuration.</summary>
    public Dictionary<string, UnitDotCreateObject> MakeDots(DotConfig? dot) => dot == null ? [] : new()
    {
        [Tag.Dot] = new UnitDotCreateObject
        {
            key = Tag.Dot,
            dotConfig = dot,
            interval = dot.interval,
            count = dot.count,
            attackRate = dot.damageRate,
            sourceUnit = this,
        },
    };

    /// <summary>Removes the skills and effects that end with a foe's death, and what shows them.</summary>
    public void ShedAll()
    {
        textObject.clearText();
        removeSkillsByTags(DeathRemoveTags);
        showObj?.push();
        clearBuff();
    }

    public override void startProperty()
    {
        base.startProperty();
        changePropertyEvent += foe_changePropertyEvent;
    }

    public override void stopProperty()
    {
        changePropertyEvent -= foe_changePropertyEvent;
        base.stopProperty();
    }

    public void startRange() => changeRangeCount = 0;

    public void stopRange()
    {
        changeRangeCount = 0;
        changeRangeAction = null;
    }

    public void triggerChangeRange(int count)
    {
        changeRangeCount = count;
        changeRangeAction.Tell(ins.foeConfig.range, count);
    }

    /// <summary>Whether the chosen attack reaches a target.</summary>
    public virtual bool inAttackRange(Unit target, float yOffset = float.MaxValue) => inAttackRange(footCenter, target, yOffset);

    public virtual bool inAttackRange(System.Numerics.Vector2 startVec, Unit target, float yOffset = float.MaxValue)
    {
        var chosen = ins.atkSkillObj;
        return inAttackRange(startVec, target, chosen.damageRange, chosen.attackConfig?.rangeType ?? FoeRangeType.rect, yOffset);
    }

    /// <summary>Adds a badge over the foe's head.</summary>
    /// <param name="name">The badge's skeleton.</param>
    /// <param name="ani">The animation that it plays.</param>
    public UnitSaObject addSaObj(string name, string ani)
    {
        var badge = new UnitSaObject();
        badge.start(this);
        badge.setAnime(name, ani);
        (_saObjs ??= []).Add(badge);
        addBuff(badge);
        return badge;
    }

    public void removeSaObj(UnitSaObject saObj)
    {
        if (_saObjs?.Remove(saObj) != true)
            return;

        saObj.stop();
        removeBuff(saObj);
    }

    private void updateSaObj(float dt)
    {
        if (_saObjs == null)
            return;
        foreach (var badge in _saObjs.Array)
            badge.update(dt);
    }

    private void stopSaObj()
    {
        foreach (var badge in _saObjs?.Array ?? [])
            badge.stop();
        _saObjs = null;
    }

    private void foe_changePropertyEvent(string property, BattlePropertyObject obj, bool byExtraRate)
    {
        if (property is BattleProperty.Dodge or BattleProperty.MinDodge)
            healthIns.addDodgeByUnit(Math.Max(dodge, minDodge));
    }

    private void StartIf(object? component, string className, string tag)
    {
        if (component != null)
            triggerSkillInterval(className, tag);
    }

    private void Start(string className, string tag, string key, object value, bool needReset = false) =>
        triggerSkillInterval(className, tag, needReset, new() { [key] = value });
}
