namespace Game.Battle;

/// <summary>
/// Something that a foe can do besides its states, for its whole life. Subclasses listen through their <see cref="Skill.Scope"/> from
/// <see cref="startWithUnit"/> on, after calling the base.
/// </summary>
public abstract class FoeBaseSkill : HealthUnitBaseSkill
{
    public Foe enemy { get; private set; } = null!;

    public FoeNode enemyNode => enemy.foeNode;

    public FoeIns enemyData => enemy.ins;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        enemy = (Foe)unit;
    }

    public override void stop(bool dispose)
    {
        enemy = null!;
        base.stop(dispose);
    }

    /// <param name="pTag">The source of the value; the skill's own tag by default.</param>
    public void setProperty(string property, double value, string? pTag = null) => enemy.setPropertyValue(property, pTag ?? tag, value);

    public virtual BulletInstanceData createBulletInstance(BulletConfig bulletConfig, Vector2 pos, double damageRate = 1) =>
        new(bulletConfig, enemy, pos) { attackRate = bulletConfig.attackRate * damageRate };
}
