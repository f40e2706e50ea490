namespace Game.UI;

/// <summary>A loader that also shows pictures outside of the UI packages: portraits and those of events.</summary>
public sealed class CustomLoader : Loader
{
    protected override void LoadExternal()
    {
        var builtIn = PackagedAssets.Exists(Url) ? PackagedAssets.Load<Texture>(Url) : null;
        if ((builtIn ?? CacheUtils.Instance.AddImageTexture(Url)) is { } texture)
            LoadSucceeded(new Picture(texture));
        else
            LoadFailed();
    }
}
