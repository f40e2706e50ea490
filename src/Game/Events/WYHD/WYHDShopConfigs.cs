namespace Game.Events;

// The old trader's file has keys of its own: goods lie in "groups", and "refresh" tells whether they return each day or each
// week.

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
        categoryId = parameters.intValue("groupId");
        resetType = WYHDRefreshType.getRefreshType(parameters.stringValue("refresh", null));
    }
}

public sealed class WYHDPackCellConfig : EventPackConfig
{
    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        resetType = WYHDRefreshType.getRefreshType(parameters.stringValue("refresh", null));
    }
}

public static class WYHDRefreshType
{
    /// <returns>One of <see cref="EventResetType"/>.</returns>
    public static int getRefreshType(string? val) => val switch
    {
        "day" => EventResetType.Day,
        "week" => EventResetType.SevenDay,
        _ => EventResetType.None,
    };
}
