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

    /// <summary>
    /// The configuration as it was loaded, until <see cref="Read()"/> has read it.
    /// </summary>
    private Dictionary<string, object?>? parameters;

    private bool isWaiting;

    [Read] public FoeBasicConfig basic { get; protected set; } = new();

    // Behaviour by stage; for attacks and pauses, then by name.
    public Dictionary<int, FoePrepareConfig> prepareConfigs { get => Read(ref field); private set; } = [];

    public Dictionary<int, FoeMoveConfig> moveConfigs { get => Read(ref field); private set; } = [];

    public Dictionary<int, Dictionary<string, FoeAttackConfig>> attackConfigs { get => Read(ref field); private set; } = [];

    public Dictionary<int, Dictionary<string, FoeDullConfig>> dullConfigs { get => Read(ref field); private set; } = [];

    public Dictionary<int, FoeShieldConfig> shieldConfigs { get => Read(ref field); private set; } = [];

    public FoePrepareConfig? prepareConfig { get => Read(ref field); private set; }

    public FoeMoveConfig? moveConfig { get => Read(ref field); private set; }

    public FoeAttackConfig? attackConfig { get => Read(ref field); private set; }

    public FoeDullConfig? dullConfig { get => Read(ref field); private set; }

    public int maxStage { get => Read(ref field); private set; } = 1;

    /// <summary>The classes of all its states.</summary>
    public string[] stateTypes { get => Read(ref field); private set; } = StateTypes;

    public FoeDeathConfig death { get => Read(ref field); private set; } = new();

    public FoeSpineConfig spine { get => Read(ref field); protected set; } = new();

    public FoeHurtConfig hurt { get => Read(ref field); private set; } = new();

    public FoeTransformConfig transform { get => Read(ref field); private set; } = new();

    public FoeRetransformConfig retransform { get => Read(ref field); private set; } = new();

    // Traits, which only some kinds have.
    public FoeCounterConfig? counter { get => Read(ref field); private set; }

    public FoeCounter2Config? counter2 { get => Read(ref field); private set; }

    public FoeCounter3Config? counter3 { get => Read(ref field); private set; }

    public FoeCounter4Config? counter4 { get => Read(ref field); private set; }

    public FoeCounter5Config? counter5 { get => Read(ref field); private set; }

    public FoeCounter6Config? counter6 { get => Read(ref field); private set; }

    public FoeCounter7Config? counter7 { get => Read(ref field); private set; }

    public FoeCounter8Config? counter8 { get => Read(ref field); private set; }

    public FoeCounter9Config? counter9 { get => Read(ref field); private set; }

    public FoeGroupCounterConfig? groupCounter { get => Read(ref field); private set; }

    public FoeConvertConfig? convert { get => Read(ref field); private set; }

    public FoeSplitConfig? split { get => Read(ref field); private set; }

    public FoeRangeConfig? range { get => Read(ref field); private set; }

    public FoeRageConfig? rage { get => Read(ref field); private set; }

    public FoeInvincibleConfig? invincible { get => Read(ref field); private set; }

    public FoeLeaveConfig? leave { get => Read(ref field); private set; }

    public FoeFollowDisappearConfig? followDisappear { get => Read(ref field); private set; }

    public FoeClearBuffConfig? clearBuff { get => Read(ref field); private set; }

    public FoeDodgeConfig? dodge { get => Read(ref field); private set; }

    public FoeFakeConfig? fake { get => Read(ref field); private set; }

    public bool isBoss => basic.type == FoeType.Boss;

    public bool isElite => basic.type == FoeType.Elite;

    public bool isMinion => basic.type == FoeType.Minion;

    public bool isStatic => basic.isStatic;

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => this.parameters = parameters;

    /// <summary>
    /// Attaches the body. It says which classes the rest of the configuration needs, which is read as soon as somebody asks for it: most kinds
    /// appear in no fight of the day.
    /// </summary>
    public void reload(FoePropertyConfigRoot propertyConfigRoot) => isWaiting = basic.reload(propertyConfigRoot);

    /// <summary>Reads the rest of the configuration, unless that has been done.</summary>
    public void Read()
    {
        if (!isWaiting)
            return;

        isWaiting = false;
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
    public override object copy()
    {
        Read();
        return MemberwiseClone();
    }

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

    /// <summary>For the properties that <see cref="Read()"/> sets.</summary>
    private T Read<T>(ref T property)
    {
        Read();
        return property;
    }

    private static bool IsThere(string stateType) => ClassNames.Find(stateType) != null;

    private void WarnWithout(object? config, string role)
    {
        if (config == null)
            Log.Warning($"enemy id:{id}.{role} is null");
    }
}
