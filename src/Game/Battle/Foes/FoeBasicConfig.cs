using System.Numerics;
using Game.Core;

namespace Game.Battle.Foes;

/// <summary>What a kind of foe is and looks like.</summary>
// TODO: foes - configuration
public partial class FoeBasicConfig : NSObject
{
    /// <summary>The class of its units.</summary>
    public string className { get; set; } = "Foe";

    public string categoryString { get; set; } = "Foe";

    public string characterString { get; set; } = "";

    public string? name { get; set; }

    public double health { get; set; }

    /// <summary>So many come for one.</summary>
    public int count { get; set; } = 1;

    /// <summary>The number of its figure.</summary>
    public int character { get; set; }

    public float scale { get; set; } = 1;

    /// <summary>Its rank: 0 for most, 1 for the strong ones, 2 for bosses.</summary>
    public int type { get; set; }

    /// <summary>In units of the field.</summary>
    public Vector2 size { get; set; }

    /// <summary>Stands over its head; most have none.</summary>
    public string? displayName { get; set; }
}
