namespace Game.Battle;

/// <summary>The unit's skills, its states, and the objects that run with it.</summary>
public partial class Unit
{
    public SkillManager skillManager { get; private set; } = null!;

    /// <summary>Null for units without states.</summary>
    public StateMachine stateMachine { get; protected set; } = null!;

    public virtual bool needStateMachine => false;

    public State? currentState => needStateMachine ? stateMachine.currentState : null;

    public ExtendList<UnitObject> unitObjects { get; private set; } = null!;

    public bool unitObjectEnabled { get; private set; }

    /// <summary>Starts a skill that runs for a while.</summary>
    /// <param name="tag">The skill's purpose, see <see cref="Tag"/>.</param>
    /// <param name="needReset">If a skill with this tag is running, restarts it instead.</param>
    /// <param name="needRemove">If a skill with this tag is running, removes it first.</param>
    public SkillInterval? triggerSkillInterval(
        string className, string tag, bool needReset = false, Dictionary<string, object?>? parameters = null, bool needRemove = false) =>
        skillManager.triggerSkillInterval(className, tag, needReset, parameters, 0, needRemove);

    public void removeSkillBySkill(Skill skill) => skillManager.removeSkillBySkill(skill);

    public void removeSkillByTag(string tag) => skillManager.removeSkillByTag(tag);

    public void removeSkillsByTags(IReadOnlySet<string> tags) => skillManager.removeSkillsByTags(tags);

    public void removeSkillByPrefix(string prefix) => skillManager.removeSkillByPrefix(prefix);

    /// <summary>Adds an object that starts, runs and stops with the unit.</summary>
    public T addUnitObject<T>(T obj) where T : UnitObject
    {
        obj.unit = this;
        unitObjects.Add(obj);
        if (unitObjectEnabled)
            obj.start();
        return obj;
    }

    public T createUnitObject<T>() where T : UnitObject, new() => addUnitObject(new T());

    public bool removeUnitObject(UnitObject obj)
    {
        if (!unitObjects.Remove(obj))
            return false;

        obj.stop();
        return true;
    }

    protected virtual void initState()
    {
        if (needStateMachine)
            stateMachine = new StateMachine { unit = this };
    }

    protected virtual void startState() { }

    protected virtual void stopState()
    {
        if (needStateMachine)
            stateMachine.End(true);
    }

    protected virtual void updateState(float dt)
    {
        if (needStateMachine)
            stateMachine.Update(dt);
    }

    protected virtual void fixUpdateState(float dt)
    {
        if (needStateMachine)
            stateMachine.FixUpdate(dt);
    }

    protected virtual void lateUpdateState(float dt)
    {
        if (needStateMachine)
            stateMachine.LateUpdate(dt);
    }

    private void prepareUnitObject() => unitObjects = [];

    private void startUnitObject()
    {
        if (unitObjectEnabled)
            return;

        unitObjectEnabled = true;
        foreach (var obj in unitObjects.Array)
            obj.start();
    }

    private void updateUnitObject(float dt)
    {
        foreach (var obj in unitObjects.Array)
            obj.update(dt);
    }

    private void stopUnitObject()
    {
        if (!unitObjectEnabled)
            return;

        unitObjectEnabled = false;
        foreach (var obj in unitObjects.Array)
            obj.stop();
    }
}
