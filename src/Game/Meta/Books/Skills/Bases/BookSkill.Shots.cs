namespace Game.Battle;

/// <summary>Creates and aims the book's bullet.</summary>
public partial class BookSkill
{
    protected Vector2 ShootPlace => heroNode.getShootPos(heroNode.parent!);

    /// <summary>The direction behind the hero, in radians.</summary>
    protected float Behind => hero.scaleX > 0 ? MathF.PI : 0;

    protected static BulletInstanceData ShotTowards(BulletInstanceData shot, Vector2 point) =>
        ShotAlong(shot, MathF.Atan2(point.Y - shot.pos.Y, point.X - shot.pos.X));

    /// <summary>A bullet that is never critical and doesn't count as damage from a book.</summary>
    protected BulletInstanceData PlainShot(Vector2 place, double damageRate) =>
        new(BookConfig.bullet!, hero, place) { attackRate = BookConfig.bullet!.attackRate * damageRate };
}
