namespace Game.Events;

// The old trader's file has words of its own: goods lie in groups, and "refresh" by days and weeks.

public sealed class WYHDExchangeConfig : TicketExchangeConfig
{
    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        Read<WYHDExchangeCellConfig>(parameters, "groups");
}

public sealed class WYHDExchangeCellConfig : ExchangeCellConfig
{
    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (categoryId, resetType) = (parameters.intValue("groupId"), WYHDRefreshType.Of(parameters));
    }
}

public sealed class WYHDPackCellConfig : EventPackConfig
{
    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        resetType = WYHDRefreshType.Of(parameters);
    }
}

public static class WYHDRefreshType
{
    /// <returns>One of <see cref="EventResetType"/>.</returns>
    public static int Of(Dictionary<string, object?>? parameters) => parameters.stringValue("refresh", null) switch
    {
        "day" => EventResetType.Day,
        "week" => EventResetType.SevenDay,
        _ => EventResetType.None,
    };
}
