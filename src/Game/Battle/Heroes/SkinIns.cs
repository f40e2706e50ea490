using Game.Data.Configs;

namespace Game.Battle.Heroes;

/// <summary>Something that the hero wears.</summary>
// TODO: hero - what he wears
public partial class SkinIns
{
    /// <summary>The whole body.</summary>
    public const int BodyType = 100;

    public const int WeaponType = 0;

    public SkinConfig config { get; set; } = new();

    /// <summary>The place of equipment that it dresses.</summary>
    public int type { get; set; }
}
