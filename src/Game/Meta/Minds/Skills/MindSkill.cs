namespace Game.Meta;

/// <summary>The skill of an inner art. It runs while the hero has the art.</summary>
public abstract class MindSkill : HeroBaseSkill
{
    public MindIns mindIns { get; private set; } = null!;

    public MindData mindData => mindIns.data;

    public override void reloadParam(Dictionary<string, object?>? parameters) => mindIns = (MindIns)parameters!["ins"]!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(mindData, it =>
        {
            it.upgradeAction += upgradeMindAction;
            it.completeAction += _ => completeTask(once: false, final: true);
            it.completeOnceAction += _ => completeTask(once: true, final: false);
        });
        Listen();
    }

    /// <summary>Gives the player a resource at once. The main screen shows it a moment later.</summary>
    public void addResourceByWindow(int id, double cnt, SimpleRewardSource source)
    {
        var reward = new SimpleRewardListConfig();
        reward.addResource(id, cnt, source);
        mainData.claimReward(reward, RewardChannel.Mind, temp: true);
        mainNode.addShowMindReward(id, cnt, tag, source, rewardDesc(cnt));
    }

    /// <summary>The title above the resource that the skill gives.</summary>
    public virtual string? rewardDesc(double cnt) => null;

    /// <summary>Subscribes to the events that trigger the skill. Use the scope, so that they end with it.</summary>
    protected virtual void Listen() { }

    protected virtual void upgradeMindAction(MindData mind) { }

    /// <summary>Called when a step of the art's task is complete (once), or the whole task (final).</summary>
    protected virtual void completeTask(bool once, bool final) { }
}
