using EducationUI;

namespace Game.Store;

/// <summary>A benefit of a patron card. It exists while the card is active.</summary>
public abstract class PatronSkillObj
{
    protected EducationData mainData { get; private set; } = null!;

    protected PatronData patronData { get; private set; } = null!;

    protected PatronSkillConfig skillConfig { get; private set; } = null!;

    protected Scope Scope { get; } = new();

    /// <returns>Null, with an error, for a type without a class.</returns>
    public static PatronSkillObj? Start(EducationNode mainNode, PatronData card, PatronSkillConfig skill)
    {
        if (ClassNames.Find(skill.ClassName) is not { } type || Activator.CreateInstance(type) is not PatronSkillObj benefit)
        {
            Log.Error($"card {card.id} names the benefit {skill.ClassName}, which does not exist");
            return null;
        }

        (benefit.mainData, benefit.patronData, benefit.skillConfig) = (mainNode.mainData, card, skill);
        benefit.start();
        return benefit;
    }

    /// <param name="dispose">Whether the main screen ends, not the card.</param>
    public virtual void stop(bool dispose) => Scope.Clear();

    protected abstract void start();
}

public sealed class PatronGemPerDaySkillObj : PatronSkillObj
{
    protected override void start() => Scope.Listen(patronData, it => it.getDailyRewardEvent += reward =>
        reward.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, skillConfig.value)));
}

/// <summary>Adds a fraction of a resource to a reward.</summary>
public abstract class PatronRewardSkillObj : PatronSkillObj
{
    protected SimpleRewardSource Source => new() { type = SimpleRewardSourceType.Patron, patronData = patronData, desc = skillConfig.desc };

    protected void reloadReward(SimpleRewardListConfig reward, int resource)
    {
        foreach (var entry in reward.Where(entry => entry.rewardType == SimpleRewardType.Resource && entry.rewardId == resource))
            entry.addExtraCount("patron", skillConfig.value * entry.baseCount, Source);
    }
}

/// <summary>More gold from breakthroughs and resets.</summary>
public sealed class PatronGoldBoostSkillObj : PatronRewardSkillObj
{
    protected override void start() => Scope.Listen(mainData, it =>
    {
        it.addBreakthroughRewardEvent += reward => reloadReward(reward, Resource.Gold);
        it.setLastResetRewardAction += reward => reloadReward(reward, Resource.Gold);
    });
}

/// <summary>More from the trials of gold and of iron.</summary>
public sealed class PatronExtraTrialRewardSkillObj : PatronRewardSkillObj
{
    private static readonly Dictionary<string, int> ResourceOfTrial = new() { ["gold"] = Resource.Gold, ["iron"] = Resource.Iron };

    protected override void start() => Scope.Listen(mainData, it =>
    {
        it.updateTrialFinalRewardEvent += (trial, reward) =>
        {
            if (ResourceOfTrial.TryGetValue(trial.dataRoot.trialKey, out var resource))
                reloadReward(reward, resource);
        };
        it.checkTrialAdditionSourceEvent += (root, sources) =>
        {
            if (ResourceOfTrial.ContainsKey(root.trialKey))
                sources.Add(Source);
        };
    });
}

/// <summary>Raises the limit of an energy.</summary>
public abstract class PatronLimitSkillObj(string property) : PatronSkillObj
{
    public override void stop(bool dispose)
    {
        if (!dispose)
            Set(0);
        base.stop(dispose);
    }

    protected override void start() => Set(skillConfig.value);

    private void Set(double value) => mainData.setPropertyValue(property, $"patron{patronData.id}", value);
}

public sealed class PatronMaxSTCountSkillObj() : PatronLimitSkillObj(BattleProperty.MaxSTCount);

public sealed class PatronMaxResetCountSkillObj() : PatronLimitSkillObj(BattleProperty.ResetEnergyLimit);
