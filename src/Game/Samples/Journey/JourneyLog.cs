namespace Game.Samples;

/// <summary>The results of the automatic player over all sittings of a journey.</summary>
public sealed class JourneyLog
{
    private readonly Dictionary<string, int> leftLit = [];
    private int best;
    private double lastGain, lastProgress, power, arrival, nextLook, powerAtLook;

    /// <summary>Hours of play and the best stage at that time, with a row for each new best stage.</summary>
    public List<(double Hours, int Stage)> Stages { get; } = [];

    /// <summary>The stages that he won for the first time and by himself, and the part of his health that he lacked at the worst moment.</summary>
    public List<(int Stage, double Wounds)> Wins { get; } = [];

    /// <summary>The stages that he lost or won only with bought life or time, and whether he fell. Otherwise his time was up.</summary>
    public List<(int Stage, bool HasFallen)> Losses { get; } = [];

    /// <summary>The classes of all windows that were opened.</summary>
    public SortedSet<string> Windows { get; } = new(StringComparer.Ordinal);

    /// <summary>Elements that were tried out of curiosity.</summary>
    internal HashSet<string> Touched { get; } = [];

    /// <summary>Elements that only led to the till.</summary>
    internal HashSet<string> OnSale { get; } = [];

    /// <summary>The stage that stopped the hero last, and the number of defeats there in a row.</summary>
    internal int Wall { get; set; }

    internal int Defeats { get; set; }

    /// <summary>Counts the visits of tabs.</summary>
    internal int Errands { get; set; }

    public double Hours { get; private set; }

    /// <summary>The longest play without a new best stage, in hours.</summary>
    public double LongestStall { get; private set; }

    /// <summary>The longest play without progress, in hours.</summary>
    public double LongestStandstill { get; private set; }

    /// <summary>Hours of play since the last progress.</summary>
    internal double Standstill => Hours - lastProgress;

    public int Sittings { get; private set; }

    /// <summary>Sittings without progress. Progress is a new best stage, or a hero who is 2 % stronger for a minute.</summary>
    public int IdleSittings { get; private set; }

    /// <summary>Badges that did not go out once during the last six sittings, although the player follows every badge.</summary>
    public IEnumerable<string> StuckBadges => leftLit.Where(badge => badge.Value >= 6).Select(static badge => badge.Key).Order();

    public double? MinutesTo(int stage) => Stages.FindIndex(reached => reached.Stage >= stage) is >= 0 and var row ? Stages[row].Hours * 60 : null;

    internal void Note(double seconds, int stage, double power)
    {
        Hours += seconds / 3600;
        LongestStall = Math.Max(LongestStall, Hours - lastGain);
        LongestStandstill = Math.Max(LongestStandstill, Hours - lastProgress);
        if (Hours >= nextLook)
        {
            // While he tries on other pieces or learns his books anew, he may be stronger for seconds than he stays.
            var lasting = Math.Min(power, powerAtLook);
            (nextLook, powerAtLook) = (Hours + 1 / 60.0, power);
            if (lasting > this.power * 1.02)
                (lastProgress, this.power) = (Hours, lasting);
        }

        if (stage <= best)
            return;

        (best, lastGain, lastProgress) = (stage, Hours, Hours);
        Stages.Add((Hours, stage));
    }

    /// <summary>Forgets the badges that have gone out meanwhile, even if they soon light up again.</summary>
    /// <param name="lit">The badges that are lit, without those that only repeat one below them.</param>
    internal HashSet<string> Look(IEnumerable<string> lit)
    {
        var now = lit.ToHashSet();
        foreach (var key in leftLit.Keys.Where(key => !now.Contains(key)).ToArray())
            leftLit.Remove(key);
        return now;
    }

    /// <param name="lit">The badges that are lit, without those that only repeat one below them.</param>
    internal void EndSitting(IEnumerable<string> lit)
    {
        Sittings++;
        IdleSittings += lastProgress < arrival ? 1 : 0;
        arrival = Hours;
        foreach (var key in Look(lit))
            leftLit[key] = leftLit.GetValueOrDefault(key) + 1;
    }
}
