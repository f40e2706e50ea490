namespace Game.Battle;

/// <summary>A hit, or a shot that will hit, which can be critical.</summary>
public interface IMayBeCritical
{
    /// <summary>The critical chance and damage; null if it can never be critical.</summary>
    CritData? critData { get; set; }
}

/// <summary>Methods with which skills set and raise a hit's critical chance and damage.</summary>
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

    public static void updateCrit(this IMayBeCritical hit, double rate, double mul, double mulRate = 0, double independentCritMulRate = 0)
    {
        if (hit.critData is not { } crit)
        {
            hit.addCrit(rate, mul, mulRate, independentCritMulRate);
            return;
        }

        crit.critChance += rate;
        crit.critDamageRate += mul;
        crit.critMulRate += mulRate;
        crit.independentCritMulRate += independentCritMulRate;
    }

    public static void updateCritChance(this IMayBeCritical hit, double rate)
    {
        if (hit.critData is { } crit)
            crit.critChance = rate;
        else
            hit.addCrit(rate, 0);
    }

    /// <summary>Changes the critical damage; does nothing if the hit has no <see cref="CritData"/>.</summary>
    public static void updateCritDamageRate(this IMayBeCritical hit, double mul) => hit.critData?.critDamageRate = mul;

    /// <summary>Changes the critical chance; does nothing if the hit has no <see cref="CritData"/>.</summary>
    public static void updateCritChanceByReplace(this IMayBeCritical hit, double rate) => hit.critData?.critChance = rate;
}
