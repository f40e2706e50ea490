namespace Game.Events;

/// <summary>How an event's exchange says what is left of a ware.</summary>
/// <param name="Daily">Before the number of one that comes back every day.</param>
/// <param name="Weekly">The same for every seven days.</param>
/// <param name="Once">The same for one that never does.</param>
/// <param name="TellsLimit">Wares that come back also say how many there were.</param>
public sealed record ExchangeWords(string SoldOut, string Daily, string Weekly, string Once, bool TellsLimit = false)
{
    public static ExchangeWords Usual { get; } = new("已兑完", "本日限购:", "7日限购:", "剩余数量:", TellsLimit: true);

    public string LimitOf(LimitedCell<ExchangeCellConfig> cell)
    {
        var (words, comesBack) = cell.config.resetType switch
        {
            EventResetType.Day => (Daily, true),
            EventResetType.SevenDay => (Weekly, true),
            _ => (Once, false),
        };
        var limit = TellsLimit && comesBack ? $"/{cell.config.limit}" : "";
        return $"{LocalizedUtils.StringForKey(words)}{cell.remainCount}{limit}";
    }
}
