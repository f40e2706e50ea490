namespace Game.App;

/// <summary>Keeps one texture at a time in the cache, for a node that changes its picture.</summary>
internal struct HeldTexture
{
    private string? name;

    /// <summary>Replaces the previous texture.</summary>
    public Texture? Take(string textureName, string? bundleName)
    {
        var texture = CacheManager.AddTexture(textureName, bundleName);
        LetGo();
        name = textureName;
        return texture;
    }

    public void LetGo()
    {
        if (name != null)
            CacheManager.RemoveTexture(name);
        name = null;
    }
}
