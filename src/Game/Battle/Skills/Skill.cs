using EducationUI;

namespace Game.Battle;

/// <summary>
/// Something that runs on a unit for a while: an ability, a book, a buff, an effect. It overrides what it wants to hear of; the unit's
/// <see cref="SkillManager"/> starts it, tells it everything and ends it. A skill that throws ends, and the battle goes on without it.
/// </summary>
public class Skill : NSObject
{
    public const string InvalidTag = "InvalidTag";
    public const int UnknownId = 1000000;

    private Scope? scope;

    /// <summary>The name of its class.</summary>
    public string name { get; private set; } = "";

    /// <summary>By this other skills know it, see <see cref="SkillConfigObject"/>.</summary>
    public int nameHashCode { get; private set; }

    /// <summary>Who has it. Set from <see cref="startWithUnit"/> to <see cref="stop"/>.</summary>
    public Unit unit { get; private set; } = null!;

    /// <summary>By this it is found and removed.</summary>
    public string tag { get; set; } = InvalidTag;

    /// <summary>It goes on hearing everything; what a pause means is its own affair.</summary>
    public bool paused { get; private set; }

    public bool stopped { get; private set; }

    public bool started { get; private set; }

    /// <summary>Skills with a lower one hear of everything first.</summary>
    public int order { get; set; }

    /// <summary>How it gets on with other skills; none for most.</summary>
    public SkillConfigObject? skillInfo { get; internal set; }

    public SkillState state { get; internal set; }

    /// <summary>When false, it cannot be removed by its tag or by itself, only together with all others or all of some tags.</summary>
    public bool canRemove { get; set; }

    /// <summary>What it was made from.</summary>
    public Dictionary<string, object?>? currentConfig { get; private set; }

    /// <summary>Gives <see cref="currentConfig"/> back to the pool at the end.</summary>
    public bool pushBack { get; private set; }

    public NotificationCenter noticeCenter => unit.noticeCenter;

    public EducationNode mainNode => unit.mainNode;

    public EducationData mainData => unit.mainData;

    public UnitManager unitMgr => unit.unitMgr;

    public BattleScene battleScene => unit.battleScene;

    public CCNode battleNode => unit.battleNode;

    public BattleObject battleObject => unit.battleObject;

    internal bool Running => state == SkillState.Stay && !stopped;

    /// <summary>
    /// What it listens to: <c>Scope.Listen(hero, it => it.hurtEvent += OnHurt)</c>. Emptied when it stops, also when it breaks.
    /// </summary>
    protected Scope Scope => scope ??= new Scope();

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        ReadConfig(parameters);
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

    /// <param name="dispose">The unit itself is going for good.</param>
    public virtual void stop(bool dispose) => LetGo();

    /// <summary>Asked after the start and after each <see cref="update"/>: a skill that is to last says no.</summary>
    public virtual bool isDone() => true;

    public virtual void update(float dt) { }

    public virtual void fixedUpdate(float dt) { }

    public virtual void pause() => paused = true;

    public virtual void resume() => paused = false;

    /// <returns>Whether it gives way to the skill of that name.</returns>
    public virtual bool interrupt(string name) => true;

    public virtual bool checkCanSuicide() => true;

    /// <summary>
    /// Before the start. A skill with rules of its own sets <see cref="skillInfo"/>; all others get those of their class.
    /// </summary>
    public virtual void getSkillInfo(Unit unit) => skillInfo = null;

    public virtual void onClick() { }

    public virtual void updatePosition() { }

    public virtual void beginContactWithEdge(Contact2D contact) { }

    public virtual void beginContactWithRoom(Contact2D contact) { }

    public virtual void beginContactWithFoe(Contact2D contact) { }

    public virtual void beginContactWithHero(Contact2D contact) { }

    public virtual void interactUnit(Unit other) { }

    /// <summary>The unit was hurt, and all is counted.</summary>
    public virtual void hurt(UnitHurtParameters parameters) { }

    public virtual void cure(double count) { }

    /// <returns>Whether it did something to the target that counts as a negative effect. Then no other skill is asked.</returns>
    public virtual bool triggerNegative(HealthUnit target) => false;

    /// <summary>The unit's health is about to change. The amount can still be altered, here and in the next step.</summary>
    public virtual void changeHealthByHurt(UnitHurtParameters parameters) { }

    public virtual void willChangeHealthByHurt(UnitHurtParameters parameters) { }

    public virtual void afterChangeHealthByHurt(UnitHurtParameters parameters) { }

    public virtual void startHitFloat(Foe foe) { }

    public virtual void startChapter(ISimpleChapterData chapterData) { }

    public virtual void upgradeAbilityAction(EquipmentAbilityInstance ability) { }

    public virtual void upgradeSkillAction(EquipmentSkillInstance skill) { }

    public virtual void upgradeCapAction(EquipmentCapInstance cap) { }

    public virtual void upgradeAtkAction(EquipmentAtkInstance atk) { }

    public virtual void tryEnterHitFly(ref TryEnterHitFlyResult result) { }

    public virtual void enemyTriggerHitflyStart(Unit enemy) { }

    public virtual void enemyTriggerHitflyFallDown(Unit enemy) { }

    public virtual void enemyTriggerHitflyStop(Unit enemy) { }

    public virtual void enemyEnterDeath(Foe foe) { }

    public virtual void prepareEnterHitflyByHeroSkill(HeroSkillObjectByHitfly hitfly) { }

    public void recycleConfig()
    {
        if (currentConfig == null || !pushBack)
            return;

        DataUtils.Instance.pushDict(currentConfig);
        currentConfig = null;
    }

    /// <summary>The part of every end that cannot fail.</summary>
    internal void LetGo()
    {
        scope?.Clear();
        stopped = true;
        unit = null!;
        recycleConfig();
    }

    private protected void ReadConfig(Dictionary<string, object?>? parameters)
    {
        currentConfig = parameters;
        pushBack = parameters.boolValue("pushBack");
    }
}
