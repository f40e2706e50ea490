namespace Game.State;

/// <summary>Blessings come from rewards. They end after their time, or with the event that gave them.</summary>
partial class EducationData
{
    /// <summary>Raised with the source, one of <see cref="BlessSourceType"/>.</summary>
    public event Action<BlessData, string>? addBlessAction;

    public event Action<string>? resetBlessAction;

    public BlessDataRoot? blessDataRoot => BlessDataHandler.Instance.dataRoot;

    public void addBless(int categoryId, int count, string source)
    {
        if (blessDataRoot?.getBlessDataByCategory(categoryId) is { } drawn)
            addBless(drawn, count, source);
        else
            Log.Error($"the category {categoryId} has no blessing");
    }

    public void addBless(BlessData blessData, int count, string source)
    {
        blessData.addBless(count);
        addBlessAction?.Invoke(blessData, source);
        saveBless();
    }

    public void resetBless(string source)
    {
        blessDataRoot?.dataList.ForEach(static bless => bless.resetBless());
        resetBlessAction?.Invoke(source);
        saveBless();
    }

    public void saveBless() => addCacheData("bless");
}
