/*
 * Combines a cap's configured numbers with the smithing of its equipment, which is looked up by
 * the cap's order.
 */
namespace Game.Meta;

partial class EquipmentCapInstance
{
    /// <summary>
    /// Stars scale the base and smithing rates, but not the upgrade: (0.2 + 0.1) * 1.5 + 0.05 =
    /// 0.5.
    /// </summary>
    public float nextActualRate => (rate + sdrBySmith) * ByStars(upgradeData.Next(Rate)) + upData.Next(Rate);

    public int finalSignCount => config.count + instance.getSignCountBySmith(order);

    public int finalSignMinCount => config.minCount + instance.getSignCountBySmith(order);

    public int finalSignMaxCount => config.maxCount + instance.getSignCountBySmith(order);

    public float finalDuration => (float)instance.getDurationBySmith(order);

    public float attackRateBySmith => (float)instance.getAttackRateBySmith(order);

    public float attackRate1BySmith => (float)instance.getAttackRate1BySmith(order);

    public float rateBySmith => (float)instance.getRateBySmith(order);
}
