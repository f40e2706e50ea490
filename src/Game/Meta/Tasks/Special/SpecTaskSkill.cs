namespace Game.Battle;

/// <summary>The battle skill of a special task. The task with the id N has the class SpecTaskSkillN.</summary>
public abstract class SpecTaskSkill : HeroBaseSkill
{
    public SpecTaskData? specTaskData { get; private set; }

    public override void reloadParam(Dictionary<string, object?>? parameters) =>
        specTaskData = parameters?.GetValueOrDefault("data") as SpecTaskData;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (specTaskData == null)
            return;

        Scope.Listen(specTaskData, it =>
        {
            it.unlockAction += unlockAction;
            it.statAction += statAction;
            it.stayAction += stayAction;
            it.cooldownAction += cooldownAction;
        });
    }

    protected virtual void unlockAction(SpecTaskData task) { }

    protected virtual void statAction(SpecTaskData task) { }

    protected virtual void stayAction(SpecTaskData task) { }

    protected virtual void cooldownAction(SpecTaskData task) { }
}

/// <summary>
/// Raises the player's gold or honour while the boost runs. The property stays when the skill stops, because the boost goes on.
/// </summary>
public sealed class SpecTaskSkill1 : SpecTaskSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        removeProperty(); // the boost may have ended between two battles
        addProperty();
        Scope.Defer(removeProperty);
    }

    /// <summary>Needed because after a long absence the next offer follows without a cooldown.</summary>
    protected override void unlockAction(SpecTaskData task) => removeProperty();

    protected override void stayAction(SpecTaskData task) => addProperty();

    protected override void cooldownAction(SpecTaskData task) => removeProperty();

    private void addProperty()
    {
        if (specTaskData is { status: SpecTaskStatus.Stay, singleConfig.resource.propertyType: { } property })
            hero.mainData.setPropertyValue(property, tag, specTaskData.rate);
    }

    /// <summary>Clears the properties of all boosts, because the task may already offer the next one.</summary>
    private void removeProperty()
    {
        if (specTaskData is null or { status: SpecTaskStatus.Stay })
            return;

        var properties = specTaskData.config.list.Select(static variant => variant.resource?.propertyType);
        foreach (var property in properties.OfType<string>())
            hero.mainData.setPropertyValue(property, tag, 0);
    }
}

partial class Hero
{
    private void startSpecTask()
    {
        foreach (var task in mainData.specTaskDataRoot?.dataList ?? [])
        {
            var name = nameof(SpecTaskSkill) + task.id;
            triggerSkillInterval(name, name, needReset: true, new() { ["data"] = task });
        }
    }
}
