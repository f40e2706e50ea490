namespace Game.Battle;

/// <summary>The foes that a foe calls into the fight.</summary>
public partial class Foe
{
    /// <summary>Creation parameters for one foe alone, which the foes that it creates don't inherit.</summary>
    private static readonly string[] OwnParameters = ["maxHealth", "health", "healthRate", "remainHealthRate", "split"];

    private ExtendList<FoeSummonObject>? _summonObjs;

    /// <summary>The foe calls back those whom it has summoned.</summary>
    public event Action? callSummonBackEvent;

    public FoeSummonBackStatus summonBackStatus { get; private set; }

    /// <summary>Sends a <see cref="FoeSummonMsg"/> to the foe that summoned this one.</summary>
    public Action<Foe, FoeSummonMsg>? uploadSummonAction { get; set; }

    /// <summary>Sends a <see cref="FoeSummonMsg"/> to all foes that this one has summoned.</summary>
    public Action<FoeSummonMsg>? distributeSummonAction { get; set; }

    public FoeSummonObject[] summonObjs => _summonObjs?.Array ?? [];

    /// <summary>Starts to summon others. That goes on whatever the foe does next.</summary>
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

    /// <param name="avatar">The new foe becomes an avatar of this one.</param>
    /// <param name="avatarHealthType">One of <see cref="FoeAvatarHealthType"/>.</param>
    /// <param name="index">The new foe's place within its batch.</param>
    public Foe? createFoe(FoeConfig foeConfig, Vector2 pos, bool avatar, int avatarHealthType, int index = 0)
    {
        var called = new FoeIns
        {
            foeConfig = foeConfig,
            preparePos = pos,
            foeIndex = index,
            atkIndex = index,
            isSummon = avatarHealthType != FoeAvatarHealthType.HealthClear,
        };
        return createFoe(InheritedParameters(), called, avatar, avatarHealthType);
    }

    /// <summary>Creates one more foe on this foe's side.</summary>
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

    /// <summary>Creates an illusion of a kind, with this foe's full health. The stage waits for it as for any foe.</summary>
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

    /// <summary>Adds a summoned foe to the foes that the stage waits for, with the chapter's rewards for summoned foes.</summary>
    public void CountAsCompany(ChapterSummonConfig worth)
    {
        (foeExp, foeGold, foeHonor, foeBattleGold) = (worth.exp, worth.gold, worth.honor, worth.battleGold);
        battleObject.addFoe(1);
    }

    private Dictionary<string, object?> InheritedParameters()
    {
        var parameters = new Dictionary<string, object?>(config ?? []);
        foreach (var key in OwnParameters)
            parameters.Remove(key);
        return parameters;
    }

    private void startSummon() => summonBackStatus = FoeSummonBackStatus.None;

    /// <summary>No foe is summoned into a fight that is over.</summary>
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

        // A foe that has the health of all those whom it summons leaves with the last of them, even if some of that health is
        // left.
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
