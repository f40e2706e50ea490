/*
 * Describes the techs that a roguelike run can draw from, as a tree: a pool holds lists, and a
 * list may sort its tech ids into the levels s, a, b and c. The level tables and the weight table
 * read their own keys in initializeByParameters, because there the keys themselves are data. The
 * weights pair a level's letter with a number for a weighted draw. The constants at the end are
 * the strings that the type fields and the level keys are matched against.
 */
namespace Game.Modes;

/// <summary>The techs of a roguelike run with the same trigger, in lists by their effect.</summary>
public sealed partial class TrialRoguelikePoolConfig : NSConfigObject
{
    /// <summary>One of <see cref="TrialRoguelikePoolType"/>.</summary>
    [Read] public string type { get; private set; } = "";

    [Read] public List<TrialRoguelikeListConfig> tech { get; private set; } = [];
}

public sealed partial class TrialRoguelikeListConfig : TechListConfig
{
    /// <summary>One of <see cref="TrialRoguelikeListType"/>.</summary>
    [Read] public string type { get; private set; } = "";

    /// <summary>Replaces the plain list.</summary>
    public TrialRoguelikeLevelConfig? level { get; private set; }

    /// <summary>Used if the drawn level has no techs left.</summary>
    public TrialRoguelikeLevelConfig? levelbak { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        // Runs first so that the plain list's own set-up still happens; the level tables are then
        // added to it.
        base.initializeByParameters(parameters);
        (level, levelbak) = (Levels("level"), Levels("levelbak"));

        // A missing key gives null and not an empty table, so a reader can tell a list without
        // levels from one whose levels hold no techs.
        TrialRoguelikeLevelConfig? Levels(string key) =>
            parameters.containsKey(key) ? parameters.objectValueByDict<TrialRoguelikeLevelConfig>(key) : null;
    }
}

public sealed class TrialRoguelikeLevelConfig : NSConfigObject
{
    /// <summary>Tech ids by <see cref="TrialRoguelikeLevelType"/>, the best first.</summary>
    public OrderedDictionary<string, List<int>> all { get; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        // Goes through the fixed letters and not through the keys of the data, so the dictionary
        // has its entries in the order s, a, b, c however the data is sorted, and any other key is
        // ignored.
        foreach (var letter in TrialRoguelikeLevelType.All)
            all[letter] = parameters.intListValue(letter);
    }
}

public sealed class TrialRoguelikeLevelWeightConfig : NSConfigObject
{
    public List<TrialRoguelikeLevelWidthObject> weights { get; private set; } = [];

    /// <summary>
    /// Turns each key and its number into one entry: s with 10 and a with 30 give two entries of
    /// weight 10 and 30. Null parameters give an empty list. The keys are taken as they come,
    /// without a check against the known levels.
    /// </summary>
    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        weights = [.. (parameters ?? []).Keys.Select(key => new TrialRoguelikeLevelWidthObject(key, parameters.intValue(key)))];
}

public sealed class TrialRoguelikeLevelWidthObject : NSWeightObject
{
    /// <summary>
    /// The weight goes into the member inherited from NSWeightObject, where code that handles
    /// weighted objects in general finds it; only the level is added here.
    /// </summary>
    public TrialRoguelikeLevelWidthObject(string level, int weight) => (this.level, this.weight) = (level, weight);

    public string level { get; }
}

public static class TrialRoguelikePoolType
{
    public const string skill1 = "skill1";
    public const string skill2 = "skill2";
    public const string skill3 = "skill3";
    public const string attack = "attack";
    public const string common = "common";
    public const string backup = "backup";
}

/// <summary>Chain lightning, thunder palms, falling swords.</summary>
public static class TrialRoguelikeListType
{
    public const string sdl = "sdl";
    public const string tlz = "tlz";
    public const string lj = "lj";
    public const string backup = "backup";
}

public static class TrialRoguelikeLevelType
{
    public const string s = "s";
    public const string a = "a";
    public const string b = "b";
    public const string c = "c";

    /// <summary>
    /// A new level must be added here as well as above, since only the letters in this array are
    /// read from the data.
    /// </summary>
    public static readonly string[] All = [s, a, b, c];
}
