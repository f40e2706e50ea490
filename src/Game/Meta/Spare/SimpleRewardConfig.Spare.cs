/*
 * Adds extras to a reward's count and collects the reasons for them.
 */
namespace Game.Meta;

partial class SimpleRewardConfig
{
    /// <summary>Whether there are any extras.</summary>
    public bool hadSource => baseCount != count || displayExtraCounts.Count > 0;

    public void addDisplayExtraCount(string key, double cnt, SimpleRewardSource? source)
    {
        displayExtraCounts[key] = displayExtraCounts.GetValueOrDefault(key) + cnt;
        addSource(source);
    }

    public void addCount(double cnt, List<SimpleRewardSource>? sources)
    {
        // Starts from the base, so a repeated call replaces the last bonus: base 10 with 5, then
        // 3, gives 13.
        count = baseCount + cnt;
        var known = this.sources?.ToArray() ?? [];
        foreach (var source in sources ?? [])
        {
            if (!Array.Exists(known, source.equal))
                addSource(source);
        }
    }
}
