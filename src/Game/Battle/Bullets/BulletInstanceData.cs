using Game.Data.Configs;

namespace Game.Battle.Bullets;

/// <summary>One shot.</summary>
// TODO: bullets
public partial class BulletInstanceData
{
    /// <summary>The side that it belongs to.</summary>
    public BulletBasicData basic { get; set; } = null!;

    public BulletConfig config { get; set; } = null!;

    /// <summary>Adds to the rate of its hits.</summary>
    public double finalFgDamageRate => 0;
}
