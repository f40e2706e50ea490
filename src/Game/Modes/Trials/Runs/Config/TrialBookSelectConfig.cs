namespace Game.Modes;

/// <summary>The books that a run offers, and the waves after which it does.</summary>
public sealed partial class TrialBookSelectConfig : NSConfigObject
{
    [Read] public List<ChapterQualityListConfig> bookList { get; private set; } = [];

    /// <summary>Numbers of waves, from 1, in ascending order.</summary>
    [Read] public List<int> bookStage { get; private set; } = [];

    [Read("bookRule")] public ChapterBookRuleConfig bookRuleConfig { get; private set; } = new();
}

public sealed partial class ChapterQualityListConfig : TechListConfig
{
    /// <summary>One of <see cref="BookQuality"/>.</summary>
    [Read] public int quality { get; private set; }
}

public sealed partial class ChapterBookRuleConfig : NSConfigObject
{
    /// <summary>Number of refreshes in a run, by the best quality of the offer.</summary>
    [Read] public Dictionary<int, int> refresh { get; private set; } = [];

    /// <summary>The number of offers at which each section ends. Guaranteed books are distributed over the sections.</summary>
    [Read("section")] public List<int> sections { get; private set; } = [];

    [Read("specify")] public List<ChapterBookSpecifyConfig> specifies { get; private set; } = [];
}

/// <summary>A guarantee: books of one quality, or a certain book.</summary>
public sealed partial class ChapterBookSpecifyConfig : NSConfigObject
{
    [Read] public int bookQuality { get; private set; }

    [Read] public int bookId { get; private set; }

    /// <summary>The number of books. Successive runs use these values in turn.</summary>
    [Read("count")] public List<int> counts { get; private set; } = [];

    /// <summary>Whether they may come in any offer, instead of one in each section.</summary>
    [Read] public bool randomPos { get; private set; }

    public int CountIn(int battleCount) => counts.Count == 0 ? 0 : counts[battleCount % counts.Count];
}
