namespace Game.Battle;

/// <summary>How a skill aims its shots and pays for them with health.</summary>
public abstract partial class WeaponSlotSkill
{
    /// <summary>Lets a search return also foes who cannot be found at the moment, as long as they can be attacked.</summary>
    protected static IgnoreObject HiddenToo { get; } = new(ignoreCanBeFind: true);

    /// <summary>
    /// A shot with the bullet of the skill's data row. Change it and pass it to <see cref="Hero.createBullet"/>.
    /// </summary>
    protected BulletInstanceData ShotAt(Vector2 place) => createBulletInstance(SkillConfig.bulletConfig!, place);

    /// <summary>A shot that flies straight to the end of its range.</summary>
    protected BulletInstanceData ShotFrom(Vector2 place, float radian) => ShotAlong(ShotAt(place), radian);

    /// <summary>A shot at a foe's body. Without a foe it flies 30° downwards to the side of <paramref name="facing"/>.</summary>
    protected BulletInstanceData ShotTowards(Vector2 place, Foe? foe, float facing) => Towards(ShotAt(place), foe, facing);

    protected static BulletInstanceData Towards(BulletInstanceData shot, Foe? foe, float facing)
    {
        ShotAlong(shot, foe != null ? RadianOf(foe.bodyCenter - shot.pos) : float.DegreesToRadians(facing > 0 ? -30 : 210));
        shot.locus!.targetUnit = foe;
        return shot;
    }

    protected static float RadianOf(Vector2 way) => MathF.Atan2(way.Y, way.X);

    /// <summary>The angle for a side: 0 if it is above 0, else π.</summary>
    protected static float RadianOf(float side) => side > 0 ? 0 : MathF.PI;

    /// <summary>Takes the data row's share of the hero's current health, but never his last point.</summary>
    protected void PayHealth()
    {
        var health = hero.healthIns.currentHealth;
        if (Math.Min(health - 1, health * skillIns.instance.finalRate) is > 0 and var cost)
            hero.healthIns.changeCurrentHealth(-cost);
    }
}
