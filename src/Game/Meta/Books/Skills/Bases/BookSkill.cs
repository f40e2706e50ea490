namespace Game.Battle;

/// <summary>
/// What a book does in battle. Its class is "BookSkill" + the book's id; its numbers come from <see cref="bookData"/> and
/// <see cref="BookConfig"/>. It overrides the events that it wants to hear, and may name a <see cref="Condition"/>.
/// </summary>
public abstract partial class BookSkill : HeroBaseSkill
{
    /// <summary>Seconds between two looks at the <see cref="Condition"/>.</summary>
    protected const float ConditionInterval = 0.1f;

    /// <summary>These go to the extra rate of the property, which also counts in a run without the player's growth.</summary>
    public static readonly HashSet<string> PropertysInTrial = [BattleProperty.AttackRate, BattleProperty.HealthRate];

    private readonly HashSet<(string Property, string Key, bool ExtraRate)> held = [];
    private float sinceLook;

    public BookIns bookIns { get; private set; } = null!;

    public BookData bookData => bookIns.data;

    /// <summary>A change calls <see cref="addEffect"/> or <see cref="removeEffect"/>. It is switched off when the skill stops.</summary>
    public bool isEffect
    {
        get;
        protected set
        {
            if (field == value)
                return;

            field = value;
            if (value)
                addEffect();
            else
                removeEffect();
        }
    }

    protected BookConfig BookConfig => bookIns.config;

    /// <summary>What <see cref="isEffect"/> follows; none for a skill that has no condition.</summary>
    protected virtual bool? Condition => null;

    protected bool InWarningArea => battleObject.inWarningArea(hero);

    protected bool AtFullHealth => heroData.currentHealth >= heroData.maxHealth;

    protected bool AtLowHealth => heroData.healthObj.floatProgress <= BookConfig.aHealthRate;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        reloadParam(parameters);
    }

    public override void resetElapsed(Dictionary<string, object?>? parameters)
    {
        base.resetElapsed(parameters);
        reloadParam(parameters);
    }

    public virtual void reloadParam(Dictionary<string, object?>? parameters) => bookIns = (parameters?.GetValueOrDefault("ins") as BookIns)!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(ReleaseProperties);
        ListenToEverything();
        ListenForCue();
    }

    public override void update(float dt)
    {
        base.update(dt);
        if ((sinceLook += dt) <= ConditionInterval)
            return;

        sinceLook = 0;
        if (Condition is { } holds)
            isEffect = holds;
    }

    public override void stop(bool dispose)
    {
        isEffect = false;
        base.stop(dispose);
    }

    public virtual void addEffect() { }

    public virtual void removeEffect() { }

    /// <summary>Holds a property of the hero until it is set again or the skill stops.</summary>
    /// <param name="pTag">The key of the share; the skill's tag without one.</param>
    public void setProperty(string property, double value, string? pTag = null) =>
        Hold((property, pTag ?? tag, PropertysInTrial.Contains(property)), value);

    public override void addUnitHurtType(IHurtParameters parameters) => parameters.addHurtSource(UnitHurtSource.Book);

    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var data = base.createBulletInstance(con, pos, damageRate);
        data.bookSource = bookData.id;
        return data;
    }

    /// <summary>The hero says the book's line, once in his life.</summary>
    public void triggerDialog()
    {
        if (hero.isNormal && BookConfig.dialog != null && mainData.triggerBookDialog(bookData))
            hero.startDialogue(LocalizedUtils.StringForKey(BookConfig.dialog), 0.7f);
    }

    /// <summary>Counts one more, and begins again when the goal is reached.</summary>
    protected static bool Counted(ref int counter, int goal)
    {
        if (++counter < goal)
            return false;

        counter = 0;
        return true;
    }

    protected static bool Chance(double probability) => RandomSync.CCRANDOM_0_1 <= probability;

    /// <summary>A plain strike of the hero's, as against a skill, a shot or a launch.</summary>
    protected static bool IsNormalHit(UnitHurtParameters hit) => hit.normal && hit.normalSource;

    /// <summary>With the chance "arate" the hit is critical, and the book's "mul" is its multiplier.</summary>
    protected void TryCritical(UnitHurtParameters hit)
    {
        if (hit.critical || !Chance(BookConfig.aRate))
            return;

        hit.updateCritChance(1);
        hit.updateCritDamageRate(bookData.finalMul);
    }

    /// <summary>The book's name rises over the hero's head.</summary>
    protected void ShowName() => textObject.addText(tag, bookData.name, 0.75f);

    /// <summary>Plays a figure once.</summary>
    protected void Flash(string figure, Vector2 place) =>
        FoeEffects.Put(figure, heroNode.parent!, place, SortingLayer.UnitEffect)?.runRemoveActionByAnimationAsINode("skill1");

    /// <summary>The foes within this range of his feet, the nearest first.</summary>
    protected List<Foe> FoesAround(float range) =>
        [.. hero.findRangeTarget(range, hero.footCenter).OrderBy(foe => Vector2.DistanceSquared(foe.footCenter, hero.footCenter))];

    /// <summary>As <see cref="setProperty"/>, but never as an extra rate.</summary>
    protected void SetPlainProperty(string property, double value) => Hold((property, tag, false), value);

    /// <summary>A figure at the hero's feet, among the effects on units. Whoever asks for it removes it.</summary>
    protected SkeletonAnimation? CreateEffect(string figure)
    {
        var effect = SkeletonAnimation_Init.getSkeletonAnimation(figure);
        if (effect == null)
            return null;

        heroNode.parent!.addChild(effect);
        effect.zLayer = SortingLayer.UnitEffect;
        effect.zOrder = 0;
        effect.enableSort = false;
        effect.xy = hero.footCenter;
        return effect;
    }

    private void Hold((string Property, string Key, bool ExtraRate) share, double value)
    {
        held.Add(share);
        if (share.ExtraRate)
            hero.setPropertyExtraRate(share.Property, share.Key, value);
        else
            hero.setPropertyValue(share.Property, share.Key, value);
    }

    private void ReleaseProperties()
    {
        foreach (var share in held.ToArray())
            Hold(share, 0);
        held.Clear();
    }
}
