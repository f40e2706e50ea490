namespace Game.Modes;

/// <summary>The books that a run offers, and the waves after which it does.</summary>
public sealed class TrialBookSelectConfig : NSConfigObject
{
    public List<ChapterQualityListConfig> bookList { get; private set; } = [];

    /// <summary>Numbers of waves, from 1, in ascending order.</summary>
    public List<int> bookStage { get; private set; } = [];

    public ChapterBookRuleConfig bookRuleConfig { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        bookList = parameters.objectListValue<ChapterQualityListConfig>("bookList");
        bookStage = parameters.intListValue("bookStage");
        bookRuleConfig = parameters.objectValueByDict<ChapterBookRuleConfig>("bookRule");
    }
}

public sealed class ChapterQualityListConfig : TechListConfig
{
    /// <summary>One of <see cref="BookQuality"/>.</summary>
    public int quality { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        quality = parameters.intValue("quality");
    }
}

public sealed class ChapterBookRuleConfig : NSConfigObject
{
    /// <summary>Number of refreshes in a run, by the best quality of the offer.</summary>
    public Dictionary<int, int> refresh { get; private set; } = [];

    /// <summary>The number of offers at which each section ends. Guaranteed books are distributed over the sections.</summary>
    public List<int> sections { get; private set; } = [];

    public List<ChapterBookSpecifyConfig> specifies { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        refresh = parameters.intDictValue("refresh");
        sections = parameters.intListValue("section");
        specifies = parameters.objectListValue<ChapterBookSpecifyConfig>("specify");
    }
}

/// <summary>A guarantee: books of one quality, or a certain book.</summary>
public sealed class ChapterBookSpecifyConfig : NSConfigObject
{
    public int bookQuality { get; private set; }

    public int bookId { get; private set; }

    /// <summary>The number of books. Successive runs use these values in turn.</summary>
    public List<int> counts { get; private set; } = [];

    /// <summary>Whether they may come in any offer, instead of one in each section.</summary>
    public bool randomPos { get; private set; }

    public int CountIn(int battleCount) => counts.Count == 0 ? 0 : counts[battleCount % counts.Count];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        bookQuality = parameters.intValue("bookQuality");
        bookId = parameters.intValue("bookId");
        counts = parameters.intListValue("count");
        randomPos = parameters.boolValue("randomPos");
    }
}
