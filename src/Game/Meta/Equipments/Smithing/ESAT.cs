namespace Game.Meta;

/// <summary>The numbers of a skill, an ability or a cap that an affix can raise.</summary>
public static class ESAT
{
    public const string AttackRate = "atkr";
    public const string AttackRate1 = "atkr1";
    public const string JGAttackRate = "jgatkr";
    public const string SignCount = "sc";
    public const string Duration = "dur";
    public const string Rate = "rate";
    public const string Count = "cnt";
    public const string Count2 = "cnt2";
    public const string Probability = "pro";
    public const string Mul = "mul";
    public const string Mul1 = "mul1";
    public const string MaxCount = "maxCnt";
    public const string MinCount = "minCnt";
    public const string DotRate = "dotr";
    public const string ARate = "arate";

    /// <summary>The rate that a cap has drawn from its range.</summary>
    public const string SDR = "sdr";
}
