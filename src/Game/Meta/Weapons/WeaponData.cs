namespace Game.Meta.Weapons;

/// <summary>How well the player masters a kind of weapon.</summary>
// TODO: growth
public partial class WeaponData
{
    public WeaponConfig config { get; init; } = new();
}
