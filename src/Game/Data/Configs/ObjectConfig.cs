namespace Game.Data.Configs;

partial class ObjectConfig
{
    public string upgradeDesc => UpgradeDesc.Length > 0 ? UpgradeDesc : Desc;

    public string upgradeTips => UpgradeTips.Length > 0 ? UpgradeTips : Tips;
}
