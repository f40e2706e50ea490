namespace Game.Battle;

/// <summary>What kind of likeness a unit makes of itself.</summary>
public sealed class HealthUnitMirrorParameters
{
    public Vector2 pos { get; set; }

    public double healthRate { get; set; } = 1;

    public double attackRate { get; set; } = 1;

    public string? name { get; set; }

    /// <summary>In seconds.</summary>
    public float duration { get; set; } = float.MaxValue;

    public float health { get; set; }

    public float maxHealth { get; set; }

    /// <summary>One of <see cref="HealthUnitCategory"/>.</summary>
    public int category { get; set; } = HealthUnitCategory.Avatar;

    public double propertyRate { get; set; } = 1;

    public float scaleX { get; set; } = 1;

    /// <summary>The one strike that it knows; -1 for all.</summary>
    public int fixAtkAniIndex { get; set; } = -1;

    /// <summary>Keeps to the field.</summary>
    public bool needMoveRect { get; set; } = true;
}
