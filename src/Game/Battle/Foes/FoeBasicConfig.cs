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
}
