/*
 * Carries plain mutable values; both rates start at 1, which is neutral in a product.
 */
namespace Game.Battle;

partial class HealthUnitMirrorParameters
{
    public double healthRate { get; set; } = 1;

    public double attackRate { get; set; } = 1;

    public string? name { get; set; }

    public float health { get; set; }

    public float maxHealth { get; set; }
}
