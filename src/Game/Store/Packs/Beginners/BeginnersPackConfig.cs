namespace Game.Store;

/// <summary>The contents of the beginners' pack, and the stages and duration of its offer.</summary>
public sealed partial class BeginnersPackConfig : NSConfigObject
{
    /// <summary>A schedule in <c>open.json</c>. The offer only pops up at a new stage while that is open.</summary>
    [Read] public int open { get; private set; }

    [Read] public string name { get; private set; } = "";

    [Read] public HDAppearanceConfig appearance { get; private set; } = new();

    [Read] public List<string> activeModule { get; private set; } = [];

    [Read] public int shopProductId { get; private set; }

    /// <summary>The first stage at which it pops up.</summary>
    public int unlockLv { get; private set; }

    /// <summary>The stage from which it pops up every <see cref="lvInterval"/> stages.</summary>
    public int lvLowerLimit { get; private set; }

    public int lvInterval { get; private set; }

    /// <summary>The last stage at which it is offered.</summary>
    public int lvUpperLimit { get; private set; }

    /// <summary>Hours for which it stays on sale after it has popped up.</summary>
    public int displayHours { get; private set; }

    public int validDaysSinceBuy { get; private set; }

    /// <summary>One list for each day; the first comes with the purchase.</summary>
    public List<SimpleRewardListConfig> packContent { get; private set; } = [];

    public ShopProductConfig Product => ShopProductDataHandler.Instance.configRoot.getConfig(shopProductId)!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        packContent = [.. parameters.listValue("packContent")?.Select(static day => new SimpleRewardListConfig(day)) ?? []];
        applyOverride(parameters);
    }

    /// <summary>Replaces the given stages and times, and keeps the others.</summary>
    public void applyOverride(Dictionary<string, object?>? overrideParams)
    {
        unlockLv = overrideParams.intValue("unlockLv", unlockLv);
        lvLowerLimit = overrideParams.intValue("lvLowerLimit", lvLowerLimit);
        lvUpperLimit = overrideParams.intValue("lvUpperLimit", lvUpperLimit);
        lvInterval = overrideParams.intValue("lvInterval", lvInterval);
        displayHours = overrideParams.intValue("displayHours", displayHours);
        validDaysSinceBuy = overrideParams.intValue("validDaysSinceBuy", validDaysSinceBuy);
    }
}
