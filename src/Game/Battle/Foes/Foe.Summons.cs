namespace Game.Battle;

/// <summary>Others whom a foe brings into the fight.</summary>
public partial class Foe
{
    /// <summary>What the maker of a foe says of that one alone: those whom it brings have their own.</summary>
    private static readonly string[] OwnParameters = ["maxHealth", "health", "healthRate", "remainHealthRate", "split"];

    private ExtendList<FoeSummonObject>? _summonObjs;

    /// <summary>Those whom it has called are to come back to it.</summary>
    public event Action? callSummonBackEvent;

    /// <summary>One of <see cref="FoeSummonBackStatus"/>.</summary>
    public int summonBackStatus { get; private set; }

    /// <summary>Tells the one who called this foe a <see cref="FoeSummonMsg"/>.</summary>
    public Action<Foe, int>? uploadSummonAction { get; set; }

    /// <summary>Tells all whom this foe has called a <see cref="FoeSummonMsg"/>.</summary>
    public Action<int>? distributeSummonAction { get; set; }

    public FoeSummonObject[] summonObjs => _summonObjs?.Array ?? [];

    /// <summary>Begins to call others. That goes on whatever the foe does next.</summary>
    public FoeSummonObject addSummonObject(FoeSummonConfig config, HealthUnit? attackTarget)
    {
        var summon = new FoeSummonObject { unit = this, config = config, attackTarget = attackTarget };
        summon.createUnitAction += SummonObject_CreateUnitAction;
        summon.deleteUnitAction += SummonObject_DeleteUnitAction;
        summon.start();
        (_summonObjs ??= []).Add(summon);
        return summon;
    }

    public void removeSummonObject(FoeSummonObject obj)
    {
        if (_summonObjs?.Remove(obj) == true)
            obj.stop();
    }

    public void startSummonBack()
    {
        summonBackStatus = FoeSummonBackStatus.Stay;
        callSummonBackEvent.Tell();
    }

    public void stopSummonBack()
    {
        summonBackStatus = FoeSummonBackStatus.None;
        callSummonBackEvent = null;
    }

    public virtual void SummonObject_CreateUnitAction(FoeSummonUnitConfig config, Foe foe) { }

    public virtual void SummonObject_DeleteUnitAction(Unit unit) { }

    /// <param name="avatar">It belongs to this foe.</param>
    /// <param name="avatarHealthType">One of <see cref="FoeAvatarHealthType"/>.</param>
    /// <param name="index">Its place within its batch.</param>
    public Foe? createFoe(FoeConfig foeConfig, Vector2 pos, bool avatar, int avatarHealthType, int index = 0)
    {
        var called = new FoeIns
        {
            foeConfig = foeConfig,
            preparePos = pos,
            foeIndex = index,
            isSummon = avatarHealthType != FoeAvatarHealthType.HealthClear,
        };
        return createFoe(InheritedParameters(), called, avatar, avatarHealthType);
    }

    /// <summary>One more on this foe's side.</summary>
    public Foe? createFoe(Dictionary<string, object?> parameters, FoeIns ins, bool avatar, int avatarHealthType)
    {
        parameters["config"] = ins.foeConfig;
        parameters["ins"] = ins;
        var unit = group switch
        {
            UnitGroup.Foe => unitMgr.createFoe(parameters, ins),
            UnitGroup.Npc => unitMgr.createNpc(parameters, ins),
            _ => null,
        };
        if (unit is not Foe made)
            return null;

        if (avatar)
            (avatarType == FoeAvatarType.Avatar ? mainFoe : this)?.addAvatar(made, avatarHealthType);
        if (group == UnitGroup.Foe && ins.isSummon && battleObject.chapterConfig is { } chapter)
            made.CountAsCompany(chapter.summon);
        battleObject.triggerUnitMirror(this, made);
        return made;
    }

    /// <summary>An illusion of that kind, with this foe's full health. The stage waits for it as for any foe.</summary>
    public Foe? CreateIllusion(int kind, Vector2 pos)
    {
        if (FindKind(kind) is not { } found)
            return null;

        var parameters = InheritedParameters();
        parameters["sourceUnit"] = this;
        parameters["health"] = parameters["maxHealth"] = healthIns.maxHealth;
        var made = createFoe(
            parameters, new FoeIns { foeConfig = found, preparePos = pos, isIllusion = true }, false, FoeAvatarHealthType.HealthNone);
        if (made?.group == UnitGroup.Foe)
            battleObject.addFoe(1);
        return made;
    }

    public void removeFoe(Foe foe, bool avatar)
    {
        if (avatar)
            removeAvatar(foe);
    }

    /// <summary>It comes on top of the stage's foes, and leaves behind what company leaves.</summary>
    public void CountAsCompany(ChapterSummonConfig worth)
    {
        (foeExp, foeGold, foeHonor, foeBattleGold) = (worth.exp, worth.gold, worth.honor, worth.battleGold);
        battleObject.addFoe(1);
    }

    public override Unit? createMirror(HealthUnitMirrorParameters parameters)
    {
        var own = InheritedParameters();
        own["ins"] = new FoeIns { foeConfig = foeConfig, preparePos = parameters.pos };
        own["healthRate"] = parameters.healthRate;
        own["health"] = healthIns.maxHealth * parameters.healthRate;
        if (unitMgr.createFoe(own, foeConfig) is not Foe mirror)
            return null;

        battleObject.triggerUnitMirror(this, mirror);
        return mirror;
    }

    private Dictionary<string, object?> InheritedParameters()
    {
        var parameters = new Dictionary<string, object?>(config ?? []);
        foreach (var key in OwnParameters)
            parameters.Remove(key);
        return parameters;
    }

    private void startSummon() => summonBackStatus = FoeSummonBackStatus.None;

    /// <summary>Nobody is called into a fight that is over.</summary>
    private void updateSummon(float dt)
    {
        if (_summonObjs == null || battleObject.battleStatus is < BattleStatus.Start or > BattleStatus.WaveReward)
            return;

        foreach (var summon in summonObjs)
        {
            summon.update(dt);
            if (summon.deleteLater)
                removeSummonObject(summon);
        }

        // Who lives only in those whom it calls goes with the last of them, also when that one took some of its health along.
        if (_summonObjs.Count == 0 && active && !ins.isGroupCtrl && Does(State.Prepare)
            && foeConfig.prepareConfig?.summon is { avatarHeathType: FoeAvatarHealthType.HealthClear })
            enterLeaveState();
    }

    private void stopSummon()
    {
        foreach (var summon in summonObjs)
            removeSummonObject(summon);
        stopSummonBack();
    }
}
