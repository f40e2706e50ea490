namespace Game.Battle;

/// <summary>Making and aiming the book's bullet.</summary>
public partial class BookSkill
{
    protected Vector2 ShootPlace => heroNode.getShootPos(heroNode.parent!);

    /// <summary>In radians.</summary>
    protected float Behind => hero.scaleX > 0 ? MathF.PI : 0;

    protected static BulletInstanceData ShotAlong(BulletInstanceData shot, float radian)
    {
        shot.locus = new LocusData { speed = shot.config.speed, radian = radian, deleteType = BulletDeleteType.moveRange };
        return shot;
    }

    protected static BulletInstanceData ShotTowards(BulletInstanceData shot, Vector2 point) =>
        ShotAlong(shot, MathF.Atan2(point.Y - shot.pos.Y, point.X - shot.pos.X));

    /// <summary>A shot that is never critical, and whose hits don't count as a book's.</summary>
    protected BulletInstanceData PlainShot(Vector2 place, double damageRate) =>
        new(BookConfig.bullet!, hero, place) { attackRate = BookConfig.bullet!.attackRate * damageRate };
}
