namespace Game.Meta.Weapons;

// TODO: growth
public partial class WeaponConfig
{
    public string localizedName { get; init; } = "";
}
