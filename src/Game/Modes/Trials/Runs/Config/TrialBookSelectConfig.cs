namespace Game.Modes;

/// <summary>Which books a run offers, and after which waves.</summary>
public sealed class TrialBookSelectConfig : NSConfigObject
{
    public List<ChapterQualityListConfig> bookList { get; private set; } = [];

    /// <summary>Numbers of waves, from 1 and ascending.</summary>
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
    /// <summary>Refreshes in one run, by the best quality of the offer.</summary>
    public Dictionary<int, int> refresh { get; private set; } = [];

    /// <summary>After so many offers each section ends. Guaranteed books are spread over the sections.</summary>
    public List<int> sections { get; private set; } = [];

    public List<ChapterBookSpecifyConfig> specifies { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        refresh = parameters.intDictValue("refresh");
        sections = parameters.intListValue("section");
        specifies = parameters.objectListValue<ChapterBookSpecifyConfig>("specify");
    }
}

/// <summary>A guarantee: books of one quality, or one certain book.</summary>
public sealed class ChapterBookSpecifyConfig : NSConfigObject
{
    public int bookQuality { get; private set; }

    public int bookId { get; private set; }

    /// <summary>How many. Successive runs take these in turn.</summary>
    public List<int> counts { get; private set; } = [];

    /// <summary>In any offer, and not one in each section.</summary>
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
