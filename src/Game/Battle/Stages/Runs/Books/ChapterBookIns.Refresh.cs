namespace Game.Battle;

/// <summary>A refresh replaces each book of an offer by another of its quality.</summary>
public sealed partial class ChapterBookIns
{
    /// <summary>Replaced books. They stay out of the pool until the pick, so that the next refresh does not bring them back.</summary>
    private readonly List<TechConfig> originBookQualitys = [];

    public bool checkCanRefreshBook(List<TechConfig> originList) => checkCanRefreshBook(BookQuality.BestOf(originList));

    public bool checkCanRefreshBook(int quality) =>
        refresh.GetValueOrDefault(quality) < Rules.bookRuleConfig.refresh.GetValueOrDefault(quality);

    public List<TechConfig> getRefreshTechConfigs(List<TechConfig> originList)
    {
        var quality = BookQuality.BestOf(originList);
        refresh[quality] = refresh.GetValueOrDefault(quality) + 1;
        return getQualityRefreshTechConfigs(originList);
    }

    private List<TechConfig> getQualityRefreshTechConfigs(List<TechConfig> originList)
    {
        selectBookPool = Replace(originList);
        return ShowOffer();
    }

    /// <summary>
    /// Replaces each book by one of the same quality: from the pool, else from the books that were replaced before, else from the
    /// shown ones. If there is none, a lower quality is tried.
    /// </summary>
    private List<TechConfig> Replace(List<TechConfig> shown)
    {
        List<TechConfig> old = [.. shown], available = [.. WorkingCopies], replacements = [];
        foreach (var book in shown)
        {
            for (var quality = book.quality; quality >= BookQuality.Cheap; quality--)
            {
                var found = TakeFrom(available, quality);
                if (found != null)
                    removeTechConfig(found);
                found ??= TakeFrom(originBookQualitys, quality) ?? TakeFrom(old, quality);
                if (found == null)
                    continue;

                replacements.Add(found);
                break;
            }
        }

        originBookQualitys.AddRange(old);
        foreach (var released in originBookQualitys.FindAll(held => !available.Exists(book => book.quality == held.quality)))
        {
            originBookQualitys.Remove(released);
            unselectTechConfig(released);
        }

        return replacements;
    }

    private static TechConfig? TakeFrom(List<TechConfig> books, int quality)
    {
        var found = books.FindAll(book => book.quality == quality).getRandomOne();
        if (found != null)
            books.Remove(found);
        return found;
    }
}
