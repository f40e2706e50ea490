/*
 * Gathers the player's level, house, payment and login numbers into one immutable snapshot, with 0
 * where the VIP, house or purchase data is null.
 */
namespace Game.Sdk;

/// <summary>The player's progress, collected from other features. Times are Unix seconds, 0 for never.</summary>
public sealed record StatProgress(
    int VipLevel, int VipPoints, int AttackLevel, int HealthLevel, int House = 0, int HouseLevel = 0,
    int FirstPayTime = 0, int LastPayTime = 0, float TotalPay = 0, int LoginDays = 0)
{
    /// <summary>
    /// The cast to long? makes Min and Max return null for an empty purchase list, where plain
    /// numbers would throw, so both times become 0. Points are divided by ten: purchases of 60 and
    /// 5 points give 6.5. The training data and playerData have no such fallback and must exist.
    /// </summary>
    public static StatProgress Of(EducationData data) => new(
        VipDataHandler.Instance.dataRoot?.level ?? 0, VipDataHandler.Instance.dataRoot?.totalVipPoint ?? 0,
        data.trainingDataRoot.attackData.level, data.trainingDataRoot.healthData.level,
        data.houseDataRoot?.currentHouse ?? 0, data.houseDataRoot?.curPartLevel ?? 0,
        FirstPayTime: (int)(Purchases(data).Min(static order => (long?)order.purchaseTime) ?? 0),
        LastPayTime: (int)(Purchases(data).Max(static order => (long?)order.purchaseTime) ?? 0),
        TotalPay: Purchases(data).Sum(static order => order.Product?.VipPoint ?? 0) / 10f,
        LoginDays: data.playerData.loginDay);

    private static IEnumerable<IAPInstance> Purchases(EducationData data) => data.iapDataRoot?.Purchased ?? [];
}
