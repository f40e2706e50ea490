namespace Game.State;

partial class EducationData
{
    public float weaponExpRateByOffline => getFloatProperty(BattleProperty.WeaponExpRateByOffline);

    public float stGetGoldRate => getFloatProperty(BattleProperty.STGetGoldRate);

    public void removeProperty(string property, string key) => properties.Remove(property, key);

    public double getSTGetGoldRate(double count) => (stGetGoldRate + 1) * count;

    public double getIronTrialRewardRate(double count) => (ironTrialRewardRate + 1) * count;

    public double getCommonMatTrialRewardRate(double count) => (commonMatTrialRewardRate + 1) * count;

    public double getSwordMatTrialRewardRate(double count) => (swordMatTrialRewardRate + 1) * count;

    public double getFistMatTrialRewardRate(double count) => (fistMatTrialRewardRate + 1) * count;

    public double getBladeMatTrialRewardRate(double count) => (bladeMatTrialRewardRate + 1) * count;

    public double getStickMatTrialRewardRate(double count) => (stickMatTrialRewardRate + 1) * count;

    public double getOfflineGetCoin(double count) => (getFloatProperty(BattleProperty.OfflineGetCoinRate) + 1) * count;

    public double getMaxSTCount(double count) => count + getProperty(BattleProperty.MaxSTCount);
}
