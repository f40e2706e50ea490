namespace Game.Battle;

/// <summary>The foes of a stage. It is won only when all foes that are counted here are gone.</summary>
public partial class BattleStageObject
{
    private readonly List<ChapterShapeObject> shapeList = [];
    private readonly Dictionary<int, ChapterShapeObject> shapeObjs = [];
    private readonly List<ChapterTeamObject> teamList = [];

    public event Action<Foe>? createFoeEvent;

    public List<Foe> foes { get; } = [];

    /// <summary>
    /// Somebody fights, or is still to come. While the last one falls, neither the clock nor a stray shot can take the victory away.
    /// </summary>
    public bool HasOpponents
    {
        get
        {
            foreach (var unit in unitMgr.activeEnemies())
            {
                if (unit is Foe { active: true, otherData.statDeath: false })
                    return true;
            }

            return baseStatus == BattleStageObjectStatus.Stay;
        }
    }

    /// <summary>Experience that the hero's weapon gets for each foe.</summary>
    public double foeExp { get; protected set; }

    public Foe createFoe(FoeIns ins, float remainHealthRate = 1)
    {
        Dictionary<string, object?> parameters = new()
        {
            ["ins"] = ins, ["config"] = ins.foeConfig, ["difficulty"] = difficulty, ["remainHealthRate"] = remainHealthRate,
        };
        var foe = (Foe)unitMgr.createFoe(parameters, ins);
        if (ins.isSummon && chapterConfig?.summon is { } summon)
            foe.CountAsCompany(summon);
        addFoe(foe);
        createFoeEvent?.Invoke(foe);
        return foe;
    }

    public void addFoe(Foe foe)
    {
        if (!foes.Contains(foe))
            foes.Add(foe);
    }

    public virtual Foe? WaveObj_CreateFoeAction(FoeIns? ins) => ins == null ? null : createFoe(ins);

    public virtual void reloadFoeExp() =>
        foeExp = totalFoeCount == 0 ? 0 : (WeaponDataHandler.Instance.configRoot?.waveExp ?? 0) / totalFoeCount;

    /// <summary>Adds foes to the number that are left, on a bar of the stage's own.</summary>
    public virtual void CountMoreFoes(int count) { }

    public virtual void unitMirrorEvent(Unit unit, Unit mirror)
    {
        if (unit is Foe foe && mirror is Foe likeness && foes.Contains(foe))
            addFoe(likeness);
    }

    /// <summary>
    /// The formation that a timeline names. Timelines with the same formation share it. Each has to release it with
    /// <see cref="removeShapeObject"/>.
    /// </summary>
    public ChapterShapeObject? addShapeObject(ChapterTimelineConfig timeline)
    {
        if (timeline.shapeConfig is not { } config)
            return null;

        if (!shapeObjs.TryGetValue(config.id, out var shape))
        {
            shape = new ChapterShapeObject { mainNode = mainNode, config = config };
            shapeList.Add(shape);
            shapeObjs[config.id] = shape;
            shape.start();
        }

        shape.refCount++;
        return shape;
    }

    public void removeShapeObject(ChapterShapeObject obj)
    {
        obj.refCount--;
        if (obj.refCount > 0)
            return;

        obj.stop();
        shapeList.Remove(obj);
        shapeObjs.Remove(obj.config.id);
    }

    public ChapterTeamObject? addTeamObject(ChapterTimelineObject timelineObj)
    {
        if (timelineObj.config.teamConfig is not { } config)
            return null;

        if (ClassNames.Find(config.className) is not { } type || Activator.CreateInstance(type) is not ChapterTeamObject team)
        {
            Engine.Log.Error($"team {config.id}: no team of the class {config.className}");
            return null;
        }

        team.mainNode = mainNode;
        team.config = config;
        team.timelineObj = timelineObj;
        teamList.Add(team);
        team.start();
        return team;
    }

    public void removeTeamObject(ChapterTeamObject obj)
    {
        if (teamList.Remove(obj))
            obj.stop();
    }

    protected void LetFoesLeave()
    {
        foreach (var enemy in unitMgr.activeEnemies())
            (enemy as Foe)?.enterLeaveState();
    }

    private void unitPushEvent(Unit unit)
    {
        if (unit is Foe foe && foes.Remove(foe))
            checkStageOver();
    }

    private void UpdateTeamsAndShapes(float dt)
    {
        // Goes backwards, because teams may be removed meanwhile.
        for (var i = teamList.Count - 1; i >= 0; i--)
        {
            var team = teamList[i];
            team.update(dt);
            if (team.deleteLater)
                removeTeamObject(team);
        }

        for (var i = 0; i < shapeList.Count; i++)
            shapeList[i].update(dt);
    }

    private void StopTeamsAndShapes()
    {
        foreach (var team in teamList.ToArray())
            removeTeamObject(team);
        foreach (var shape in shapeList)
            shape.stop();
        shapeList.Clear();
        shapeObjs.Clear();
    }
}
