namespace Game.Events;

/// <summary>The texts with which an event's exchange says how many of its goods are left.</summary>
/// <param name="Daily">Stands before the number left, for goods that are renewed every day.</param>
/// <param name="Weekly">The same for goods that are renewed every seven days.</param>
/// <param name="Once">The same for goods that are never renewed.</param>
/// <param name="TellsLimit">Whether goods that are renewed also show their limit.</param>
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
        return $"{LocalizedUtils.StringForKey(words)}{Math.Max(0, cell.remainCount)}{limit}";
    }
}
