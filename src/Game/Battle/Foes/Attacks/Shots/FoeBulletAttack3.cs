/*
 * Lays the given volley once for each entry of bulletPos, and nothing without a target.
 */
namespace Game.Battle;

/// <summary>The same volley at several heights of the field.</summary>
public class FoeBulletAttack3 : FoeBulletAttack
{
    public new FoeShootAttack3Config shootConfig => (FoeShootAttack3Config)config;

    public override void createBullet(BulletConfig bulletConfig)
    {
        if (attackTarget == null)
            return;

        // Mirrors the offsets for a foe that faces left: X 2 becomes -2.
        var facing = enemy.isFaceRight ? 1 : -1;
        foreach (var pos in shootConfig.bulletPos)
            Lay(bulletConfig, new Vector2(pos.X * facing, pos.Y), AnimeOf(bulletConfig));
    }
}
