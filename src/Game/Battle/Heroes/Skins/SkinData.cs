namespace Game.Battle;

/// <summary>Whether the player owns a skin. It goes through the values of <see cref="SkinStatus"/> one by one.</summary>
public sealed partial class SkinData : StatusData<SkinConfig>
{
    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["status"] = status;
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
        status = parameters.intValue("status");
    }
}

public static class SkinStatus
{
    public const int Lock = 0;
    public const int Unlock = 1;
    public const int Get = 2;
    public const int Selected = 3;
}
