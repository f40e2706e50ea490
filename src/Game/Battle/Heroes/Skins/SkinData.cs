namespace Game.Battle;

/// <summary>Whether the player owns a skin. It goes through the values of <see cref="SkinStatus"/> one by one.</summary>
public sealed partial class SkinData : StatusData<SkinConfig, SkinStatus>
{
    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["status"] = (int)status;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        id = config.Id;
        status = SkinStatus.Lock;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (SkinStatus)parameters.intValue("status");
    }
}

public enum SkinStatus
{
    Lock = 0,
    Unlock = 1,
    Get = 2,
    Selected = 3,
}
