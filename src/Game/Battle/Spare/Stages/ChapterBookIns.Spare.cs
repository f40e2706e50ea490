/*
 * Closes a book offer, handles books for exchange and redraws an offer.
 */
namespace Game.Battle;

partial class ChapterBookIns
{
    public void selectBookOver()
    {
        // The limit covers a short pool: with a maximum of 3 and 2 books left, 2 are removed.
        selectBookPool.RemoveRange(0, Math.Min(maxBookCount, selectBookPool.Count));
        _selectTechConfigs.Clear();
    }

    /// <summary>
    /// Hands out a copy, so selectExchangeBook can remove books while the caller walks the list.
    /// </summary>
    public List<TechConfig>? getExchangeBookList() => exchangeTechConfigs.Count == 0 ? null : [.. exchangeTechConfigs];

    public void selectExchangeBook(TechConfig techConfig) => exchangeTechConfigs.Remove(techConfig);

    /// <summary>Draws a completely new offer, with yellow books as the best.</summary>
    public List<TechConfig> getRandomRefreshTechConfigs(List<TechConfig> originList)
    {
        originList.ForEach(unselectTechConfig);
        reloadRandomBookPoolByQuality([], Math.Min(BookQuality.BestOf(originList), BookQuality.Yellow));
        return ShowOffer();
    }
}
