using System.Numerics;
using Game.Data.Configs;
using Game.UI;

namespace Game.Battle.Bullets;

/// <summary>One shot.</summary>
/// <param name="config">What it shoots.</param>
/// <param name="sourceUnit">Who shoots.</param>
/// <param name="position">Where it begins.</param>
// TODO: bullets
public partial class BulletInstanceData(BulletConfig config, Unit? sourceUnit = null, Vector2 position = default)
{
    /// <summary>The side that it belongs to.</summary>
    public BulletBasicData basic { get; set; } = null!;

    public BulletConfig config { get; set; } = config;

    public Unit? sourceUnit { get; set; } = sourceUnit;

    public Vector2 position { get; set; } = position;

    /// <summary>Seconds.</summary>
    public float duration { get; set; }

    public DamageType damageType { get; set; }

    /// <summary>Part of a plain attack.</summary>
    public bool isNormal { get; set; }

    public double attackRate { get; set; } = 1;

    /// <summary>The figure whose hit boxes a strike follows.</summary>
    public SkeletonAnimation? boxSa { get; set; }

    /// <summary>What its lasting damage counts as, one of <see cref="DotSource"/>.</summary>
    public int dotSource { get; set; }

    /// <summary>Adds to the rate of its hits.</summary>
    public double finalFgDamageRate => 0;
}
