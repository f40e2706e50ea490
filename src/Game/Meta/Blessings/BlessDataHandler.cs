namespace Game.Meta;

/// <summary>Bonuses in battle that last for some minutes.</summary>
public sealed class BlessDataHandler : SimpleDataHandler<BlessConfigRoot, BlessDataRoot, BlessDataHandler>
{
    public override string module => "bless";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class BlessDataRoot : SimpleDataRoot<BlessConfig, BlessData, BlessConfigRoot>, IUpdateTimeObject
{
    /// <summary>The blessing of that id. A reward may name a category instead: then the first of it.</summary>
    public BlessData? ShownFor(int id) => getData(id) ?? dataList.Find(bless => bless.config.category?.id == id);

    /// <summary>One of the category, drawn by weight.</summary>
    public BlessData? getBlessDataByCategory(int categoryId) =>
        dataList.FindAll(bless => bless.config.category?.id == categoryId).getRandomOneByWeight();

    /// <returns>Whether a blessing has ended.</returns>
    public bool updateByNtpTime(int ntpTime) => dataList.Count(bless => bless.updateByNtpTime(ntpTime)) > 0;

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, BlessDataHandler.Instance);
    }
}
