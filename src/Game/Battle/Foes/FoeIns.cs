namespace Game.Battle;

/// <summary>
/// The values of one foe in this battle, and what it is about to do. Whoever creates a foe fills one in; the foe's states read
/// and change it. This file holds its course from stage to stage; the others its attacks, its shield, and the classes that play
/// its roles.
/// </summary>
public partial class FoeIns : HealthUnitIns
{
    private static readonly FoeConfig Nobody = Filled<FoeConfig>();
    private static readonly FoePrepareConfig NoPrepare = Filled<FoePrepareConfig>();
    private static readonly FoeMoveConfig NoMove = Filled<FoeMoveConfig>();

    public event Action<int>? increaseStageEvent;
    public event Action<int>? decreaseStageEvent;

    /// <summary>The foe's next stage was chosen. Gets its number.</summary>
    public event Action<int>? updateNextStageEvent;

    /// <summary>Gets the seconds that have passed towards the next stage, and the seconds that it takes.</summary>
    public event Action<float, float>? updateStageEvent;

    public event Action<FoeIns>? rageStartEvent;
    public event Action? rageStopEvent;

    /// <summary>Gets the seconds that have passed, and the seconds after which the foe rages.</summary>
    public event Action<FoeIns, float, float>? rageUpdateEvent;

    public FoeConfig foeConfig { get; set; } = Nobody;

    public float scale { get; set; } = 1;

    /// <summary>One of <see cref="FoeType"/>.</summary>
    public int type { get; private set; }

    /// <summary>The current stage of the fight, from 1.</summary>
    public int stage { get; private set; }

    public int nextStage { get; private set; }

    /// <summary>Position in the configured order of stages.</summary>
    public int followupStageIndex { get; set; }

    /// <summary>The state that the foe enters next, in place of the one that would follow.</summary>
    public string? nextStateType { get; set; }

    /// <summary>Where the foe appears; 0,0 leaves that to its entrance.</summary>
    public Vector2 preparePos { get; set; }

    /// <summary>Seconds until the foe appears.</summary>
    public float prepareDelay { get; set; }

    public bool ignoreStun { get; set; }

    public bool ignoreLock { get; set; }

    public bool ignoreDamageText { get; set; }

    /// <summary>A foe that others have summoned, or that comes on top of the stage's normal ones.</summary>
    public bool isSummon { get; set; }

    /// <summary>An unseen leader, which fights by means of the foes that it has summoned.</summary>
    public bool isGroupCtrl { get; set; }

    /// <summary>The foe comes from a timeline that the stage's configuration marks as main.</summary>
    public bool mainTimeline { get; set; }

    /// <summary>A part or an illusion of another foe.</summary>
    public bool isIllusion { get; set; }

    /// <summary>The foe's place within its batch. Lists in the configuration have an entry for each place.</summary>
    public int foeIndex { get; set; }

    /// <summary>The foe's number among those that attack together.</summary>
    public int atkIndex { get; set; }

    /// <summary>What all parts of one split share.</summary>
    public FoeSplitIndexObject? splitIndexObj { get; set; }

    /// <summary>The formation in which the foe appears.</summary>
    public ChapterShapeObject? shapeObj { get; set; }

    /// <summary>Says when the foe may walk and attack.</summary>
    public ChapterTeamObject? teamObj { get; set; }

    /// <summary>Set once the foe is on the field.</summary>
    public BattleObject? battleObject { get; set; }

    /// <summary>The foe itself, while it is on the field.</summary>
    public Foe? foe => unit as Foe;

    public FoePrepareConfig prepareConfig => foeConfig.getPrepareConfig(stage) ?? NoPrepare;

    public FoeMoveConfig moveConfig => foeConfig.getMoveConfig(stage) ?? NoMove;

    public FoeDeathConfig deathConfig => foeConfig.death;

    public FoeLeaveConfig? leaveConfig => foeConfig.leave;

    public bool followupStage => foeConfig.convert is { followup.Count: > 0 };

    /// <summary>Whether the stage's number of remaining foes includes this one.</summary>
    public bool statCount => SummonedFoes.OfLeader(foeConfig) == null;

    public override double attack => base.attack * (1 + (battleObject == null ? 0
        : type == FoeType.Boss ? battleObject.bossNormalAttackRate : battleObject.foeNormalAttackRate));

    public override void init()
    {
        base.init();
        attackSkillObjs = [];
    }

    public override void reloadDataByConfig(UnitInsParameters parameters)
    {
        base.reloadDataByConfig(parameters);
        stage = 0;
        type = foeConfig.basic.type;
        nextStage = 1;
        if (followupStage)
        {
            var order = foeConfig.convert!.followup;
            nextStage = order[followupStageIndex++ % order.Count];
        }

        increaseStage();
        currentStunCount = foeConfig.basic.stunTriggerCount; // the first stun hits
    }

    public void increaseStage()
    {
        EnterStage();
        increaseStageEvent.Tell(stage);
    }

    public void decreaseStage()
    {
        EnterStage();
        decreaseStageEvent.Tell(stage);
    }

    /// <summary>Chooses the foe's next stage. The foe enters it later, with a state.</summary>
    public void updateNextStage(int nextStage)
    {
        if (this.nextStage == nextStage)
            return;

        this.nextStage = nextStage;
        updateNextStageEvent.Tell(nextStage);
        if (foe is { } changed)
            changed.battleObject.triggerFoeUpdateNextStage(changed);
    }

    /// <summary>Takes all health of a foe that leaves alive, so that it counts as dead.</summary>
    public void triggerLeave() => changeHealth(-currentHealth);

    public void triggerUpdateStage(float progress, float max) => updateStageEvent?.Invoke(progress, max);

    public void triggerRageStart() => rageStartEvent.Tell(this);

    public void triggerRageStop() => rageStopEvent.Tell();

    public void triggerRageUpdate(float seconds, float at) => rageUpdateEvent?.Invoke(this, seconds, at);

    private static T Filled<T>() where T : NSObject, new()
    {
        var made = new T();
        made.initialize([]);
        return made;
    }

    private void EnterStage()
    {
        stage = nextStage;
        resetCooldown();
        resetRange();
        setAttack(FoeAttackType.Normal, "attack1");
        moveCount = 0;
        attackCount = 0;
    }
}
