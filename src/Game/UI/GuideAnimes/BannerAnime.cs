namespace Game.UI;

/// <summary>An announcement with a banner, which waits above the screen's upper edge for its turn. The hero fights on below it.</summary>
public abstract class BannerAnime<T> : GuideAnime where T : GetBanner
{
    /// <param name="node">Null if its package is not loaded; then nothing is shown.</param>
    protected BannerAnime(T? node)
    {
        this.node = node;
        if (node == null)
            return;

        PutOver(node);
        node.Width = UIRoot.Instance.Width;
        node.SetPosition(0, 0);
    }

    public override bool HoldsBattle => false;

    protected T? node { get; }

    public override void start()
    {
        if (node == null)
            animeComplete();
        else
            node.startAni(animeComplete);
    }
}
