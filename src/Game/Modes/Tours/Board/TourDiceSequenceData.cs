namespace Game.Modes;

/// <summary>The player's position in the predetermined rolls.</summary>
public sealed class TourDiceSequenceData : UnitSimpleData<TourDiceSequenceConfig>
{
    public const int Over = -1;

    public int index { get; private set; }

    /// <summary>Returns the next result.</summary>
    public int getCurId() => index < config.list.Count ? config.list[index++] : Over;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["i"] = index;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        index = parameters.intValue("i");
    }
}
