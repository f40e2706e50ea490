namespace Game.Sdk;

/// <summary>What the statistics read from other features. Times are Unix seconds, 0 for never.</summary>
public sealed record StatProgress(
    int VipLevel, int VipPoints, int AttackLevel, int HealthLevel, int House = 0, int HouseLevel = 0,
    int FirstPayTime = 0, int LastPayTime = 0, float TotalPay = 0, int LoginDays = 0)
{
    // TODO: tour - currentHouse and curPartLevel
    // TODO: shop - the earliest and latest purchase, and the sum of the purchased products' VipPoint divided by 10
    public static StatProgress Of(EducationData data) => new(
        VipDataHandler.Instance.dataRoot?.level ?? 0, VipDataHandler.Instance.dataRoot?.totalVipPoint ?? 0,
        data.trainingDataRoot.attackData.level, data.trainingDataRoot.healthData.level, LoginDays: data.playerData.loginDay);
}
