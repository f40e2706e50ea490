namespace Game.Battle;

/// <summary>One large offer in place of those that a run skips.</summary>
public sealed partial class ChapterBookIns
{
    private List<TechConfig> _selectSkipTechConfigs = [];

    /// <param name="stage">The stage at which the run goes on.</param>
    public List<TechConfig>? checkSelectSkipTechConfig(int stage, bool isUnlock) =>
        skipBookPool.Count == 0 ? checkSkipBook(stage, isUnlock) : getSelectSkipTechConfig();

    /// <param name="selectedIndexes">Indexes of the books to keep. These move to the front, and the indexes are changed to
    /// match.</param>
    public List<TechConfig> getRefreshSkipTechConfig(List<int> selectedIndexes)
    {
        var others = Replace([.. skipBookPool.Where((_, index) => !selectedIndexes.Contains(index))]);
        skipBookPool = [.. selectedIndexes.Select(index => skipBookPool[index]), .. BestFirst(others)];
        for (var i = 0; i < selectedIndexes.Count; i++)
            selectedIndexes[i] = i;
        return _selectSkipTechConfigs = [.. skipBookPool];
    }

    public void selectSkipBookOver()
    {
        claimPrepareBook();
        ReturnAll(_selectSkipTechConfigs);
        ReturnAll(originBookQualitys);
    }

    private List<TechConfig> getSelectSkipTechConfig()
    {
        originBookQualitys.Clear();
        return _selectSkipTechConfigs = [.. skipBookPool];
    }

    private List<TechConfig>? checkSkipBook(int stage, bool isUnlock)
    {
        if (currentBookIndex >= Rules.bookStage.Count)
            return null;

        if (checkCanTriggerBook(isUnlock))
            randomSelectSkipBook();
        for (; currentBookIndex < Rules.bookStage.Count && Rules.bookStage[currentBookIndex] < stage; currentBookIndex++)
            randomSelectSkipBook();
        if (skipBookPool.Count == 0)
            return null;

        reloadRandomTechConfigsByQuality(skipBookPool, skipBookPool.Count + 2, BookQuality.Yellow);
        reloadRandomTechConfigsByQuality(skipBookPool, skipBookPool.Count + 1, BookQuality.Cheap);
        return skipBookPool = BestFirst(skipBookPool);
    }

    /// <summary>Draws the next offer and keeps one of its best books.</summary>
    private void randomSelectSkipBook()
    {
        reloadRandomTechConfigs();
        var best = BookQuality.BestOf(selectBookPool);
        selectBookPool.ForEach(unselectTechConfig);
        if (selectBookPool.FindAll(book => book.quality == best).getRandomOne() is { } kept)
            specifyBookToBox(skipBookPool, kept);
    }

    private static List<TechConfig> BestFirst(List<TechConfig> books) =>
        [.. books.OrderByDescending(static book => book.quality).ThenBy(static book => book.id)];
}
