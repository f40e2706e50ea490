using EducationUI;

namespace Game.Battle;

/// <summary>
/// Something that runs on a unit for a while: an ability, a book, a buff, an effect. Subclasses override the events they need.
/// The unit's <see cref="SkillManager"/> starts a skill, passes on all events and ends it. A skill that throws an exception ends;
/// the battle goes on.
/// </summary>
public partial class Skill : NSObject
{
    public const string InvalidTag = "InvalidTag";

    private Scope? scope;

    /// <summary>The skill's class name.</summary>
    public string name { get; private set; } = "";

    /// <summary>The hash of the name, by which other skills refer to this one; see <see cref="SkillConfigObject"/>.</summary>
    public int nameHashCode { get; private set; }

    /// <summary>The unit with the skill. Set from <see cref="startWithUnit"/> to <see cref="stop"/>.</summary>
    public Unit unit { get; private set; } = null!;

    /// <summary>The tag by which the skill is found and removed.</summary>
    public string tag { get; set; } = InvalidTag;

    /// <summary>Whether the skill is paused. It still gets all events; what a pause means is up to the skill.</summary>
    public bool paused { get; private set; }

    public bool stopped { get; private set; }

    public bool started { get; private set; }

    /// <summary>Skills with a lower number get events first.</summary>
    public int order { get; set; }

    /// <summary>Rules for this skill and others on the same unit; null for most skills.</summary>
    public SkillConfigObject? skillInfo { get; internal set; }

    public SkillState state { get; internal set; }

    /// <summary>
    /// If false, the skill cannot be removed by its tag or by itself, only with all skills or with all that have certain tags.
    /// </summary>
    public bool canRemove { get; set; }

    /// <summary>The parameters with which the skill was created.</summary>
    public Dictionary<string, object?>? currentConfig { get; protected set; }

    public EducationNode mainNode => unit.mainNode;

    public EducationData mainData => unit.mainData;

    public UnitManager unitMgr => unit.unitMgr;

    public BattleScene battleScene => unit.battleScene;

    public BattleObject battleObject => unit.battleObject;

    internal bool Running => state == SkillState.Stay && !stopped;

    /// <summary>
    /// The skill's listeners: <c>Scope.Listen(hero, it => it.hurtEvent += OnHurt)</c>. Cleared when the skill stops, even after
    /// an exception.
    /// </summary>
    protected Scope Scope => scope ??= new Scope();

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        currentConfig = parameters;
        unit = null!;
        tag = InvalidTag;
        paused = false;
        stopped = false;
        name = GetType().Name;
        nameHashCode = name.GetHashCode();
        canRemove = true;
    }

    public virtual void startWithUnit(Unit unit)
    {
        this.unit = unit;
        started = true;
    }

    /// <param name="dispose">Whether the unit itself is removed for good.</param>
    public virtual void stop(bool dispose) => LetGo();

    /// <summary>Asked after the start and after each <see cref="update"/>: a skill that should go on returns false.</summary>
    public virtual bool isDone() => true;

    public virtual void update(float dt) { }

    public virtual void fixedUpdate(float dt) { }

    public virtual void pause() => paused = true;

    /// <returns>Whether the skill with that name may end this one.</returns>
    public virtual bool interrupt(string name) => true;

    /// <summary>
    /// Called before the start. A skill with rules of its own sets <see cref="skillInfo"/>; all others get those of their class.
    /// </summary>
    public virtual void getSkillInfo(Unit unit) => skillInfo = null;

    public virtual void beginContactWithEdge(Contact2D contact) { }

    /// <summary>Called when the unit was hurt and the loss of health is applied.</summary>
    public virtual void hurt(UnitHurtParameters parameters) { }

    public virtual void cure(double count) { }

    /// <returns>Whether the skill left a negative effect on the target. Then no other skill is asked.</returns>
    public virtual bool triggerNegative(HealthUnit target) => false;

    /// <summary>Called before the unit's health changes. The amount can still be changed, here and in the next step.</summary>
    public virtual void changeHealthByHurt(UnitHurtParameters parameters) { }

    public virtual void willChangeHealthByHurt(UnitHurtParameters parameters) { }

    public virtual void afterChangeHealthByHurt(UnitHurtParameters parameters) { }

    public virtual void startChapter(ISimpleChapterData chapterData) { }

    public virtual void upgradeAbilityAction(EquipmentAbilityInstance ability) { }

    public virtual void upgradeSkillAction(EquipmentSkillInstance skill) { }

    public virtual void upgradeCapAction(EquipmentCapInstance cap) { }

    public virtual void upgradeAtkAction(EquipmentAtkInstance atk) { }

    public virtual void enemyTriggerHitflyStart(Unit enemy) { }

    public virtual void enemyTriggerHitflyFallDown(Unit enemy) { }

    public virtual void enemyTriggerHitflyStop(Unit enemy) { }

    public virtual void enemyEnterDeath(Foe foe) { }

    public virtual void prepareEnterHitflyByHeroSkill(HeroSkillObjectByHitfly hitfly) { }

    /// <summary>The steps of every end that cannot fail.</summary>
    internal virtual void LetGo()
    {
        scope?.Clear();
        stopped = true;
        unit = null!;
    }
}
