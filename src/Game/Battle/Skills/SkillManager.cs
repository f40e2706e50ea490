namespace Game.Battle;

/// <summary>
/// Runs the skills of one unit. Skills can be started and ended at any time; requests during the skills' update wait until all of
/// them are updated. Every event of the unit is passed to each skill, in their order, by the method with the same name.
/// </summary>
public sealed partial class SkillManager
{
    private readonly Dictionary<string, SkillConfigObject> skillConfig;
    private readonly ExtendList<Skill> toAdds = [];
    private ExtendList<Skill> skills = new() { autoUpdate = false };
    private bool updateLocked;

    /// <param name="skillConfig">Rules by skill name, see <see cref="DataUtils.unitSkillConfig"/>.</param>
    public SkillManager(Dictionary<string, SkillConfigObject> skillConfig) => this.skillConfig = skillConfig;

    public Unit unit { get; set; } = null!;

    /// <summary>False after <see cref="stop"/>: no skill can start any more.</summary>
    public bool enabled { get; private set; } = true;

    public int numberOfRunningSkills => skills.Count;

    /// <summary>Starts a skill by its class name.</summary>
    /// <param name="needReset">If a skill with that tag is running, only restarts its time.</param>
    /// <param name="needRemove">Ends a running skill with that tag first.</param>
    /// <returns>The skill, even if another one prevents its start. Null if it cannot be created.</returns>
    public SkillInterval? triggerSkillInterval(
        string className, string tag, bool needReset, Dictionary<string, object?>? parameters, int order = 0, bool needRemove = false)
    {
        if (needRemove)
            removeSkillByTag(tag);
        if (needReset && getSkillByTag(tag) is SkillInterval running)
        {
            Tell(running, static (skill, parameters) => ((SkillInterval)skill).resetElapsed(parameters), parameters);
            return running;
        }

        if (Make(className, parameters) is not { } skill)
            return null;

        skill.tag = tag;
        skill.order = order;
        addSkill(skill);
        return skill;
    }

    public SkillInterval? triggerSkillInterval(string className, string tag, Dictionary<string, object?>? parameters) =>
        triggerSkillInterval(className, tag, needReset: false, parameters);

    /// <summary>
    /// Starts a skill unless a running one prevents it. It pauses and ends others as <see cref="SkillConfigObject"/> defines.
    /// </summary>
    public void addSkill(Skill skill)
    {
        if (!enabled)
            return;

        if (updateLocked)
        {
            if (skill.state == SkillState.None)
            {
                skill.state = SkillState.ToAdd;
                toAdds.Add(skill);
            }

            return;
        }

        if (Ask(skill, static (skill, manager) => manager.Start(skill), this))
            removeSkill(skill, autoRemove: true);
    }

    /// <param name="autoRemove">Whether to remove it from the list at once. Pass false when ending several skills together.</param>
    public void removeSkill(Skill skill, bool autoRemove)
    {
        if (updateLocked)
        {
            MarkForRemoval(skill);
            return;
        }

        if (skill.state is not (SkillState.Stay or SkillState.UpdateRemove or SkillState.ToRemove))
            return;

        skill.state = SkillState.Remove;
        Stop(skill, dispose: false);
        if (autoRemove)
            ForgetRemoved();
    }

    public void removeSkillBySkill(Skill skill)
    {
        if (skill.canRemove)
            MarkForRemoval(skill);
        cleanRemoveTodoThings();
    }

    public void removeSkillByTag(string tag) =>
        RemoveWhere(static (skill, tag) => skill.canRemove && StringConvert.equals(skill.tag, tag), tag);

    public void removeSkillByPrefix(string tagPrefix) => RemoveWhere(
        static (skill, prefix) => skill.canRemove && skill.tag.StartsWith(prefix, StringComparison.Ordinal), tagPrefix);

    /// <summary>Ends all skills with these tags, including those that cannot be removed one by one.</summary>
    public void removeSkillsByTags(IReadOnlySet<string> tags) => RemoveWhere(static (skill, tags) => tags.Contains(skill.tag), tags);

    public void removeSkillsExceptTag(string tag) => RemoveWhere(static (skill, tag) => !StringConvert.equals(skill.tag, tag), tag);

    public void removeAllSkills(bool dispose)
    {
        foreach (var skill in skills.ToArray)
            Stop(skill, dispose);

        toAdds.Clear();
        skills.Clear();
    }

    public Skill? getSkillByTag(string tag)
    {
        foreach (var skill in skills.ToArray)
        {
            if (StringConvert.equals(skill.tag, tag))
                return skill;
        }

        return null;
    }

    /// <param name="all">If false, leaves out the skills that were added since the last frame.</param>
    public IEnumerable<Skill> getAllSkills(bool all)
    {
        foreach (var skill in all ? skills.ToArray : skills.Array)
        {
            if (skill.Running)
                yield return skill;
        }
    }

    public SkillConfigObject? getSkillInfo(Skill skill) =>
        skill.skillInfo ??= skillConfig.GetValueOrDefault(skill.name);

    public void update(float dt)
    {
        var running = skills.ToArray;
        var anyDone = false;
        updateLocked = true;
        foreach (var skill in running)
        {
            if (skill.Running)
                Tell(skill, static (skill, dt) => skill.update(dt), dt);
            // The update may have ended other skills, this one, or the whole unit.
            if (skill.state > SkillState.Stay || skill.stopped || !Ask(skill, static (skill, _) => skill.isDone(), 0))
                continue;

            skill.state = SkillState.UpdateRemove;
            anyDone = true;
        }

        updateLocked = false;
        if (anyDone)
            RemoveAllIn(running, SkillState.UpdateRemove);
    }

    /// <summary>Ends and starts the skills that were requested during the update.</summary>
    public void midUpdate(float dt)
    {
        cleanTodoThings();
        skills.update(dt);
    }

    public void cleanTodoThings()
    {
        cleanRemoveTodoThings();
        cleanAddTodoThings();
    }

    /// <summary>Ends all skills for good.</summary>
    public void stop(bool dispose)
    {
        if (!enabled)
            return;

        removeAllSkills(dispose);
        (unit, enabled, skills) = (null!, false, []);
    }

    private static SkillInterval? Make(string className, Dictionary<string, object?>? parameters)
    {
        try
        {
            var skill = DataUtils.Instance.getObject<SkillInterval>(className)
                ?? throw new InvalidCastException($"{className} is no {nameof(SkillInterval)}");
            skill.initialize(parameters);
            return skill;
        }
        catch (Exception error)
        {
            BattleFaults.Report($"实例化{className}时出错", error);
            return null;
        }
    }

    private static void MarkForRemoval(Skill skill)
    {
        if (skill.state <= SkillState.Stay)
            skill.state = SkillState.ToRemove;
    }

    private static void Stop(Skill skill, bool dispose)
    {
        if (skill.stopped)
            return;

        try
        {
            skill.stop(dispose);
        }
        catch (Exception error)
        {
            BattleFaults.Report($"skill {skill.name}", error);
            skill.LetGo();
        }
    }

    /// <returns>Whether the skill is done already.</returns>
    private bool Start(Skill skill)
    {
        skill.getSkillInfo(unit);
        if (getSkillInfo(skill) is { } info)
        {
            if (Others(skill, info.canPreventBy).Any())
                return false;

            foreach (var other in Others(skill, info.canPause))
                Tell(other, static (other, _) => other.pause(), 0);
            foreach (var other in Others(skill, info.canInterrupt))
            {
                if (Ask(other, static (other, name) => other.interrupt(name), skill.name))
                    removeSkill(other, autoRemove: true);
            }
        }

        skills.Insert(PlaceFor(skill), skill);
        skill.state = SkillState.Stay;
        skill.startWithUnit(unit);
        return skill.isDone();
    }

    /// <summary>
    /// The running skills with these names, as they were at the start of the frame: skills that start together don't affect each
    /// other.
    /// </summary>
    private IEnumerable<Skill> Others(Skill skill, int[]? names) =>
        from name in names ?? []
        from other in skills.Array
        where other != skill && other.nameHashCode == name
        select other;

    /// <summary>The index for a new skill: behind all with the same order.</summary>
    private int PlaceFor(Skill skill)
    {
        var place = skills.Count;
        while (place > 0 && skills[place - 1].order > skill.order)
            place--;
        return place;
    }

    /// <summary>Calls a skill. If it throws an exception, it is ended and the answer is false.</summary>
    private bool Ask<T>(Skill skill, Func<Skill, T, bool> question, T argument)
    {
        try
        {
            return question(skill, argument);
        }
        catch (Exception error)
        {
            EndBroken(skill, error);
            return false;
        }
    }

    private void Tell<T>(Skill skill, Action<Skill, T> hear, T news)
    {
        try
        {
            hear(skill, news);
        }
        catch (Exception error)
        {
            EndBroken(skill, error);
        }
    }

    internal void EndBroken(Skill skill, Exception error)
    {
        BattleFaults.Report($"skill {skill.name}", error);
        removeSkill(skill, autoRemove: true);
    }

    private void RemoveWhere<T>(Func<Skill, T, bool> unwanted, T argument)
    {
        foreach (var skill in skills.ToArray)
        {
            if (unwanted(skill, argument))
                MarkForRemoval(skill);
        }

        cleanRemoveTodoThings();
    }

    private void cleanRemoveTodoThings()
    {
        if (!updateLocked)
            RemoveAllIn(skills.ToArray, SkillState.ToRemove);
    }

    private void cleanAddTodoThings()
    {
        if (updateLocked || toAdds.Count == 0)
            return;

        var added = toAdds.ToArray;
        toAdds.Clear();
        foreach (var skill in added)
        {
            // A skill that was removed before its start is never started.
            if (skill.state == SkillState.ToAdd)
                addSkill(skill);
        }
    }

    private void RemoveAllIn(Skill[] candidates, SkillState state)
    {
        var any = false;
        foreach (var skill in candidates)
        {
            if (skill.state != state)
                continue;

            removeSkill(skill, autoRemove: false);
            any = true;
        }

        if (any)
            ForgetRemoved();
    }

    private void ForgetRemoved() => skills.RemoveAll(static skill => skill.state == SkillState.Remove);
}
