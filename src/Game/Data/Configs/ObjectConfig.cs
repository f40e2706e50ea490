namespace Game.Data;

partial class ObjectConfig
{
    public string upgradeDesc => UpgradeDesc.Length > 0 ? UpgradeDesc : Desc;

    public string upgradeTips => UpgradeTips.Length > 0 ? UpgradeTips : Tips;

    /// <summary>Where its picture is; none without one.</summary>
    public string? FullUrl => field ??= Resolve(Url);

    /// <summary>The same for the larger picture that windows show.</summary>
    public string? FullShowUrl => field ??= Resolve(ShowUrl);

    /// <summary>What the player has of it. Only resources have that.</summary>
    public IObject? Inst => Type == ObjectType.Resource ? ResourceDataHandler.Instance.GetCacheData(Fid) : null;

    /// <summary>None for what isn't counted.</summary>
    public IObjectCount? numerableInst => Inst as IObjectCount;

    private static string? Resolve(string address) =>
        address == "" ? null
        : address.StartsWith("ui://", StringComparison.Ordinal) ? UIPackages.Normalize(address)
        : FileUtils.Instance.GetFullPath(address);
}
