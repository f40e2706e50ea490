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

    /// <summary>The way that it flies.</summary>
    public LocusData? locus { get; set; }

    /// <summary>Whom it is meant for.</summary>
    public Unit? targetUnit { get; set; }

    /// <summary>What goes on hurting those who are hit, by name.</summary>
    public Dictionary<string, UnitDotCreateObject>? dots { get; set; }

    /// <summary>Seconds.</summary>
    public float stunTime { get; set; }

    /// <summary>Marks that a hit leaves.</summary>
    public int signCount { get; set; }

    /// <summary>Degrees at which it begins.</summary>
    public float angle { get; set; }

    public string ani { get; set; } = config.ani;

    /// <summary>What shows where it hits.</summary>
    public string? impactSa { get; set; }

    /// <summary>Above 0 it goes before that of the configuration.</summary>
    public float warningTime { get; set; }

    /// <summary>Adds to the rate of its hits.</summary>
    public double finalFgDamageRate => 0;
}
