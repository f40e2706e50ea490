/*
 * Puts a texture into the cache object in place of the former one; null is accepted.
 */
namespace Game.App;

partial class AvatarTextureCacheObject
{
    public void SaveTexture(Texture? texture) => Texture = texture;
}
