using Game.Core;
using Game.Data;

namespace Game.Net;

/// <summary>Who the player is for the server.</summary>
// TODO: accounts
public sealed partial class AccountData : UnitSimpleData<AccountConfig>
{
    /// <summary>None before the first login.</summary>
    public string? userId { get; set; }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["userId"] = userId;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        userId = parameters.stringValue("userId", null);
    }
}
