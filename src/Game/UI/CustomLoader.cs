namespace Game.UI;

/// <summary>Shows pictures that belong to no package of screens: portraits and what an event brings along.</summary>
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
