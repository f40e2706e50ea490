namespace Game.Battle;

/// <summary>A skill of a unit with health.</summary>
public abstract class HealthUnitBaseSkill : UnitBaseSkill
{
    private bool _invincible;

    public HealthUnit? healthUnit { get; private set; }

    /// <summary>Makes the unit invincible, at most until the skill ends.</summary>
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
        base.startWithUnit(unit);
        healthUnit = unit as HealthUnit;
    }

    internal override void LetGo()
    {
        base.LetGo();
        invincible = false;
        healthUnit = null;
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
