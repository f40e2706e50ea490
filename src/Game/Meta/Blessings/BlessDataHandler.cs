namespace Game.Meta;

/// <summary>Loads and holds the blessings: bonuses in battle that last for some minutes.</summary>
public sealed class BlessDataHandler : SimpleDataHandler<BlessConfigRoot, BlessDataRoot, BlessDataHandler>
{
    public override string module => "bless";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class BlessDataRoot : SimpleDataRoot<BlessConfig, BlessData, BlessConfigRoot>, IUpdateTimeObject
{
    /// <summary>The blessing with this id. If a reward refers to a category instead, the first blessing of that.</summary>
    public BlessData? ShownFor(int id) => getData(id) ?? OfCategory(id).FirstOrDefault();

    /// <summary>Describes the blessing with this id, or all blessings of a category.</summary>
    public string Describe(int id) => getData(id)?.config.desc
        ?? string.Join('\n', OfCategory(id).Select(static bless => bless.config.desc).Prepend(LocalizedUtils.StringForKey("随机获得一项：")));

    /// <summary>A random blessing of the category, by weight.</summary>
    public BlessData? getBlessDataByCategory(int categoryId) => OfCategory(categoryId).getRandomOneByWeight();

    /// <returns>Whether a blessing has ended.</returns>
    public bool updateByNtpTime(int ntpTime) => dataList.Count(bless => bless.updateByNtpTime(ntpTime)) > 0;

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, BlessDataHandler.Instance);
    }

    private List<BlessData> OfCategory(int id) => dataList.FindAll(bless => bless.config.category?.id == id);
}
