namespace Game.UI;

/// <summary>A banner. It waits above the upper edge of the screen until its turn has come.</summary>
public abstract class BannerAnime<T> : GuideAnime where T : GetBanner
{
    /// <param name="node">None if its package is not there; then there is nothing to show.</param>
    protected BannerAnime(T? node)
    {
        this.node = node;
        if (node == null)
            return;

        UIRoot.Instance.AddChild(node);
        node.Width = UIRoot.Instance.Width;
        node.SetPosition(0, 0);
    }

    protected T? node { get; }

    public override void start()
    {
        if (node == null)
            animeComplete();
        else
            node.startAni(animeComplete);
    }
}
