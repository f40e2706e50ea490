namespace Game.Battle;

/// <summary>A skill of a unit with health.</summary>
public abstract class HealthUnitBaseSkill : UnitBaseSkill
{
    private bool _invincible;

    public HealthUnit? healthUnit { get; private set; }

    /// <summary>Makes the unit invincible. A skill that sets it must clear it before it ends.</summary>
    public bool invincible
    {
        get => _invincible;
        set
        {
            if (_invincible == value)
                return;

            _invincible = value;
            healthUnit!.invincibleCount += value ? 1 : -1;
        }
    }

    public override void startWithUnit(Unit unit)
    {
        _invincible = false;
        base.startWithUnit(unit);
        healthUnit = unit as HealthUnit;
    }

    public override void stop(bool dispose)
    {
        healthUnit = null;
        base.stop(dispose);
    }

    /// <summary>Calls the action whenever the camera has moved, until the skill stops. For what is drawn over or around the unit.</summary>
    protected void WithCamera(Action place)
    {
        if (BattleCameraRig.Current is not { } camera)
            return;

        camera.Updated += place;
        Scope.Defer(() => camera.Updated -= place);
    }
}
