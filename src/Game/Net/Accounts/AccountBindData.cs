namespace Game.Net;

/// <summary>An account that is bound to the player's game.</summary>
public sealed class AccountBindData : UnitSimpleData<AccountBindConfig>
{
    /// <summary>The account's id at its service.</summary>
    public string aId { get; private set; } = "";

    /// <summary>The service: an <see cref="AccountBindType"/>.</summary>
    public string type { get; private set; } = "";

    public string name { get; private set; } = "";

    public int subType { get; private set; }

    public bool realName { get; private set; }

    public bool adult { get; private set; }

    public bool hasBind => aId != "";

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["aId"] = aId;
        cacheData["type"] = type;
        cacheData["name"] = name;
        cacheData["subType"] = subType;
        cacheData["realName"] = realName;
        cacheData["adult"] = adult;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        aId = parameters.stringValue("aId", "");
        type = parameters.stringValue("type", "");
        name = parameters.stringValue("name", "");
        subType = parameters.intValue("subType");
        realName = parameters.boolValue("realName");
        adult = parameters.boolValue("adult");
    }
}
