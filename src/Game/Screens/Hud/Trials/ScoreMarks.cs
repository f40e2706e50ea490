namespace EducationUI;

/// <summary>The positions of the current score and of the best-score flag on a bar, both in percent.</summary>
public readonly record struct ScoreMarks(double Current, double Best)
{
    // The flag keeps a distance from the ends, and the bar from the flag.
    private const double FirstFlag = 15;
    private const double LastFlag = 85;
    private const double BeforeFlag = 5;

    /// <param name="hasFlag">Whether the best score is still ahead.</param>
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
