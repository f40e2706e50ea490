namespace Game.Events;

/// <summary>Something to buy for an event's points.</summary>
/// <param name="listKey">The key under which the file says what one purchase gives.</param>
public abstract class PointRewardConfig(string listKey) : NSConfigObject
{
    /// <summary>What one purchase gives.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public int cost { get; private set; }

    /// <summary>How often in a run; -1 for no limit.</summary>
    public int count { get; private set; }

    public bool isSpecial { get; private set; }

    /// <summary>He may buy as many as he can pay for at once.</summary>
    public bool canPurchaseAll { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        reward = parameters.objectValue<SimpleRewardListConfig>(listKey);
        cost = parameters.intValue("cost");
        count = parameters.intValue("count", 1);
        isSpecial = parameters.boolValue("isSpecial");
        canPurchaseAll = parameters.boolValue("canPurchaseAll");
    }
}
