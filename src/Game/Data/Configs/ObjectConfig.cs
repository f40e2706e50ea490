using Game.Meta.Rewards;

namespace Game.Data.Configs;

partial class ObjectConfig
{
    public string upgradeDesc => UpgradeDesc.Length > 0 ? UpgradeDesc : Desc;

    public string upgradeTips => UpgradeTips.Length > 0 ? UpgradeTips : Tips;

    /// <summary>What the player has of it. Only resources have that.</summary>
    public IObject? Inst => Type == ObjectType.Resource ? ResourceDataHandler.Instance.GetCacheData(Fid) : null;

    /// <summary>None for what isn't counted.</summary>
    public IObjectCount? numerableInst => Inst as IObjectCount;
}
