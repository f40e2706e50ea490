namespace Game.Battle;

/// <summary>Parameters for a copy that a unit makes of itself.</summary>
public sealed partial class HealthUnitMirrorParameters
{
    public Vector2 pos { get; set; }

    /// <summary>Lifetime in seconds.</summary>
    public float duration { get; set; } = float.MaxValue;

    public HealthUnitCategory category { get; set; } = HealthUnitCategory.Avatar;

    public double propertyRate { get; set; } = 1;

    public float scaleX { get; set; } = 1;

    /// <summary>The number of the only strike that the copy uses; -1 for all.</summary>
    public int fixAtkAniIndex { get; set; } = -1;

    /// <summary>Whether the copy stays within the field.</summary>
    public bool needMoveRect { get; set; } = true;
}
