namespace Game.Battle;

/// <summary>A hit, or a shot that will hit.</summary>
public interface IMayBeCritical
{
    /// <summary>Without it, it is never a critical one.</summary>
    CritData? critData { get; set; }
}

/// <summary>How skills give it a chance to be critical, and raise that.</summary>
public static class CriticalChances
{
    public static void addCrit(this IMayBeCritical hit, double rate, double mul, double mulRate = 0, double independentCritMulRate = 0) =>
        hit.critData = new CritData
        {
            critChance = rate,
            critDamageRate = mul,
            critMulRate = mulRate,
            independentCritMulRate = independentCritMulRate,
        };

    /// <summary>A hit that had no chance so far begins with its plain damage, or a critical one would be weaker than others.</summary>
    public static void updateCrit(this IMayBeCritical hit, double rate, double mul, double mulRate = 0, double independentCritMulRate = 0)
    {
        var crit = hit.critData ??= new CritData();
        crit.critChance += rate;
        crit.critDamageRate += mul;
        crit.critMulRate += mulRate;
        crit.independentCritMulRate += independentCritMulRate;
    }

    public static void updateCritChance(this IMayBeCritical hit, double rate) => (hit.critData ??= new CritData()).critChance = rate;

    /// <summary>Only where there is a chance already.</summary>
    public static void updateCritDamageRate(this IMayBeCritical hit, double mul) => hit.critData?.critDamageRate = mul;

    /// <summary>Only where there is a chance already.</summary>
    public static void updateCritChanceByReplace(this IMayBeCritical hit, double rate) => hit.critData?.critChance = rate;
}
