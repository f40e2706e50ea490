namespace Game.App;

/// <summary>
/// Figures and pictures that the player will see soon: read beside the game, so that nothing holds it up when they appear, and held until
/// others are expected.
/// </summary>
public sealed class AssetsAhead
{
    private List<Action> releases = [];

    /// <param name="packages">Those of a place: they have a single sheet.</param>
    public void Expect(IEnumerable<string> figures, IEnumerable<string> packages)
    {
        var before = releases;
        releases = [];
        foreach (var package in packages)
        {
            CacheManager.AddPackage(package);
            UIPackages.DecodeAhead(package, 0);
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
