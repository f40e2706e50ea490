namespace Game.Battle;

/// <summary>Whether the player owns a skin. It goes through the values of <see cref="SkinStatus"/> one by one.</summary>
public sealed class SkinData : UnitSimpleData<SkinConfig>
{
    public int status { get; private set; }

    public bool unlock() => Step(SkinStatus.Lock, SkinStatus.Unlock);

    public void get() => Step(SkinStatus.Unlock, SkinStatus.Get);

    public void select() => Step(SkinStatus.Get, SkinStatus.Selected);

    public void unselect() => Step(SkinStatus.Selected, SkinStatus.Get);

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

    private bool Step(int from, int to)
    {
        if (status != from)
            return false;

        status = to;
        return true;
    }
}
