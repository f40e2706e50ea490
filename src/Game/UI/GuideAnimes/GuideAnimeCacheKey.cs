/*
 * Names the key under which GuideAnimeManager holds VIP announcements back until their release.
 */
namespace Game.UI;

public static class GuideAnimeCacheKey
{
    public const string Vip = "vip";
}
