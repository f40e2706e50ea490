namespace Game.Battle;

/// <summary>
/// A weapon skill whose casts put a bullet at a foe's feet: first the struck foe's, then those of the next foe that it finds.
/// </summary>
public abstract class EquipmentSkillByAimedCasts : EquipmentSkillByCasts
{
    protected Foe? _targetFoe { get; private set; }

    protected Vector2 _targetVec { get; private set; }

    public virtual void updateCurrTargetVec() { }

    public virtual void updateNextTargetVec() => AimAt(_targetFoe is { active: true } ? _targetFoe : FindTarget());

    public void createBullet(Vector2 position) => hero.createBullet(ShotAt(position));

    protected abstract Foe? FindTarget();

    protected override void Aim() => AimAt(_ps != null ? _ps.enemy : _targetFoe is { active: true } ? _targetFoe : null);

    protected override void Cast()
    {
        updateCurrTargetVec();
        createBullet(_targetVec);
        updateNextTargetVec();
    }

    protected void AimAt(Foe? foe) => (_targetFoe, _targetVec) = (foe, foe?.groundCenter ?? hero.footCenter);
}
