namespace Game.Meta;

/// <summary>How an energy refills.</summary>
public sealed class EnergyConfig : NSConfigObject
{
    public EnergyBasicConfig basic { get; private set; } = null!;

    public EnergyAddConfig add { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        var (steps, topUps) = (parameters.dictionaryValue("basic"), parameters.dictionaryValue("add"));
        basic = new(steps.intValue("base"), steps.intValue("limit"), steps.intValue("refreshTime"), steps.intValue("count", 1));
        add = new(topUps.intValue("count"), topUps.intValue("adsCount"));
    }
}

/// <summary>A new player has <c>baseValue</c> and gets <c>count</c> every <c>refreshTime</c> seconds, up to the limit.</summary>
public sealed record EnergyBasicConfig(int baseValue, int limit, int refreshTime, int count);

/// <summary>A tea break gives <c>count</c>, at most <c>adsCount</c> times a day.</summary>
public sealed record EnergyAddConfig(int count, int adsCount);
