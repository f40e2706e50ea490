namespace Game.Modes;

/// <summary>The player's progress for one piece of equipment. The next mystery for it continues there.</summary>
public sealed class MysteryChapterData : UnitSimpleData<MysteryChapterConfig>
{
    private const int NotPassed = 1, Passed = 2;

    public int chapter { get; private set; } = 1;

    public int status { get; private set; } = NotPassed;

    public bool passed => status == Passed;

    public void Pass(int level) => (chapter, status) = (level, Passed);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("chapter", chapter);
        cacheData.setInt("status", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (chapter, status) = (parameters.intValue("chapter", 1), parameters.intValue("status", NotPassed));
    }
}
