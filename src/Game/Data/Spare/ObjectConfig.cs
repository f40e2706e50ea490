namespace Game.Data;

partial class ObjectConfig
{
    public string upgradeDesc => UpgradeDesc.Length > 0 ? UpgradeDesc : Desc;

    public string upgradeTips => UpgradeTips.Length > 0 ? UpgradeTips : Tips;

    /// <summary>The address of its picture; null without one.</summary>
    public string? FullUrl => field ??= Resolve(Url);

    /// <summary>The address of the larger picture for windows.</summary>
    public string? FullShowUrl => field ??= Resolve(ShowUrl);

    /// <summary>The player's stock of it. Only resources have one.</summary>
    public IObject? Inst => Type == ObjectType.Resource ? ResourceDataHandler.Instance.GetCacheData(Fid) : null;

    /// <summary>Null if it has no amount.</summary>
    public IObjectCount? numerableInst => Inst as IObjectCount;

    private static string? Resolve(string address) =>
        address == "" ? null
        : address.StartsWith("ui://", StringComparison.Ordinal) ? UIPackages.Normalize(address)
        : FileUtils.Instance.GetFullPath(address);
}
