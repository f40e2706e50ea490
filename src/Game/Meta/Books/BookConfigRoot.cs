namespace Game.Meta;

/// <summary>All books, the property sets that they share, and the prices of sect books.</summary>
public sealed partial class BookConfigRoot : SimpleConfigRoot<BookConfig>
{
    /// <summary>Prices in Contribution, by a book's place in its sect. The last price also serves all further books.</summary>
    [Read] public List<double> unlockCostBySectBook { get; private set; } = [];

    [Read] public Dictionary<int, BookPropertyConfig> property { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var book in configList)
            book.setPropertyCon(property.GetValueOrDefault(BookPropertyId.Q1));
        foreach (var set in property.Values)
        {
            foreach (var bookId in set.list)
            {
                if (getConfig(bookId) is { } book)
                    book.setPropertyCon(set);
                else
                    Log.Error($"bookconfig:{bookId} not found");
            }
        }
    }

    /// <summary>Sets where the books among these rewards come from.</summary>
    public void SetSource(SimpleRewardListConfig rewards, BookUnlockType type, int index)
    {
        foreach (var reward in rewards.Where(static reward => reward.rewardType == SimpleRewardType.Book))
            getConfig(reward.rewardId)?.setUnlockType(type, index);
    }
}

/// <summary>Battle properties that each of the listed books gives once it is learned.</summary>
public sealed partial class BookPropertyConfig : NSConfigObject
{
    public Dictionary<string, double> property { get; private set; } = [];

    [Read] public List<int> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        var values = parameters.dictionaryValue("property") ?? [];
        property = values.Keys.ToDictionary(static key => key, key => values.doubleValue(key));
    }
}

public static class BookPropertyId
{
    /// <summary>The set for all books that no other set lists.</summary>
    public const int Q1 = 1;
    public const int Q2 = 2;
    public const int Q3 = 3;
    public const int Q4 = 4;
    public const int Q5 = 5;
}
