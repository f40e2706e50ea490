namespace Game.Samples;

/// <summary>What the automatic player has met, over all the sittings of a journey.</summary>
public sealed class JourneyLog
{
    private readonly Dictionary<string, int> leftLit = [];
    private int best;
    private double lastGain, lastProgress, power, arrival;

    /// <summary>Hours of play, and the best stage reached by then. A row for each new one.</summary>
    public List<(double Hours, int Stage)> Stages { get; } = [];

    /// <summary>The classes of all windows that came up.</summary>
    public SortedSet<string> Windows { get; } = new(StringComparer.Ordinal);

    /// <summary>All that he has ever tried just to see what it does.</summary>
    internal HashSet<string> Touched { get; } = [];

    /// <summary>What only led him to the till.</summary>
    internal HashSet<string> OnSale { get; } = [];

    /// <summary>The stage that has stopped him last, and how often in a row.</summary>
    internal int Wall { get; set; }

    internal int Defeats { get; set; }

    /// <summary>So many tabs he has gone to in their turn.</summary>
    internal int Errands { get; set; }

    public double Hours { get; private set; }

    /// <summary>The longest play without a new best stage.</summary>
    public double LongestStall { get; private set; }

    /// <summary>The longest play without progress.</summary>
    public double LongestStandstill { get; private set; }

    /// <summary>Hours of play since the last progress.</summary>
    internal double Standstill => Hours - lastProgress;

    public int Sittings { get; private set; }

    /// <summary>Sittings that ended without progress, which is a new best stage or a hero who is a fiftieth stronger.</summary>
    public int IdleSittings { get; private set; }

    /// <summary>Badges that have not gone out for days, although he follows every badge.</summary>
    public IEnumerable<string> StuckBadges => leftLit.Where(badge => badge.Value >= 6).Select(static badge => badge.Key).Order();

    public double? MinutesTo(int stage) => Stages.FindIndex(reached => reached.Stage >= stage) is >= 0 and var row ? Stages[row].Hours * 60 : null;

    internal void Note(double seconds, int stage, double power)
    {
        Hours += seconds / 3600;
        LongestStall = Math.Max(LongestStall, Hours - lastGain);
        LongestStandstill = Math.Max(LongestStandstill, Hours - lastProgress);
        if (stage > best || power > this.power * 1.02)
            (lastProgress, this.power) = (Hours, Math.Max(power, this.power));
        if (stage <= best)
            return;

        (best, lastGain) = (stage, Hours);
        Stages.Add((Hours, stage));
    }

    /// <summary>Whatever has gone out meanwhile has been dealt with, even if it soon has a reason to light up again.</summary>
    /// <param name="lit">The badges that are lit by themselves.</param>
    internal HashSet<string> Look(IEnumerable<string> lit)
    {
        var now = lit.ToHashSet();
        foreach (var key in leftLit.Keys.Where(key => !now.Contains(key)).ToArray())
            leftLit.Remove(key);
        return now;
    }

    /// <param name="lit">The badges that are lit by themselves.</param>
    internal void EndSitting(IEnumerable<string> lit)
    {
        Sittings++;
        IdleSittings += lastProgress < arrival ? 1 : 0;
        arrival = Hours;
        foreach (var key in Look(lit))
            leftLit[key] = leftLit.GetValueOrDefault(key) + 1;
    }
}
