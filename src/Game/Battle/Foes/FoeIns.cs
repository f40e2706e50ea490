namespace Game.Battle;

/// <summary>
/// What a foe is worth in this battle, and what it is about to do: whoever makes a foe fills one in, and the foe's states read and change it.
/// This file is its life from stage to stage; the others are its attacks, its shield, and the classes that play its roles.
/// </summary>
public partial class FoeIns : HealthUnitIns
{
    private static readonly FoeConfig Nobody = Filled<FoeConfig>();
    private static readonly FoePrepareConfig NoPrepare = Filled<FoePrepareConfig>();
    private static readonly FoeMoveConfig NoMove = Filled<FoeMoveConfig>();

    public event Action<int>? increaseStageEvent;
    public event Action<int>? decreaseStageEvent;

    /// <summary>It knows where it goes next.</summary>
    public event Action<int>? updateNextStageEvent;

    /// <summary>How far it is with the change to another stage, and how far that goes.</summary>
    public event Action<float, float>? updateStageEvent;

    public event Action<FoeIns>? rageStartEvent;
    public event Action? rageStopEvent;

    /// <summary>Gets the seconds that went by, and when it will rage.</summary>
    public event Action<FoeIns, float, float>? rageUpdateEvent;

    public FoeConfig foeConfig { get; set; } = Nobody;

    public float scale { get; set; } = 1;

    /// <summary>One of <see cref="FoeType"/>.</summary>
    public int type { get; private set; }

    /// <summary>Its way of fighting, from 1.</summary>
    public int stage { get; private set; }

    public int nextStage { get; private set; }

    /// <summary>Its place in the order in which its stages follow each other.</summary>
    public int followupStageIndex { get; set; }

    /// <summary>Goes before the state that would follow.</summary>
    public string? nextStateType { get; set; }

    /// <summary>Where it is to appear; 0,0 leaves that to the foe.</summary>
    public Vector2 preparePos { get; set; }

    /// <summary>Seconds until it appears.</summary>
    public float prepareDelay { get; set; }

    public bool ignoreStun { get; set; }

    public bool ignoreHitFloat { get; set; }

    public bool ignoreLock { get; set; }

    public bool ignoreDamageText { get; set; }

    /// <summary>It is company for others.</summary>
    public bool isSummon { get; set; }

    /// <summary>It acts as others tell it, and goes with them.</summary>
    public bool isGroupCtrl { get; set; }

    public bool isGroupCtrlFinish { get; set; }

    /// <summary>One of those who make up the stage.</summary>
    public bool mainTimeline { get; set; }

    /// <summary>A part or a likeness of another foe.</summary>
    public bool isIllusion { get; set; }

    /// <summary>Its place within its batch. Where configuration has lists, each place has its entry.</summary>
    public int foeIndex { get; set; }

    /// <summary>Its number among the attacks of a group.</summary>
    public int atkIndex { get; set; }

    /// <summary>What it has in common with the other parts of its split.</summary>
    public FoeSplitIndexObject? splitIndexObj { get; set; }

    /// <summary>The formation in which it appears.</summary>
    public ChapterShapeObject? shapeObj { get; set; }

    /// <summary>Says when it may walk and attack.</summary>
    public ChapterTeamObject? teamObj { get; set; }

    /// <summary>There once the foe is on the field.</summary>
    public BattleObject? battleObject { get; set; }

    /// <summary>The foe itself, while it is on the field.</summary>
    public Foe? foe => unit as Foe;

    public FoePrepareConfig prepareConfig => foeConfig.getPrepareConfig(stage) ?? NoPrepare;

    public FoeMoveConfig moveConfig => foeConfig.getMoveConfig(stage) ?? NoMove;

    public FoeDeathConfig deathConfig => foeConfig.death;

    public FoeLeaveConfig? leaveConfig => foeConfig.leave;

    public FoeSpineConfig spineConfig => foeConfig.spine;

    public bool followupStage => foeConfig.convert is { followup.Count: > 0 };

    /// <summary>It counts for the stage.</summary>
    public bool statCount => true;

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

    /// <summary>The change itself comes later, with a state.</summary>
    public void updateNextStage(int nextStage)
    {
        if (this.nextStage == nextStage)
            return;

        this.nextStage = nextStage;
        updateNextStageEvent.Tell(nextStage);
        if (foe is { } changed)
            changed.battleObject.triggerFoeUpdateNextStage(changed);
    }

    /// <summary>It goes alive, but counts as dead.</summary>
    public void triggerLeave() => changeHealth(-currentHealth);

    public void changeAttackRate(string key, double rate) => attackObj.setBaseRate(key, rate);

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
