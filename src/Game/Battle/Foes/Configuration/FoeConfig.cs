namespace Game.Battle;

/// <summary>
/// A kind of foe: its body, its behaviour in each stage of the fight, and its traits. Where a later stage has no entry, that of
/// the first stage counts.
/// </summary>
public partial class FoeConfig : NSConfigObject
{
    /// <summary>The states that every foe has.</summary>
    public static readonly string[] StateTypes =
    [
        State.FoePrepare, State.FoeMove, State.FoeAttack, State.FoeTransform, State.FoeRetransform, State.FoeDeath, State.FoeStun,
        State.FoeHitBack, State.FoeHitFly, State.FoeHitFloat, State.FoeDull, State.FoeLeave, State.FoeSuicide, State.FoeBlock, State.FoeLock,
        State.FoeHitOut, State.FoeSplit, State.FoeCombine, State.FoeFollowDisappear, State.FoeDisappear,
    ];

    /// <summary>The configuration as it was loaded, until <see cref="reload"/> has read it.</summary>
    private Dictionary<string, object?>? parameters;

    [Read] public FoeBasicConfig basic { get; protected set; } = new();

    // Behaviour by stage; for attacks and pauses, then by name.
    public Dictionary<int, FoePrepareConfig> prepareConfigs { get; private set; } = [];

    public Dictionary<int, FoeMoveConfig> moveConfigs { get; private set; } = [];

    public Dictionary<int, Dictionary<string, FoeAttackConfig>> attackConfigs { get; private set; } = [];

    public Dictionary<int, Dictionary<string, FoeDullConfig>> dullConfigs { get; private set; } = [];

    public Dictionary<int, FoeShieldConfig> shieldConfigs { get; private set; } = [];

    public FoePrepareConfig? prepareConfig { get; private set; }

    public FoeMoveConfig? moveConfig { get; private set; }

    public FoeAttackConfig? attackConfig { get; private set; }

    public FoeDullConfig? dullConfig { get; private set; }

    public int maxStage { get; private set; } = 1;

    /// <summary>The classes of all its states.</summary>
    public string[] stateTypes { get; private set; } = StateTypes;

    public FoeDeathConfig death { get; private set; } = new();

    public FoeSpineConfig spine { get; protected set; } = new();

    public FoeHurtConfig hurt { get; private set; } = new();

    public FoeTransformConfig transform { get; private set; } = new();

    public FoeRetransformConfig retransform { get; private set; } = new();

    // Traits, which only some kinds have.
    public FoeCounterConfig? counter { get; private set; }

    public FoeCounter2Config? counter2 { get; private set; }

    public FoeCounter3Config? counter3 { get; private set; }

    public FoeCounter4Config? counter4 { get; private set; }

    public FoeCounter5Config? counter5 { get; private set; }

    public FoeCounter6Config? counter6 { get; private set; }

    public FoeCounter7Config? counter7 { get; private set; }

    public FoeCounter8Config? counter8 { get; private set; }

    public FoeCounter9Config? counter9 { get; private set; }

    public FoeGroupCounterConfig? groupCounter { get; private set; }

    public FoeConvertConfig? convert { get; private set; }

    public FoeSplitConfig? split { get; private set; }

    public FoeRangeConfig? range { get; private set; }

    public FoeRageConfig? rage { get; private set; }

    public FoeInvincibleConfig? invincible { get; private set; }

    public FoeLeaveConfig? leave { get; private set; }

    public FoeFollowDisappearConfig? followDisappear { get; private set; }

    public FoeClearBuffConfig? clearBuff { get; private set; }

    public FoeDodgeConfig? dodge { get; private set; }

    public FoeFakeConfig? fake { get; private set; }

    public bool isBoss => basic.type == FoeType.Boss;

    public bool isElite => basic.type == FoeType.Elite;

    public bool isMinion => basic.type == FoeType.Minion;

    public bool isStatic => basic.isStatic;

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => this.parameters = parameters;

    /// <summary>Attaches the body, which says which classes the rest of the configuration needs, and reads that.</summary>
    public void reload(FoePropertyConfigRoot propertyConfigRoot)
    {
        if (!basic.reload(propertyConfigRoot))
            return;

        try
        {
            ReadStages();
            ReadComponents();
        }
        catch (Exception error) when (!BadValue.PassedBy($"config.{id}", error) && BadValue.Caused(error))
        {
            BadValue.Report("foe", error);
        }

        parameters = null;
    }

    public FoePrepareConfig? getPrepareConfig(int stage) => prepareConfigs.GetValueOrDefault(stage) ?? prepareConfig;

    public FoeMoveConfig? getMoveConfig(int stage) => moveConfigs.GetValueOrDefault(stage) ?? moveConfig;

    public FoeShieldConfig? getShieldConfig(int stage) => shieldConfigs.GetValueOrDefault(stage);

    public FoeDullConfig? getDullConfig(int stage, string key = State.Dull) =>
        (dullConfigs.GetValueOrDefault(stage) ?? dullConfigs.GetValueOrDefault(1))?.GetValueOrDefault(key) ?? dullConfig;

    public FoeAttackConfig? getAttackConfig(int stage, string key) =>
        attackConfigs.GetValueOrDefault(stage)?.GetValueOrDefault(key) ?? attackConfigs.GetValueOrDefault(1)?.GetValueOrDefault(key)
            ?? attackConfig;

    /// <summary>
    /// The class that plays a role in a stage; the default one if that class doesn't exist, so that the foe still fights.
    /// </summary>
    /// <param name="otherKey">A name that may have a class of its own, such as that of one attack.</param>
    public string getStateType(int stage, string key, string defaultStateType, string? otherKey)
    {
        if (basic.categoryConfig?.State is not { Count: > 0 } states)
            return defaultStateType;

        var named = !string.IsNullOrEmpty(otherKey);
        if (stage > 1 && states.TryGetValue($"stage{stage}{(named ? otherKey : key)}", out var found)
            || named && states.TryGetValue(otherKey!, out found)
            || states.TryGetValue(key, out found))
            return IsThere(found) ? found : defaultStateType;
        return defaultStateType;
    }

    /// <summary>A shallow copy, which shares all its parts with the original.</summary>
    public override object copy() => MemberwiseClone();

    /// <summary>The last stage, or 1 when there is only one entry, whatever its stage.</summary>
    private static int LastStage(ICollection<int> stages) => stages.Count > 1 ? stages.Max() : 1;

    private void ReadStages()
    {
        initializePrepareConfig(parameters, State.Prepare, nameof(FoePrepareConfig), prepareConfigs = []);
        initializeStateConfig(parameters, State.Move, nameof(FoeMoveConfig), moveConfigs = []);
        initializeDullConfig(parameters, State.Dull, nameof(FoeDullConfig), dullConfigs = []);
        initializeAttackConfig(parameters, State.Attack, nameof(FoeMeleeAttackConfig), attackConfigs = []);
        prepareConfig = prepareConfigs.GetValueOrDefault(1);
        moveConfig = moveConfigs.GetValueOrDefault(1);
        dullConfig = dullConfigs.GetValueOrDefault(1)?.GetValueOrDefault(State.Dull);
        attackConfig = attackConfigs.GetValueOrDefault(1)?.GetValueOrDefault(State.Attack);
        WarnWithout(prepareConfig, State.Prepare);
        WarnWithout(moveConfig, State.Move);
        WarnWithout(attackConfig, State.Attack);
        stateTypes = basic.categoryConfig is { State.Count: > 0 } category
            ? [.. StateTypes, .. category.State.Values.Where(IsThere)]
            : StateTypes;
        maxStage = Math.Max(LastStage(moveConfigs.Keys), LastStage(attackConfigs.Keys));
    }

    private void ReadComponents()
    {
        shieldConfigs = parameters.objectDictValueByDict<FoeShieldConfig>("shield");
        death = parameters.objectValue<FoeDeathConfig>("death");
        spine = parameters.objectValue<FoeSpineConfig>("spine");
        hurt = parameters.objectValue<FoeHurtConfig>("hurt");
        transform = parameters.objectValue<FoeTransformConfig>("transform");
        retransform = parameters.objectValue<FoeRetransformConfig>("retransform");
        counter = parameters.objectIfThere<FoeCounterConfig>("counter");
        counter2 = parameters.objectIfThere<FoeCounter2Config>("counter2");
        counter3 = parameters.objectIfThere<FoeCounter3Config>("counter3");
        counter4 = parameters.objectIfThere<FoeCounter4Config>("counter4");
        counter5 = parameters.objectIfThere<FoeCounter5Config>("counter5");
        counter6 = parameters.objectIfThere<FoeCounter6Config>("counter6");
        counter7 = parameters.objectIfThere<FoeCounter7Config>("counter7");
        counter8 = parameters.objectIfThere<FoeCounter8Config>("counter8");
        counter9 = parameters.objectIfThere<FoeCounter9Config>("counter9");
        groupCounter = parameters.objectIfThere<FoeGroupCounterConfig>("groupCounter");
        convert = parameters.objectIfThere<FoeConvertConfig>("convert");
        split = parameters.objectIfThere<FoeSplitConfig>("split");
        range = parameters.objectIfThere<FoeRangeConfig>("range");
        rage = parameters.objectIfThere<FoeRageConfig>("rage");
        invincible = parameters.objectIfThere<FoeInvincibleConfig>("invincible");
        leave = parameters.objectIfThere<FoeLeaveConfig>("leave");
        followDisappear = parameters.objectIfThere<FoeFollowDisappearConfig>("followDisappear");
        clearBuff = parameters.objectIfThere<FoeClearBuffConfig>("clearBuff");
        dodge = parameters.objectIfThere<FoeDodgeConfig>("dodge");
        fake = parameters.objectIfThere<FoeFakeConfig>("fake");
    }

    private static bool IsThere(string stateType) => ClassNames.Find(stateType) != null;

    private void WarnWithout(object? config, string role)
    {
        if (config == null)
            Log.Warning($"enemy id:{id}.{role} is null");
    }
}
