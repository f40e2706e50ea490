namespace Game.App;

/// <summary>
/// Loads figures and pictures that will be shown soon in the background, so that they cause no delay, and keeps them until
/// others are expected.
/// </summary>
public sealed class AssetsAhead
{
    private List<Action> releases = [];

    /// <param name="packages">The packages of a place, all of whose pictures will be seen.</param>
    public void Expect(IEnumerable<string> figures, IEnumerable<string> packages)
    {
        var before = releases;
        releases = [];
        foreach (var package in packages)
        {
            CacheManager.AddPackage(package);
            UIPackages.DecodeAhead(package);
            releases.Add(() => CacheManager.RemovePackage(package));
        }

        foreach (var figure in figures.Distinct())
            Hold(figure, releases);
        foreach (var release in before)
            release();
    }

    public void Clear() => Expect([], []);

    private void Hold(string figure, List<Action> expected) => CacheUtils.Instance.ReadSkeletonAhead(figure).WhenDone(() =>
    {
        CacheManager.AddSkeletonDataAsset(figure);
        if (expected == releases)
            expected.Add(() => CacheManager.RemoveSkeletonDataAsset(figure));
        else
            CacheManager.RemoveSkeletonDataAsset(figure); // the game has gone on meanwhile
    });
}
