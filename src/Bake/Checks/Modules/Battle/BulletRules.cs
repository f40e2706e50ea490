/*
 * Refuses bullet rows whose links, required values or class names lead nowhere.
 */
using Game.Battle;

namespace Bake.Checks;

/// <summary>Bullets, and the paths that they fly.</summary>
internal sealed class BulletRules : ContentRules
{
    protected override void Check()
    {
        Link("bullet.config.*.locusId", "bullet.locus");
        Link("bullet.config.*.dropoutId", "bullet.config");
        // Split at the last dot: the table bullet.config must have a row 0.
        Need("bullet.config.0", "bullet.config.*.scale", "bullet.config.*.attackRate", "bullet.melee.5");
        Classes<Bullet>("bullet.config.*.className");
        Classes<Locus>("bullet.locus.*.class");
    }
}
