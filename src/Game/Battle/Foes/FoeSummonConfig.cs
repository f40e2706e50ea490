using Game.Core;

namespace Game.Battle.Foes;

/// <summary>Foes that another one brings.</summary>
// TODO: foes - configuration
public partial class FoeSummonConfig : NSObject
{
    public List<FoeSummonUnitConfig> foe { get; protected set; } = [];

    /// <summary>One of <see cref="FoeAvatarHealthType"/>.</summary>
    public int avatarHeathType { get; protected set; }

    /// <summary>So often.</summary>
    public int count { get; protected set; }
}
