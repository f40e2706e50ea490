namespace EducationUI;

/// <summary>Where a score stands on its bar, and where the flag at the player's best does, both in percent.</summary>
public readonly record struct ScoreMarks(double Current, double Best)
{
    // The flag keeps clear of the ends, and the bar of the flag.
    private const double FirstFlag = 15;
    private const double LastFlag = 85;
    private const double BeforeFlag = 5;

    /// <param name="hasFlag">The best still lies ahead.</param>
    public static ScoreMarks Of(double score, double best, double from, double to, bool hasFlag)
    {
        var (current, flag) = (Percent(score), Percent(best));
        if (!hasFlag)
            return new(current, flag);

        flag = Math.Clamp(flag, FirstFlag, LastFlag);
        return new(Math.Min(current, flag - BeforeFlag), flag);

        double Percent(double points) => to > from ? (points - from) * 100 / (to - from) : 100;
    }
}
